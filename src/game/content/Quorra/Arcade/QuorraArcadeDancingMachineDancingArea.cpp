/*
 * Gives the friend on the stage an Animator and steers it by one number, `StyleIndex`: 0 is rest,
 * higher numbers are dances. The Animator exists from OnItemPositioned to OnActionInterrupted, and
 * without it Dancing and StopDancing do nothing.
 */
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineDancingArea.h"

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr const char *Style = "StyleIndex", *Idle = "Dance_Idle";

}  // namespace

void KeyPointData::Describe(Description& d) { d("name", name)("rotation", rotation)("position", position); }

void QuorraArcadeDancingMachineDancingArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("controller", controller)("keyPointData", keyPointData);
}

void QuorraArcadeDancingMachineDancingArea::ShowRestPose() {
  animator->SetNumber(Style, 0);
  animator->Play(Idle);
  animator->Evaluate(0);
}

void QuorraArcadeDancingMachineDancingArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  animator = item->Owner().GetOrAdd<Animator>();
  animator->machine = controller;
  ShowRestPose();
}

void QuorraArcadeDancingMachineDancingArea::Dancing() {
  if (!animator) return;
  const int now = static_cast<int>(animator->Number(Style));
  // Never picks the current dance again. While one is running, the range is one shorter and
  // results from `now` upwards move up by one: if `now` is 2, a 1 stays 1 and a 2 becomes 3.
  int next = Random::Range(1, now > 0 ? 4 : 5);
  if (now > 0 && next >= now) ++next;
  animator->SetNumber(Style, static_cast<float>(next));
}

void QuorraArcadeDancingMachineDancingArea::StopDancing() {
  if (animator) animator->SetNumber(Style, 0);
}

void QuorraArcadeDancingMachineDancingArea::OnActionInterrupted(ItemDraggable* item) {
  if (animator) {
    ShowRestPose();
    // Removed before the parts are set below, so that no animation can move them again.
    DestroyNow(animator.Get());
    animator = nullptr;
  }
  for (auto& point : keyPointData) {
    // Tries `name` as a path from the friend first, then searches everything below him. A part
    // that isn't found is logged, and the others are still put right.
    auto* part = item->Owner().Find(point.name);
    if (!part) part = item->Owner().FindBelow(point.name);
    if (!part) {
      Log::Error(Path() + ": " + item->Name() + " has no " + point.name);
      continue;
    }
    part->SetLocalRotation(Quaternion::Euler(point.rotation));
    part->SetLocalPosition(point.position);
  }
  ActionAreaAttachSlot::OnActionInterrupted(item);
}

}  // namespace QX::Vesk::Quorra
