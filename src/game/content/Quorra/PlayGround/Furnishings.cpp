/*
 * Gives the playground's furnishings their behaviour: a wind chime, a tent that is choosy about
 * its guests, and a door that changes the light. The chime sounds in two ways. When its waiting
 * time is over, Update has a random series of bars drawn and then rings them one by one; apart
 * from that, a bar rings when a drumstick comes over it. The two ways keep separate clocks,
 * seconds for the series and frames for the drumstick.
 */
#include "game/content/Quorra/PlayGround/Furnishings.h"

#include <algorithm>

#include "common/sound/SoundChance.h"
#include "common/sound/UnaskedSound.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/scenes/props/LightController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

// By itself, the wind chime rings at least `FewestBars` of its metal bars, `Quickest` to `Slowest` seconds apart.
constexpr float Quickest = 0.25f, Slowest = 0.9f;
constexpr int FewestBars = 2;

}  // namespace

void PlayGroundAeolianBellAnimation::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("animations", animations)("intervalTime", intervalTime);
}
void PlayGroundAeolianBellArea::Describe(Description& d) {
  ActionAreaAttachHover::Describe(d);
  d("bellAnimation", bellAnimation);
}
void QuorraPlayGroundDrumstickItem::Describe(Description& d) { ItemDraggable::Describe(d); }
void PlaygroundTentArea::Describe(Description& d) { ActionAreaAttach::Describe(d); }
void PlayGroundOceanPool::Describe(Description& d) { SaveableObjectStatic::Describe(d); }
void PlaygroundSceneDoorByAnimator::Describe(Description& d) {
  SceneDoorByAnimator::Describe(d);
  d("currentLight", currentLight)("lightValue", lightValue);
}

// A series that is under way goes first: the next one is only drawn in a step in which no bar is
// due. The first wait is the described `intervalTime`, later ones are random.
void PlayGroundAeolianBellAnimation::Update() {
  addTime += Time::Delta();
  if (!toRing.empty() && addTime >= untilNext) return RingNext();
  if (addTime <= intervalTime) return;
  intervalTime = static_cast<float>(Random::Range(60, 120));
  PlayAnimation();
}

void PlayGroundAeolianBellAnimation::PlayAnimation() {
  addTime = untilNext = 0;
  toRing = animations;
  for (size_t i = toRing.size(); i > 1; --i) std::swap(toRing[i - 1], toRing[size_t(SoundChance::Below(int(i)))]);
  // With five bars, 2 + Below(3) leaves two to four of them, so a longer chime doesn't ring
  // completely. A chime with two bars or fewer keeps them all.
  if (const int most = int(toRing.size()); most > FewestBars) toRing.resize(size_t(FewestBars + SoundChance::Below(most - FewestBars)));
}

void PlayGroundAeolianBellAnimation::RingNext() {
  const UnaskedSound softly;
  if (auto* bar = toRing.back().Get()) bar->Restart();
  toRing.pop_back();
  untilNext = addTime + SoundChance::Range(Quickest, Slowest);
}

void PlayGroundAeolianBellAnimation::StopAnimation() {
  addTime = 0;
  toRing.clear();
  for (OstrelSVGAnimator* animator : animations) animator->Stop();
}

void PlayGroundAeolianBellArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachHover::OnItemHovering(item);
  if (!ThingAs<QuorraPlayGroundDrumstickItem>(item)) return;
  // If the drumstick was last here in frame 100, frames 101 to 103 still belong to the same
  // stroke, and a return in frame 104 rings the bar again.
  const bool strikes = Time::Frame() > lastHeld + 3;  // false while the drumstick stays over the bar
  lastHeld = Time::Frame();
  if (strikes) bellAnimation->Restart();
}

bool PlaygroundTentArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return (!item->AsAnimal() || item->IsChildAnimal()) && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

void PlaygroundSceneDoorByAnimator::PlayDoorAnimation(bool open) {
  SceneDoorByAnimator::PlayDoorAnimation(open);
  if (currentLight) open ? currentLight->Light(lightValue) : currentLight->Dark(lightValue);
}

}  // namespace QX::Vesk::Quorra
