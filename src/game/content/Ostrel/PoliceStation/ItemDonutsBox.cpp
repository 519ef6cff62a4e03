/*
 * Keeps the picture and touch box of a lidded box in step with its door mechanism. Door events,
 * loading and unwrapping lead to UpdateCover, which asks IsOpen afresh, so no second copy of the
 * state can go stale. Hasty taps are dropped before they reach the base class.
 */
#include "game/content/Ostrel/PoliceStation/ItemDonutsBox.h"

#include <utility>

#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float ControlPause = 0.2f;

}  // namespace

void ItemDonutsBox::Describe(Description& d) {
  ItemWithLid::Describe(d);
  d("openedCover", openedCover)("closedCover", closedCover)("itemCollider", itemCollider);
  d("openColliderSize", openColliderSize)("closeColliderSize", closeColliderSize);
}

bool ItemDonutsBox::IsOpen() const { return doorMechanism && doorMechanism->IsOpen(); }

void ItemDonutsBox::UpdateCover() {
  if (openedCover) openedCover->SetActive(IsOpen());
  if (closedCover) closedCover->SetActive(!IsOpen());
  if (!itemCollider) return;
  const Vec2 size = IsOpen() ? openColliderSize : closeColliderSize;
  // The touch box only grows upwards, over the open lid.
  itemCollider->offset.y += (size.y - itemCollider->size.y) / 2;
  // Must follow the offset, which needs the old size. With the default sizes, opening raises the
  // centre by (4.7 - 2.8) / 2 = 0.95, so the lower edge stays put.
  itemCollider->size = size;
}

void ItemDonutsBox::Initialize() {
  ItemWithLid::Initialize();
  canBeControl = true;
  for (auto* turns : {&doorMechanism->OnDoorOpen, &doorMechanism->OnDoorClose}) turns->AddOnce(this, &ItemDonutsBox::UpdateCover);
  UpdateCover();
}

void ItemDonutsBox::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemWithLid::ApplySaveData(data);
  // A wrapped box gets its cover later, from OnWrapEffectToggled.
  if (!IsWrapped()) UpdateCover();
}

void ItemDonutsBox::HandleOnDetachedFromAnimalHand() {
  ItemWithLid::HandleOnDetachedFromAnimalHand();
  doorMechanism->CloseDoor();
}

void ItemDonutsBox::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemWithLid::OnWrapEffectToggled(wrapped, bySaveData);
  if (wrapped) return;
  if (!bySaveData) doorMechanism->ToggleDoor(false, true);
  UpdateCover();
}

void ItemDonutsBox::AnswerTap() {
  // Reads and clears the flag in one step, so a second tap within 0.2 seconds ends here.
  if (!std::exchange(canBeControl, false)) return;
  ItemWithLid::AnswerTap();
  InvokeHelper::Invoke([box = Ref(this)] { if (box) box->canBeControl = true; }, ControlPause);
}

}  // namespace QX::Vesk::Ostrel
