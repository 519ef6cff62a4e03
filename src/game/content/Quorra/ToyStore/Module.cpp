/*
 * Registers the toy store's classes with the engine's registry, in one function with a list for
 * each group of related types. Saved data types are listed beside the objects they belong to.
 */
#include "engine/objects/Registry.h"
#include "game/content/Quorra/ToyStore/StackingToys.h"
#include "game/content/Quorra/ToyStore/TapPlayAnimationInteract.h"
#include "game/content/Quorra/ToyStore/ToyStoreDinosaur.h"
#include "game/content/Quorra/ToyStore/ToyStoreDinosaurController.h"
#include "game/content/Quorra/ToyStore/ToyStoreDoor.h"
#include "game/content/Quorra/ToyStore/ToyStoreLetterCube.h"
#include "game/content/Quorra/ToyStore/ToyStoreLighting.h"
#include "game/content/Quorra/ToyStore/ToyStorePacifier.h"
#include "game/content/Quorra/ToyStore/ToyStoreRocket.h"
#include "game/content/Quorra/ToyStore/ToyStoreStage.h"
#include "game/content/Quorra/ToyStore/ToyStoreStageStars.h"
#include "game/content/Quorra/ToyStore/ToyStoreTrain.h"
#include "game/content/Quorra/ToyStore/ToyStoreTrainTunnel.h"

namespace QX::Vesk::Quorra {

void RegisterToyStore() {
  // The last two supply the check and the playback that the first one's tap handling calls.
  Registry::Add<TapPlayAnimationInteract, ToyStoreTapPlaySVGAnimation, ToyStoreTapPlayEngineAnimation>();
  Registry::Add<ToyStoreTrain, ToyStoreTrainSaveData, ToyStoreTrainTunnel>();
  // The attach point is listed with the rings because a ring checks for that type when it is
  // attached, to decide how it is sorted.
  Registry::Add<ToyStoreTubeItem, ToyStoreTubeAttachPoint, StackingTubeStick, ToyStoreMiniToy, ToyStorePacifier>();
  Registry::Add<ToyStoreStage, ToyStoreStageSaveData, ToyStoreStageBGSwitchHelper, ToyStoreSpeaker, ToyStoreDoor, ToyStoreStageStars>();
  Registry::Add<ToyStoreDinosaur, ToyStoreDinosaurBody, ToyStoreDinosaurButton, ToyStoreDinosaurStick>();
  Registry::Add<ToyStoreLight, ToyStoreLighting, ToyStoreLetterCube, LetterBoxSaveData, ToyStoreRocket, ToyStoreRocketFlyArea, ToyStoreRocketInteract>();
}

}  // namespace QX::Vesk::Quorra
