#include "game/core/items/tools/WaterJet.h"

#include <cmath>

#include "engine/drawing/Particles.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

float MiddleOf(Span span) { return (span.min + span.max) / 2; }

/// Returns the position of the drops that left the jet `seconds` ago.
Vec2 PlaceInJet(const ParticleSystem& jet, float seconds) {
  const float way = MiddleOf(jet.direction) * DegToRad;
  const Vec2 speed = jet.Owner().World().Direction(Vec2{std::cos(way), std::sin(way)} * MiddleOf(jet.speed)).XY();
  return jet.Position().XY() + speed * seconds - Vec2{0, jet.gravity * seconds * seconds / 2};
}

/// Like Splash, for water that doesn't stop. A pet smiles only when the water reaches it, as it calls with each smile.
void KeepWet(ItemDraggable& who, bool wasInWater) { Splash(who, who.AsAnimal() || !wasInWater); }

}  // namespace

void WaterJet::Update() {
  constexpr float LookAgain = 0.2f, NextSplash = 1.5f;  // seconds until the next search: after a miss, and after a hit
  pause -= Time::Delta();
  if (pause > 0) return;
  auto* who = SomebodyInJet();
  if (who) KeepWet(*who, who == last);
  last = who;
  pause = who ? NextSplash : LookAgain;
}

ItemDraggable* WaterJet::SomebodyInJet() const {
  auto* effect = Get<EffectController>();
  if (!effect || !effect->IsPlaying() || effect->Effect().particles.empty()) return nullptr;
  const ParticleSystem& jet = *effect->Effect().particles.front();
  for (const float part : {0.25f, 0.5f, 0.75f, 1.0f})
    if (auto* who = SomebodyAt(PlaceInJet(jet, part * MiddleOf(jet.lifetime))); who && !Owner().IsBelow(&who->Component::Owner())) return who;
  return nullptr;
}

void WaterSpout::Describe(Description& d) {
  Component::Describe(d);
  d("height", height)("width", width)("neverEnds", neverEnds);
  d("Pour", &WaterSpout::Pour);
}

std::set<ItemDraggable*> WaterSpout::FindBelow() const {
  constexpr float Step = 0.4f;  // units between the searched points: less than half a baby's head
  std::set<ItemDraggable*> met;
  for (float side = -width / 2; side <= width / 2; side += Step)
    for (float down = Step; down <= height; down += Step)
      if (auto* who = SomebodyAt(Position().XY() + Vec2{side, -down})) {
        met.insert(who);
        break;
      }
  return met;
}

void WaterSpout::Pour() {
  for (auto* who : FindBelow()) Splash(*who);
}

void WaterSpout::Update() {
  constexpr float Again = 0.5f;  // seconds between two splashes
  pause -= Time::Delta();
  if (!neverEnds || pause > 0) return;
  pause = Again;
  auto met = FindBelow();
  for (auto* who : met) KeepWet(*who, last.contains(who));
  last = std::move(met);
}

}  // namespace QX::Vesk::Core
