/*
 * Makes things near a carried tool react, again and again if the tool stays or moves on them. In
 * each step Work gathers the components that answer, forgets those the tool has left, and taps the
 * ones that are new or due again. ReactionSoundOf decides whether a thing answers at all, and Tap
 * plays the same sound or lets furniture answer by itself. The list `tapped` is the memory between
 * steps, so it must be updated before it is used to choose what to tap.
 */
#include "game/core/items/tools/TappingEnd.h"

#include <algorithm>

#include "common/sound/SoundInfo.h"
#include "engine/physics/Physics2D.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/Seen.h"
#include "game/core/items/tools/IAnswersTools.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
void TappingEnd::Describe(Description& d) {
  ToolEnd::Describe(d);
  d("answers", answers)("ownSound", ownSound)("reach", reach)("pause", pause)("way", way);
}

// The order of `answers` beats the order of `names`: with answers "Drum", "Bell" and names
// "Bell1", "Drum2", the result is "Drum2".
std::string TappingEnd::Chosen(const std::vector<std::string>& names) const {
  for (auto& beginning : answers)
    for (auto& name : names)
      if (name.starts_with(beginning)) return name;
  return {};
}

std::string TappingEnd::ReactionSoundOf(Component& thing) const {
  if (auto* furniture = dynamic_cast<IAnswersTools*>(&thing)) return Chosen({furniture->SoundAtTap()});
  auto* item = dynamic_cast<ItemDraggable*>(&thing);
  if (!item || item->IsWrapped()) return {};
  std::vector<std::string> names;
  for (auto& sound : item->CustomSounds())
    if (sound) names.push_back(sound->Name());
  return Chosen(names);
}

std::vector<Component*> TappingEnd::ThingsHere(const ItemDraggable& carried) const {
  if (carried.IsCarriedAlong()) return {};
  const auto finger = Seen::FingerOn(carried);
  auto below = finger ? ThingsAt(*finger, carried) : std::vector<Component*>{};
  // Under the finger, only objects that are draggable themselves count. Furniture is found by the
  // tool's end instead, and only if nothing draggable is left here.
  std::erase_if(below, [](Component* thing) { return !thing->Get<ItemDraggable>(); });
  return below.empty() ? ThingsAt(Position().XY(), carried) : below;
}

std::vector<Component*> TappingEnd::ThingsAt(Vec2 spot, const ItemDraggable& carried) const {
  std::vector<Component*> found;
  for (auto* shape : Physics2D::CircleQueryAll(spot, reach))
    for (auto* object = &shape->Owner(); object && object != &carried.Component::Owner(); object = object->Parent())
      for (auto* thing : object->Components())
        if (!std::ranges::count(found, thing) && !ReactionSoundOf(*thing).empty()) found.push_back(thing);
  return found;
}

bool TappingEnd::ChangesForGood(Component& thing) {
  auto* furniture = dynamic_cast<IAnswersTools*>(&thing);
  return furniture && furniture->ChangesForGood();
}

void TappingEnd::Work(ItemDraggable& carried) {
  auto here = ThingsHere(carried);
  std::erase_if(here, [&](auto* thing) { return ChangesForGood(*thing) && !carried.CheckIfMeantFor(*thing); });
  // A thing that the tool has left loses its record, so it reacts at once when the tool returns,
  // without waiting for `pause`.
  std::erase_if(tapped, [&](auto& one) { return !std::ranges::count(here, one.thing.Get()); });
  for (auto& one : tapped) one.time += Time::Delta();
  workTime = here.empty() ? 0 : workTime + Time::Delta();
  if (way == 0 && !here.empty() && workTime < CameraControllerNavigationItem::PoursFor) CameraControllerNavigationItem::KeepViewStill(carried);
  bool taps = false;
  for (auto* thing : here) {
    auto known = std::ranges::find_if(tapped, [&](auto& one) { return one.thing == thing; });
    // Both limits must be passed. With a pause of 0.3 and a way of 0.25, a tool that rests for 0.5
    // seconds but moves only 0.1 units stays silent. With a way of 0, it taps every 0.3 seconds
    // without moving.
    if (known != tapped.end() && (known->time < pause || Distance(known->at, Position().XY()) < way)) continue;
    if (known != tapped.end()) tapped.erase(known);
    tapped.push_back({thing, 0, Position().XY()});
    Tap(*thing);
    taps = true;
  }
  // The tool's own sound and effect come once per step, however many things were tapped.
  if (!taps) return;
  PlaceSounds::Play(ownSound, Owner());
  if (auto* effect = Get<EffectController>()) effect->Play();
}

void TappingEnd::Tap(Component& thing) {
  if (auto* furniture = dynamic_cast<IAnswersTools*>(&thing)) furniture->AnswerTool();
  else ThingSounds::Play(ReactionSoundOf(thing), thing.Owner());
  if (auto* own = dynamic_cast<ITool*>(Tool())) own->OnTapped(thing);
}

}  // namespace QX::Vesk::Core
