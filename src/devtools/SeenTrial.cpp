#include "devtools/SeenTrial.h"

#include <algorithm>

#include "devtools/PlaceInspector.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

constexpr size_t MostTries = 48;
constexpr float NeededPart = 0.4f, BackHome = 0.1f;
constexpr float Aside = 4;  // units from a drop to the view's middle, which the dock's button may cover
// A dropped thing is checked as soon as it rests, after at least ShortestFall and at most LongestFall steps.
constexpr int ShortestFall = 45, LongestFall = 240;

/// True if the thing lies on an open surface such as a floor, a table or a shelf.
bool LiesOpenly(const ItemDraggable& thing) {
  const auto* area = thing.HoldingArea();
  return area && !dynamic_cast<const ActionAreaAttachSlot*>(area) && !dynamic_cast<ItemDraggable*>(area->Owner()) &&
         !area->HidesLowerEnds() && !area->IsTriggeringPose();
}

/// True if the thing needn't be visible, as it was eaten, thrown away or put into a basket, for example.
bool IsGoneOnPurpose(const ItemDraggable& thing) {
  const auto* area = thing.HoldingArea();
  return !PlaceInspector::IsToBeHad(thing) || thing.CurrentState() != ObjectState::Active || (area && area->HidesLowerEnds());
}

}  // namespace

SeenTrial::SeenTrial() {
  std::vector<ItemDraggable*> things;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get());
        thing && thing->Drag() && !thing->AsAnimal() && PlaceInspector::IsToBeHad(*thing) && LiesOpenly(*thing)) things.push_back(thing);
  const size_t all = things.size(), count = std::min(all, MostTries);
  for (size_t i = 0; all > 1 && i < count; ++i) {
    const size_t over = i * all / count;
    tries.push_back({things[(over + 1 + i * 7 % (all - 1)) % all], things[over]});
  }
}

bool SeenTrial::Begin(const Try& t) {
  if (!t.thing || !t.over || IsGoneOnPurpose(*t.thing) || IsGoneOnPurpose(*t.over) || !LiesOpenly(*t.over)) return false;
  home = t.thing->HoldingArea();
  if (!home) return false;
  from = t.thing->Position().XY();
  const Vec2 goal = Seen::MiddleOf(*t.over);
  auto& camera = *LocalSceneManager::Instance()->CameraController();
  camera.SetCameraPosition(goal + Vec2{goal.x < PlaceEdges::Place().Center().x ? Aside : -Aside, 0});
  camera.AlignCameraImmediately();
  const PictureRenderer* front = nullptr;
  if (WhatIsWrong(*t.over, front)) return false;  // a child wouldn't aim at something hidden
  finger.emplace(*t.thing);
  finger->CarryMiddleTo(goal + Vec2{0, 1});
  finger->CarryMiddleTo(goal);
  return true;
}

const char* SeenTrial::WhatIsWrong(const ItemDraggable& thing, const PictureRenderer*& front) {
  auto spots = sight.Of(thing, *LocalSceneManager::Instance()->CameraController()->MainCamera, Sight::Hides::Everything);
  if (spots.empty()) return "is out of view";
  const auto drawn = spots.size();
  for (auto& spot : spots)
    if (const auto there = spot.isHidden ? Seen::At(spot.at) : std::vector<const PictureRenderer*>(); !there.empty()) front = there.front();
  std::erase_if(spots, [](auto& spot) { return spot.isHidden; });
  if (float(spots.size()) < NeededPart * float(drawn)) return "is hidden";
  return std::ranges::any_of(spots, [&](auto& spot) { return PlaceInspector::ThingAt(spot.at) == &thing; }) ? nullptr : "can't be taken";
}

void SeenTrial::Judge(ItemDraggable& thing, const ItemDraggable* over) {
  // Some things, such as tools, return to their place, where a child looks for them.
  const bool isBack = thing.HoldingArea() == home && Distance(thing.Position().XY(), from) < BackHome;
  if (IsGoneOnPurpose(thing) || isBack) return;
  ++judged;
  const PictureRenderer* front = nullptr;
  if (const char* wrong = WhatIsWrong(thing, front))
    faults.push_back("  " + PlaceInspector::Where(thing) + " " + wrong + " after a drop on " +
                     (over ? PlaceInspector::Where(*over) : "a thing that no longer exists") + (front ? ", behind " + front->Path() : ""));
}

void SeenTrial::PutBack(ItemDraggable& thing) {
  if (home && thing.HoldingArea()) home->ForceTriggerAction(&thing, from);
}

bool SeenTrial::Step() {
  for (; next < tries.size(); ++next) {
    const Try& t = tries[next];
    if (steps < 0 && !finger && !Begin(t)) continue;
    if (UpdateFingerRests()) return false;
    const bool rests = t.thing && t.thing->HoldingArea() && !t.thing->HoldingArea()->IsPlacing(t.thing) && !tween::IsTweening(&t.thing->Component::Owner());
    if (++steps < (rests ? ShortestFall : LongestFall)) return false;
    steps = -1;
    if (!t.thing) continue;
    Judge(*t.thing, t.over);
    PutBack(*t.thing);
  }
  return true;
}

std::vector<std::string> SeenTrial::Report() const {
  auto lines = faults;
  lines.insert(lines.begin(), "things that can be seen and taken after a drop on another thing: " + std::to_string(judged - std::ssize(faults)) +
                                  " of " + std::to_string(judged));
  return lines;
}

}  // namespace QX::Vesk::Core
