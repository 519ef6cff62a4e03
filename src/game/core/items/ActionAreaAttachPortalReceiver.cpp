#include "game/core/items/ActionAreaAttachPortalReceiver.h"

#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/LooseItems.h"
#include "game/core/items/RestingPlace.h"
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
  ItemDraggable* newcomer = nullptr;
  for (auto* object : PossessedObjects()) {
    if (newcomer) {
      InterruptAction(newcomer);
      PutOnNearestFloor(*place, *newcomer, true);
    }
    newcomer = dynamic_cast<ItemDraggable*>(object);
  }
  if (newcomer) SettleAt(newcomer, RestingPlace::Near(newcomer->Position().XY(), *newcomer, {}, *this, ItemsReference()), false);
}

void ActionAreaAttachPortalReceiver::ToggleArea(ObjectState, bool) {
  ActionAreaAttach::ToggleArea(ObjectState::InActive, false);
}

bool ActionAreaAttachPortalReceiver::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2>) {
  return ActionAreaAttach::ForceTriggerAction(item, GetDesiredPositionToInsideRandom());
}

Vec2 ActionAreaAttachPortalReceiver::GetDesiredPositionToInsideRandom() const {
  return OstrelUtils::GetRandomPointInBounds(AreaCollider(), Position());
}

}  // namespace QX::Vesk::Core
