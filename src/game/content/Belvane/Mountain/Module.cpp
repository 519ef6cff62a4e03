/*
 * Registers the classes of the mountain with the engine's Registry in one call: skating and ice
 * hockey, sledges and snowmobiles with their slope, the snowman, and the blocks of ice.
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/Mountain/IceRink.h"
#include "game/content/Belvane/Mountain/SaveRecords.h"
#include "game/content/Belvane/Mountain/SkiStart.h"
#include "game/content/Belvane/Mountain/Skis.h"
#include "game/content/Belvane/Mountain/Snow.h"

namespace QX::Vesk::Belvane {

void RegisterMountain() {
  // The calls group the classes by activity. SnowManScarfSaveData and IceCubeSaveData are
  // registered in the same calls as the scarf and the MountainIceCube that write them.
  Registry::Add<BelvaneMountainSkateArea, ItemBelvaneMountainIceHockey, ItemBelvaneMountainIceHockeyStick>();
  Registry::Add<IceHockeyStickCheckArea, IceHockeyGoal, IceHockeySaveData>();
  Registry::Add<BelvaneMountainSkiingSlot, CircleSkiSlotArea, SnowmobileSlot, SkiSaveData>();
  Registry::Add<ItemBelvaneMountainRectangleSki, ItemBelvaneMountainCircleSki, ItemBelvaneMountainSnowmobile>();
  Registry::Add<BelvaneMountainSkiReadyArea, CameraTweenerController>();
  Registry::Add<ItemBelvaneMountainSnowManBody, ItemBelvaneMountainSnowManHead, ItemBelvaneMountainSnowManScarf, SnowManScarfSaveData>();
  Registry::Add<SnowManArmSlot, ItemBelvaneMountainSnowManNoseSlot, BelvaneMountainFrozenCube, MountainIceCube, IceCubeSaveData>();
}

}  // namespace QX::Vesk::Belvane
