/*
 * Makes ducks wander about a pond and hurry to food. While duck food is over the water, DuckPond
 * keeps the bag sprinkling and gives each duck a spot through ComeTo, which only notes a goal and
 * a time limit. ParkDuck::Update acts on them: it waits until the current look or rest is over,
 * then swims on or calls Arrived, which picks the next bite, quack or goal. Start must come before
 * Update, as it reads the usual height.
 */
#include "game/content/Ostrel/Park/DuckPond.h"

#include <cmath>

#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/content/Ostrel/Park/ParkThings.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float BiteTime = 0.7f, ChewTime = 0.35f, QuackTime = 0.6f;
constexpr float StaysHungry = 0.8f;       // seconds that a duck stays hungry after food stops falling
constexpr int FullBelly = 3;              // bites until a duck is full
// Hungry ducks swim `Haste` times as fast. At the food, they are `Elbow` units apart.
constexpr float Haste = 3, Elbow = 0.9f;
constexpr float BobHeight = 0.03f, BobTime = 2.4f;

}  // namespace

void ParkDuck::Describe(Description& d) {
  Component::Describe(d);
  d("swims", swims)("eats", eats)("quacks", quacks)("hearts", hearts)("left", left)("right", right)("speed", speed);
  d("Quack", &ParkDuck::Quack);
}

void ParkDuck::Start() {
  home = Owner().LocalPosition().x;
  height = Owner().LocalPosition().y;
  Show(Look::Swims, 0);
}

void ParkDuck::ComeTo(float x) {
  const Vec3 here = Position();
  const SceneObject* pond = Owner().Parent();
  // Goals are kept relative to the pond, like `left` and `right`. With a `right` of 1, food at 3
  // sends the duck to 1.
  food = Clamp(pond ? pond->ToLocal({x, here.y, here.z}).x : x, left, right);
  hungryUntil = Time::Now() + StaysHungry;
}

void ParkDuck::Quack() {
  PlaceSounds::Play("DuckQuack", Owner());
  Show(Look::Quacks, QuackTime);
}

void ParkDuck::Show(Look to, float seconds) {
  look = to;
  lookEnds = Time::Now() + seconds;
  if (swims) swims->SetActive(to == Look::Swims);
  if (eats) eats->SetActive(to == Look::Eats);
  if (quacks) quacks->SetActive(to == Look::Quacks);
}

void ParkDuck::Update() {
  const double now = Time::Now();
  Vec3 place = Owner().LocalPosition();
  // One full circle of the sine takes BobTime, and y stays within BobHeight of `height`.
  place.y = height + BobHeight * std::sin(static_cast<float>(now) * 6.2832f / BobTime + home);
  Owner().SetLocalPosition(place);
  if (now < lookEnds) return;
  if (look != Look::Swims) {
    // After a bite the duck looks as if it swims but waits for ChewTime, so bites are about 0.7 +
    // 0.35 = 1.05 seconds apart. After a quack it moves on without a wait.
    Show(Look::Swims, look == Look::Eats ? ChewTime : 0);
    return;
  }
  const bool hungry = now < hungryUntil;
  if (!hungry && now < restEnds) return;
  const float goal = hungry ? food : home;
  if (std::abs(place.x - goal) < 0.05f) Arrived(hungry);
  else Swim(goal, hungry ? speed * Haste : speed);
}

void ParkDuck::Swim(float to, float pace) {
  Vec3 place = Owner().LocalPosition();
  const float step = pace * Time::Delta();
  Owner().SetLocalScale({to < place.x ? -1.0f : 1.0f, 1, 1});
  // The clamp stops the duck exactly at its goal. At 0.6 units per second, a step of 0.02 seconds
  // covers at most 0.012 units, or 0.036 when hungry.
  place.x += Clamp(to - place.x, -step, step);
  Owner().SetLocalPosition(place);
}

// A hungry duck eats on its first three arrivals and quacks with hearts on the fourth, which
// starts the count again. The count outlasts a break in the feeding.
void ParkDuck::Arrived(bool hungry) {
  if (!hungry) {
    home = Random::Range(left, right);
    restEnds = Time::Now() + Random::Range(0.5f, 3.0f);
  } else if (++bites <= FullBelly) {
    PlaceSounds::Play("DuckEats", Owner());
    Show(Look::Eats, BiteTime);
  } else {
    bites = 0;
    if (hearts) hearts->Play();
    Quack();
  }
}

void DuckPond::Describe(Description& d) {
  Component::Describe(d);
  d("water", water)("ducks", ducks);
}

void DuckPond::Initialize() {
  if (water) water->OnItemHoveringInArea.AddOnce(this, &DuckPond::OnItemHovering);
}

void DuckPond::OnItemHovering(ItemDraggable* item) {
  auto* bag = ThingAs<OstrelParkDuckFood>(item);
  if (!bag) return;
  bag->Sprinkle();
  // Spreads the ducks evenly around the bag: for three, `middle` is 1 and the offsets are -0.9, 0
  // and 0.9.
  const float middle = static_cast<float>(ducks.size() - 1) / 2;
  for (size_t i = 0; i < ducks.size(); ++i)
    if (ducks[i]) ducks[i]->ComeTo(bag->Position().x + (static_cast<float>(i) - middle) * Elbow);
}

}  // namespace QX::Vesk::Ostrel
