/*
 * Lets the stone king wake up once each hole holds its statue. The statues' shared drag event
 * makes the matching empty holes glow, and each statue that arrives in a hole leads to a check of
 * all holes. The result, isFirstlyFinish, is saved and decides through Show which look and which
 * area are active.
 */
#include "game/content/Belvane/Atlantis/StatuePuzzle.h"

#include <algorithm>

#include "game/content/Belvane/Atlantis/SaveRecords.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Belvane {

void AtlantisStatueSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("shape", shape)("glow", glow);
}

// Refuses things that aren't statues and statues of another shape. The base class then decides
// about the rest.
bool AtlantisStatueSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  auto* statue = ThingAs<AtlantisStatueItem>(item);
  return statue && statue->StatueType() == shape && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void AtlantisStatuePuzzle::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("slots", slots)("asleep", asleep)("awake", awake)("treasure", treasure)("joy", joy)("isFirstlyFinish", isFirstlyFinish);
}

void AtlantisStatuePuzzle::Initialize() {
  SaveableObjectStatic::Initialize();
  AtlantisStatueItem::OnDragging.AddOnce(this, &AtlantisStatuePuzzle::HandleOnDragging);
  Show();
  // The things in the king's mouth are created later. Show then hides them if he sleeps.
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &AtlantisStatuePuzzle::Show);
}

void AtlantisStatuePuzzle::Show() {
  if (asleep) asleep->SetActive(!isFirstlyFinish);
  if (awake) awake->SetActive(isFirstlyFinish);
  if (treasure) treasure->ToggleArea(isFirstlyFinish ? ObjectState::Active : ObjectState::InActiveAndHiding, true);
}

void AtlantisStatuePuzzle::HandleOnDragging(ShapeTypeEnum shape, bool dragging) {
  // A statue touched in its hole still fills it, so the first event lights nothing. The second
  // one, raised by OnTaken, finds the hole empty and lights it.
  for (AtlantisStatueSlot* slot : slots)
    if (slot && slot->shape == shape && slot->glow) slot->glow->SetActive(dragging && !slot->IsSlotTaken());
}

void AtlantisStatuePuzzle::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemInPositionInOwnedArea(area, item);
  // While the place opens, arriving statues cause no sound and no waking; the saved flag already
  // tells whether the king is awake. Areas other than the king's own holes are ignored, too.
  if (IsPlaceOpening() || std::ranges::find(slots, area, [](auto& slot) -> ActionAreaAttach* { return slot; }) == slots.end()) return;
  // An empty entry in slots counts as an unfilled hole and keeps the king asleep.
  const bool complete = std::ranges::all_of(slots, [](auto& slot) { return slot && slot->IsSlotTaken(); });
  PlaceSounds::Play(complete ? "Atlantis_KingWakes" : "Atlantis_Statue", Owner());
  if (!complete) return;
  isFirstlyFinish = true;
  Show();
  if (joy) joy->Play();
}

std::shared_ptr<SaveData> AtlantisStatuePuzzle::GetSaveData() {
  auto data = std::make_shared<StatuePuzzleSaveData>(*SaveableObjectStatic::GetSaveData());
  data->IsFirstlyFinish = isFirstlyFinish;
  return data;
}

void AtlantisStatuePuzzle::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  // Without a matching record the flag keeps its value.
  if (auto* saved = dynamic_cast<StatuePuzzleSaveData*>(data.get())) isFirstlyFinish = saved->IsFirstlyFinish;
  Show();
}

void AtlantisStatuePuzzle::OnDestroy() {
  // The event is static and outlives this puzzle, so the handler must be removed before the puzzle
  // is gone.
  AtlantisStatueItem::OnDragging.Remove(this, &AtlantisStatuePuzzle::HandleOnDragging);
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Belvane
