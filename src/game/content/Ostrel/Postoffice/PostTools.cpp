/*
 * Runs a stamp press and a pair of scales, which both work on the draggable items that their own
 * areas hold. The press moves its head in one sequence and stamps at the lowest point. The scales
 * add up the weights in each update, but turn the needle only when the sum differs from the one
 * shown last.
 */
#include "game/content/Ostrel/Postoffice/PostTools.h"

#include <algorithm>

#include "game/content/Ostrel/Postoffice/PostWrapping.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float DownTime = 0.12f, UpTime = 0.4f;
constexpr float NeedleSwing = 120;  // degrees from the top of the dial to either end
constexpr float WeighingTime = 0.9f;

}  // namespace

void StampPress::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("head", head)("depth", depth)("OnStamped", OnStamped)("Press", &StampPress::Press);
}

void StampPress::Press() {
  // Ignoring taps during a press keeps `up` the height at rest. Read halfway down, it would become
  // the height to which the head returns.
  if (!head || pressing.IsActive()) return;
  const float up = head->LocalPosition().y;
  pressing = Sequence::Create();
  pressing.Append(tween::MoveLocalY(head, up - depth, DownTime).SetEase(Ease::InQuad));
  pressing.AppendCallback([press = Ref(this)] { if (press) press->Stamp(); });
  pressing.AppendInterval(DownTime);
  pressing.Append(tween::MoveLocalY(head, up, UpTime).SetEase(Ease::OutBack));
}

void StampPress::Stamp() {
  PlaceSounds::Play("PostStamp", Owner());
  bool stamped = false;
  // All items are tried, as `|=` doesn't stop at the first success. OnStamped is then raised once,
  // however many got a stamp.
  for (auto* area : GetSaveableAreas())
    for (auto* object : area->PossessedObjects())
      if (auto* item = dynamic_cast<ItemDraggable*>(object)) stamped |= TryToStamp(*item);
  if (stamped) OnStamped();
}

void StampPress::OnDestroy() {
  pressing.Kill();
  SaveableObjectStatic::OnDestroy();
}

void PostScales::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("needle", needle)("mostWeight", mostWeight);
}

// Adds up the pile by recursion. A big item (3) that carries a child animal (6) with a small thing
// on it (1) weighs 10.
float PostScales::WeightOf(const ItemDraggable& item) {
  float weight = 0;
  for (auto* onTop : ThingsOn(item)) weight += WeightOf(*onTop);
  switch (item.Size()) {
    case ItemDraggableSize::Animal: return weight + (item.IsChildAnimal() ? 6 : 9);
    case ItemDraggableSize::ItemHuge: return weight + 5;
    case ItemDraggableSize::ItemBig: return weight + 3;
    default: return weight + 1;
  }
}

void PostScales::Initialize() {
  SaveableObjectStatic::Initialize();
  if (needle) needle->SetLocalRotation(Quaternion::Euler({0, 0, NeedleSwing}));
}

/// Weighs in each step, as the child may also give something to a friend on the scales.
void PostScales::Update() { Weigh(); }

void PostScales::Weigh() {
  if (!needle) return;
  float weight = 0;
  for (auto* area : GetSaveableAreas())
    for (auto* object : area->PossessedObjects())
      if (auto* item = dynamic_cast<ItemDraggable*>(object)) weight += WeightOf(*item);
  // An empty `shownWeight` equals no number, so the first weighing goes on even if the weight is
  // 0.
  if (weight == shownWeight) return;
  const bool isFirst = !shownWeight;  // the place has just opened
  shownWeight = weight;
  // The lower limit of 1 prevents a division by zero, and a load above `mostWeight` leaves the
  // needle at the end of the dial.
  const float share = std::min(weight / std::max(mostWeight, 1.0f), 1.0f);
  tween::Kill(needle);
  // Turns the needle over the top, even if the way round below is shorter.
  const float from = needle->LocalRotation().ToEuler().z, now = from > 180 ? from - 360 : from;
  // With `mostWeight` 20, a weight of 5 gives a share of 0.25 and a goal of 60 degrees. From 120,
  // the needle turns by -60. An angle read as 240 counts as -120, so the turn back from a full
  // load to an empty dial is +240.
  tween::TurnLocal(needle, NeedleSwing * (1 - 2 * share) - now, WeighingTime, TurnKind::Relative).SetEase(Ease::OutBack);
  if (!isFirst) PlaceSounds::Play("PostScales", Owner());
}

void PostScales::OnDestroy() {
  if (needle) tween::Kill(needle);
  SaveableObjectStatic::OnDestroy();
}

}  // namespace QX::Vesk::Ostrel
