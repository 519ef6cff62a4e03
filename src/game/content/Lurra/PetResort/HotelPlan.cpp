#include "game/content/Lurra/PetResort/HotelPlan.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace QX::Vesk::Lurra {
namespace {

// Width of most rooms, in units. Narrower rooms get as much space, so that rooms of this width fit on top of them.
constexpr float Width = 4.2f;
constexpr float Touching = 0.2f;  // units by which two boxes may overlap
constexpr float Near = 0.05f;
constexpr float NextTower = 0.4f;  // a box that makes way moves up or sideways by at most max(its width, Width) plus this, in units
// How many boxes may move in each round of the search. A round skips whatever costs more than the best plan so far.
constexpr int Moves[] = {1, 2, 3, 6, 10};
constexpr int MostTries = 2500;            // calls of Search in each round; with more, the picture would freeze

// The cheapest plan is chosen. Costs are mostly distances in units, with these factors for up and down.
constexpr float Up = 1.3f, Down = 0.7f;
constexpr float Stirred = 0.4f, Shifted = 0.25f;  // cost of each room that makes way, and of each unit that it moves
constexpr float Loose = 0.6f;                     // cost if the dropped room falls straight down, instead of joining rooms nearby
constexpr float Hanging = 2;                      // cost of each room that newly hangs beside or below another, but could stand
// Cost if the dropped room returns to its old spot: this factor times the cube of the sideways distance from the drop, in units.
constexpr float Back = 0.15f;
constexpr float Hidden = 0.5f;                    // cost of each unit of a room's width out of view

bool Has(DirectionTypeEnum flags, DirectionTypeEnum one) { return (static_cast<int>(flags) & static_cast<int>(one)) != 0; }

bool Covers(const Bounds& one, const Bounds& other) {
  return one.min.x < other.max.x - Touching && other.min.x < one.max.x - Touching && one.min.y < other.max.y - Touching &&
         other.min.y < one.max.y - Touching;
}

}  // namespace

bool HotelPlan::PutDown(int index, Vec2 at) {
  newcomer = index;
  // If the spot is out of view, no finger chose it. An empty `view` lets the room stay there.
  if (HiddenAt(index, at) >= boxes[index].size.x) view = {};
  wish = {ClampToView(index, at.x), at.y};
  return Solve({index});
}

bool HotelPlan::Settle() {
  newcomer = Nothing;
  return Solve({});
}

bool HotelPlan::Solve(const std::vector<int>& homeless) {
  start = boxes;
  best.clear();
  states.assign(boxes.size(), State::Stands);
  cheapest = 1e6f;
  for (const int moves : Moves) {
    mostMoves = moves;
    tries = 0;
    Search(homeless, 0);
  }
  boxes = best.empty() ? start : best;
  return !best.empty();
}

void HotelPlan::Search(std::vector<int> homeless, float cost) {
  if (++tries > MostTries) return;
  if (homeless.empty()) {
    int loose = FindHolders();
    if (loose == Nothing) {
      const auto hanging = NewlyHanging();
      if (const float all = cost + Hanging * static_cast<float>(hanging.size()); all < cheapest) {
        cheapest = all;
        best = boxes;
      }
      if (hanging.empty()) return;
      loose = hanging.front();  // tries to let this room stand elsewhere, as hanging costs extra
    }
    if (states[loose] == State::Placed) return;
    homeless.push_back(loose);
  }
  if (placed == mostMoves) return;
  const int next = homeless.front();
  homeless.erase(homeless.begin());
  const auto before = std::exchange(states[next], State::Placed);
  ++placed;
  Place(next, homeless, cost);
  --placed;
  states[next] = before;
}

/// Tries all spots for the box, the cheapest first. Boxes in the way must find new spots.
void HotelPlan::Place(int index, const std::vector<int>& others, float cost) {
  std::vector<std::pair<float, Vec2>> spots;
  for (const Vec2 spot : SpotsFor(index)) spots.push_back({cost + CostOf(index, spot), spot});
  std::ranges::sort(spots, {}, &std::pair<float, Vec2>::first);
  const Vec2 foot = boxes[index].foot;
  Vec2 last{1e6f, 0};
  for (auto& [price, spot] : spots) {
    if (price >= cheapest) break;
    if (Distance(std::exchange(last, spot), spot) < Near) continue;
    const auto inTheWay = InTheWay(index, spot);
    // Placed boxes stay, and low boxes such as roofs can't push rooms away.
    if (std::ranges::any_of(inTheWay, [&](int other) { return states[other] == State::Placed || boxes[other].size.y > 2 * boxes[index].size.y; })) continue;
    auto homeless = others;
    for (const int other : inTheWay) {
      homeless.push_back(other);
      states[other] = State::Homeless;
    }
    boxes[index].foot = spot;
    Search(std::move(homeless), price);
    for (const int other : inTheWay) states[other] = State::Stands;
  }
  boxes[index].foot = foot;
}

std::vector<int> HotelPlan::InTheWay(int index, Vec2 spot) const {
  std::vector<int> found;
  const Bounds box = BoxAt(index, spot);
  for (int other = 0; other < static_cast<int>(boxes.size()); ++other)
    if (other != index && states[other] != State::Homeless && boxes[other].size.x > 0 && Covers(box, BoxAt(other, boxes[other].foot))) found.push_back(other);
  return found;
}

// Holders

int HotelPlan::FindHolders() {
  const int count = static_cast<int>(boxes.size());
  std::vector<bool> isHeld(count);
  const auto holdOne = [&](auto holderOf) {
    for (int i = 0; i < count; ++i) {
      const int holder = isHeld[i] ? Nothing : holderOf(i);
      if (holder == Nothing) continue;
      boxes[i].holder = holder;
      isHeld[i] = true;
      return true;
    }
    return false;
  };
  const auto same = [&](int i) {
    const int holder = start[i].holder;
    return KeepsHolder(i) && (holder == Ground || isHeld[holder]) ? holder : Nothing;
  };
  const auto another = [&](int i) { return KeepsHolder(i) ? Nothing : NewHolderOf(i, isHeld); };
  const auto any = [&](int i) { return NewHolderOf(i, isHeld); };
  while (holdOne(same) || holdOne(another) || holdOne(any)) {}
  int loose = Nothing;
  for (int i = 0; i < count; ++i)
    if (!isHeld[i] && (loose == Nothing || boxes[i].foot.y < boxes[loose].foot.y)) loose = i;
  return loose;
}

bool HotelPlan::KeepsHolder(int index) const {
  const int holder = start[index].holder;
  if (holder == Nothing) return false;
  const Vec2 way = boxes[index].foot - start[index].foot;
  return Distance(way, holder == Ground ? Vec2{} : boxes[holder].foot - start[holder].foot) < Near;
}

/// Returns what can carry the box: another box, Ground or Nothing. Boxes that don't fit on top of others prefer boxes to the ground.
int HotelPlan::NewHolderOf(int index, const std::vector<bool>& isHeld) const {
  const bool isOnLawn = LawnAt(boxes[index].foot) != Nothing;
  if (isOnLawn && Has(boxes[index].hangsOn, DirectionTypeEnum::Top)) return Ground;
  int holder = isOnLawn ? Ground : Nothing;
  for (int other = 0; other < static_cast<int>(boxes.size()); ++other)
    if (isHeld[other] && SideOf(index, other) != Nothing && (holder < 0 || boxes[other].foot.y < boxes[holder].foot.y)) holder = other;
  return holder;
}

/// Returns boxes that could stand, but now hang beside or below a new holder. After a drop at the old spot, only boxes that have
/// moved count.
std::vector<int> HotelPlan::NewlyHanging() const {
  std::vector<int> found;
  const auto isBack = [&](int i) { return Distance(boxes[i].foot, boxes[i].stood) < Near; };
  const bool wasOnlyLifted = newcomer != Nothing && isBack(newcomer);
  for (int i = 0; i < static_cast<int>(boxes.size()); ++i) {
    const int holder = boxes[i].holder;
    if (wasOnlyLifted && isBack(i)) continue;
    if (holder >= 0 && holder != start[i].holder && Has(boxes[i].hangsOn, DirectionTypeEnum::Top) && boxes[holder].foot.y > boxes[i].foot.y - Near) found.push_back(i);
  }
  return found;
}

int HotelPlan::SideOf(int index) const { return SideOf(index, boxes[index].holder); }

int HotelPlan::SideOf(int index, int holder) const {
  const Box &box = boxes[index], &other = boxes[holder];
  for (size_t i = 0; i < other.sides.size(); ++i)
    for (const float grip : box.grips)
      if (Has(box.hangsOn, other.sides[i].direction) && Distance(other.foot + other.sides[i].at + Vec2{grip, 0}, box.foot) < Near)
        return static_cast<int>(i);
  return Nothing;
}

std::vector<int> HotelPlan::BoxesToMove() const {
  std::vector<int> movers;
  for (int i = 0; i < static_cast<int>(boxes.size()); ++i)
    if (!KeepsHolder(i) || boxes[i].holder != start[i].holder) movers.push_back(i);
  const auto depth = [&](int i) {
    int steps = 0;
    for (int holder = boxes[i].holder; holder >= 0; holder = boxes[holder].holder) ++steps;
    return steps;
  };
  std::ranges::stable_sort(movers, {}, depth);
  return movers;
}

// Spots

std::vector<Vec2> HotelPlan::SpotsFor(int index) const {
  const Box& box = boxes[index];
  std::vector<Vec2> spots;
  const auto add = [&](const Lawn& lawn, float x) {
    if (x >= lawn.left && x <= lawn.right) spots.push_back({x, lawn.height});
  };
  for (auto& lawn : lawns) add(lawn, index == newcomer ? wish.x : box.stood.x);
  for (int i = 0; i < static_cast<int>(boxes.size()); ++i) {
    if (i == index || states[i] == State::Homeless) continue;
    const Box& other = boxes[i];
    const float beside = (std::max(other.size.x, Width) + std::max(box.size.x, Width)) / 2;
    for (auto& lawn : lawns)
      if (std::abs(other.foot.y - lawn.height) < 1)  // the lawns differ a little in height
        for (const float x : {other.foot.x, other.foot.x - beside, other.foot.x + beside}) add(lawn, x);
    for (auto& side : other.sides)
      for (const float grip : box.grips)
        if (Has(box.hangsOn, side.direction)) spots.push_back(other.foot + side.at + Vec2{grip, 0});
  }
  spots.push_back(box.stood);
  std::erase_if(spots, [&](Vec2 spot) { return !Fits(index, spot) || (index == newcomer && HiddenAt(index, spot) > std::min(box.size.x, view.Size().x) / 2); });
  return spots;
}

float HotelPlan::CostOf(int index, Vec2 spot) const {
  const Box& box = boxes[index];
  // Moving up costs more, except for boxes that can't carry others, such as roofs.
  const auto effort = [&](Vec2 way) { return Vec2{way.x, way.y * (way.y > 0 && !box.sides.empty() ? Up : Down)}.Length(); };
  if (index == newcomer) {
    const Vec2 way = spot - wish;
    return effort(way) + (way.x == 0 ? Loose : 0) + (Distance(spot, box.stood) < 1 ? Back * std::pow(std::abs(way.x), 3.0f) : 0) + Hidden * HiddenAt(index, spot);
  }
  const int holder = start[index].holder;
  const bool rides = holder >= 0 && states[holder] == State::Placed && Distance(spot - boxes[holder].foot, start[index].foot - start[holder].foot) < Near;
  if (rides && holder == newcomer) return 0;
  // The ways from where the box stood before the drag, and from where it stands now.
  const Vec2 way = spot - box.stood, fromHere = spot - start[index].foot;
  const auto isFar = [&](Vec2 w) { return Vec2{w.x, std::max(w.y, 0.0f)}.Length() > std::max(box.size.x, Width) + NextTower; };
  if (isFar(way) || isFar(fromHere)) return cheapest;
  return rides ? 0 : Stirred + Shifted * std::min(effort(way), effort(fromHere)) + Hidden * std::max(HiddenAt(index, spot) - HiddenAt(index, box.stood), 0.0f);
}

/// Returns the nearest x at which the box is in view, if it fits there.
float HotelPlan::ClampToView(int index, float x) const {
  const float half = boxes[index].size.x / 2;
  for (const Bounds& edges : {place, view})
    if (edges.Size().x > 2 * half) x = Clamp(x, edges.min.x + half, edges.max.x - half);
  return x;
}

bool HotelPlan::Fits(int index, Vec2 spot) const {
  const Bounds box = BoxAt(index, spot);
  return place.Empty() || (box.min.x >= place.min.x && box.max.x <= place.max.x && box.min.y >= place.min.y && box.max.y <= place.max.y + Touching);
}

float HotelPlan::HiddenAt(int index, Vec2 spot) const {
  if (view.Empty()) return 0;
  const Bounds box = BoxAt(index, spot);
  const float seen = std::min(box.max.x, view.max.x) - std::max(box.min.x, view.min.x);
  return std::min(box.Size().x, view.Size().x) - std::max(seen, 0.0f);
}

Bounds HotelPlan::BoxAt(int index, Vec2 spot) const {
  const Vec2 size = boxes[index].size;
  return {Vec3(spot.x - size.x / 2, spot.y), Vec3(spot.x + size.x / 2, spot.y + size.y)};
}

int HotelPlan::LawnAt(Vec2 spot) const {
  const auto found = std::ranges::find_if(lawns, [&](auto& lawn) { return spot.x > lawn.left - Near && spot.x < lawn.right + Near && std::abs(spot.y - lawn.height) < Near; });
  return found == lawns.end() ? Nothing : static_cast<int>(found - lawns.begin());
}

}  // namespace QX::Vesk::Lurra
