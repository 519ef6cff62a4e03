/*
 * Scatters arrivals at random points in the area, then clears it once the scene is initialized.
 * Initialize binds MakeRoom to that event, and MakeRoom settles one guest and sends the rest to
 * the floor.
 */
#include "game/core/items/ActionAreaAttachPortalReceiver.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/LooseItems.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Core {

void ActionAreaAttachPortalReceiver::Initialize() {
  ActionAreaAttach::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &ActionAreaAttachPortalReceiver::MakeRoom);
}

void ActionAreaAttachPortalReceiver::MakeRoom() {
  auto* place = LocalSceneManager::Find();
  place->OnSceneInitialized.Remove(this, &ActionAreaAttachPortalReceiver::MakeRoom);
  // Guests are collected first, so that the loop that interrupts them doesn't walk the area's own
  // list.
  std::vector<ItemDraggable*> guests;
  for (auto* object : PossessedObjects())
    if (auto* guest = dynamic_cast<ItemDraggable*>(object)) guests.push_back(guest);
  if (guests.empty()) return;
  // The last friend to arrive gets the middle. The others are moved to the nearest floor.
  SettleAt(guests.back(), AreaCollider() ? AreaCollider()->WorldBounds().Center().XY() : Position().XY(), false);
  // With three guests, the third stays and the first two are moved.
  guests.pop_back();
  for (auto* guest : guests) {
    InterruptAction(guest);
    PutOnNearestFloor(*place, *guest, true);
  }
}

void ActionAreaAttachPortalReceiver::ToggleArea(ObjectState, bool) {
  // Both arguments are ignored: every request, even one to activate, leaves the area inactive.
  ActionAreaAttach::ToggleArea(ObjectState::InActive, false);
}

bool ActionAreaAttachPortalReceiver::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2>) {
  // The caller's position is dropped in favour of a random one.
  return ActionAreaAttach::ForceTriggerAction(item, GetDesiredPositionToInsideRandom());
}

Vec2 ActionAreaAttachPortalReceiver::GetDesiredPositionToInsideRandom() const {
  return OstrelUtils::GetRandomPointInBounds(AreaCollider(), Position());
}

}  // namespace QX::Vesk::Core
