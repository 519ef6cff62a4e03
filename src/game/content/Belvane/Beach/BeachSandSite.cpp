/*
 * Keeps the stage of a patch of sand and changes it as tools work on it. BeachSandSpot notices a
 * hovering tool and calls Work, or Dig for quick strokes; both lead to Grow, which changes the
 * stage during play. Grow then brings the look, the buried area and the areas on top into line
 * with the new stage. `busyUntil` spaces the strokes, and Work and Dig read it differently.
 */
#include "game/content/Belvane/Beach/BeachSandSite.h"

#include <algorithm>

#include "engine/time/Time.h"
#include "game/content/Belvane/Beach/BeachThings.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Belvane {
namespace {

// Seconds between two strokes of a tool. QuickStroke is for a shovel that is tapped or moved to and fro.
constexpr double StrokeTime = 0.7, QuickStroke = 0.25;

}  // namespace

const EnumInfo& EnumOf(BeachSandSite::Kind) {
  static const EnumInfo info("Kind", {{"Heap", 0}, {"Castle", 1}, {"Buried", 2}});
  return info;
}

void BeachSandSiteSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("stage", stage);
}

void BeachSandSite::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("kind", kind)("stages", stages)("buried", buried)("tops", tops)("topsAtStage", topsAtStage)("dust", dust)("ready", ready)("stage", stage);
}

void BeachSandSite::Initialize() {
  SaveableObjectStatic::Initialize();
  Show();
  // These functions need the things in the areas, which are created later.
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  place->OnSceneInitialized.AddOnce(this, &BeachSandSite::UpdateBuriedArea);
  place->OnSceneInitialized.AddOnce(this, &BeachSandSite::UpdateTopAreas);
}

void BeachSandSite::Show() {
  for (size_t i = 0; i < stages.size(); ++i)
    if (stages[i]) stages[i]->SetActive(static_cast<int>(i) == stage);
}

void BeachSandSite::UpdateBuriedArea() {
  if (buried) buried->ToggleArea(IsComplete() ? ObjectState::Active : ObjectState::InActiveAndHiding, true);
}

/// Activates the areas on the walls and towers that the castle has now. Things on all other areas fall down.
void BeachSandSite::UpdateTopAreas() {
  // A stage beyond the end of the list uses its last entry. With {0, 2, 3} at stage 1, `there` is
  // 2: the first two areas are active, and things on the third fall.
  const size_t there = topsAtStage.empty() ? 0 : topsAtStage[std::min<size_t>(stage, topsAtStage.size() - 1)];
  for (size_t i = 0; i < tops.size(); ++i) {
    auto* top = tops[i].Get();
    if (!top) continue;
    top->ToggleArea(i < there ? ObjectState::Active : ObjectState::InActive, false);
    if (i < there) continue;
    for (auto* object : top->PossessedObjects())
      if (auto* thing = dynamic_cast<ItemDraggable*>(object)) LetFall(*top, *thing, thing->Position().y, {});
  }
}

void BeachSandSite::Work(ItemDraggable* tool) {
  if (Time::Now() < busyUntil) return CameraControllerNavigationItem::KeepViewStill(*tool);
  auto* bucket = ThingAs<BeachSandBucketItem>(tool);
  const bool shovel = ThingAs<BeachShovelItem>(tool);
  // A castle takes full buckets, while the other kinds fill empty ones, so the bucket's state must
  // match the kind.
  if (bucket && bucket->IsFull == (kind == Kind::Castle)) {
    if (kind == Kind::Castle && IsComplete()) return;  // the castle is complete
    bucket->SetBucketState(!bucket->IsFull);
    if (kind == Kind::Castle) Grow(1);
    else if (dust) dust->Play();
  } else if (shovel && kind != Kind::Heap) {
    Grow(kind == Kind::Castle ? -1 : 1);
  }
}

bool BeachSandSite::Dig() {
  // `busyUntil` lies StrokeTime after the last change, so this allows digging QuickStroke after
  // it. A change at 10 seconds blocks Work until 10.7, but Dig only until 10.25.
  if (Time::Now() < busyUntil - StrokeTime + QuickStroke) return false;
  Grow(1);
  return true;
}

void BeachSandSite::Grow(int by) {
  const int last = static_cast<int>(stages.size()) - 1, next = std::clamp(stage + by, 0, std::max(last, 0));
  // A stroke that changes nothing returns before `busyUntil` is set, so it does not delay the next
  // one. Without stages, `next` is 0.
  if (next == stage) return;
  busyUntil = Time::Now() + StrokeTime;
  stage = next;
  Show();
  UpdateBuriedArea();
  UpdateTopAreas();
  if (dust) dust->Play();
  if (by < 0 || kind == Kind::Buried) PlaceSounds::Play("Beach_Dig", Owner());
  if (stage != last || by < 0) return;
  if (ready) ready->Play();
  PlaceSounds::Play(kind == Kind::Buried ? "Beach_Treasure" : "Beach_CastleDone", Owner());
}

std::shared_ptr<SaveData> BeachSandSite::GetSaveData() {
  auto data = std::make_shared<BeachSandSiteSaveData>(*SaveableObjectStatic::GetSaveData());
  data->stage = stage;
  return data;
}

void BeachSandSite::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  // Only the look follows here. The areas wait for OnSceneInitialized, when the things in them
  // exist.
  if (auto* saved = dynamic_cast<BeachSandSiteSaveData*>(data.get())) stage = SavedIndex(saved->stage, stages.size(), *this);
  Show();
}

void BeachSandSpot::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachHover::OnItemHovering(item);
  auto* site = dynamic_cast<BeachSandSite*>(Owner());
  if (!site || !item->CheckIfMeantFor(*this)) return;
  const int strokes = item->StrokesOn(*this);
  // When the tool's count starts again from a lower number, `dug` must come down with it, or new
  // strokes would be ignored. `dug` rises only if Dig succeeds, so a stroke that comes too early
  // is tried again at the next call.
  dug = std::min(dug, strokes);
  if (!site->IsBuried() || dug == strokes) site->Work(item);
  else if (site->Dig()) ++dug;
}

}  // namespace QX::Vesk::Belvane
