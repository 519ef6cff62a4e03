/*
 * Registers the object types of this floor with the engine's registry, grouped by the header that
 * declares them. The toilet's save record is registered along with the scene types.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/Floor2/CameraPicture.h"
#include "game/content/Quorra/Floor2/QuorraFloor2PetShopDoor.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ShopWindows.h"
#include "game/content/Quorra/Floor2/QuorraFloor2Toilet.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ToiletBowl.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ToiletPaperArea.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ToyMachine.h"

namespace QX::Vesk::Quorra {

void RegisterFloor2() {
  Registry::Add<CameraPicture>();
  Registry::Add<QuorraFloor2ToyMachine, QuorraFloor2ToyMachineArea, QuorraFloor2ToyMachineLight>();
  // Ostrel:: here and Core:: below are needed because those types live beside the Quorra
  // namespace, not in it.
  Registry::Add<QuorraFloor2Toilet, ToiletSaveData, QuorraFloor2ToiletLamp, QuorraFloor2ToiletPaper, Ostrel::QuorraFloor2ToiletPaperArea>();
  Registry::Add<QuorraFloor2ToiletBowl, QuorraFloor2FlushArea, Ostrel::QuorraFloor2ToiletBowlDoor>();
  Registry::Add<QuorraFloor2PetShopDoor, QuorraFloor2PetTap, Core::QuorraFloor2PetShopWindowBirds, QuorraFloor2HairSalonNeon>();
}

}  // namespace QX::Vesk::Quorra
