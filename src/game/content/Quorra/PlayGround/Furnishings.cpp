#include "game/content/Quorra/PlayGround/Furnishings.h"

#include "common/sound/UnaskedSound.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"
#include "game/core/scenes/props/LightController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float BetweenBars = 0.4f;  // seconds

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

void PlayGroundAeolianBellAnimation::Update() {
  addTime += Time::Delta();
  if (toRing > 0 && addTime >= BetweenBars * float(animations.size() - toRing)) return RingNext();
  if (addTime <= intervalTime) return;
  intervalTime = static_cast<float>(Random::Range(6, 15));  // 14 at most
  PlayAnimation();
}

void PlayGroundAeolianBellAnimation::PlayAnimation() {
  addTime = 0;
  toRing = animations.size();
}

void PlayGroundAeolianBellAnimation::RingNext() {
  const UnaskedSound softly;
  if (auto* bar = animations[animations.size() - toRing--].Get()) bar->Restart();
}

void PlayGroundAeolianBellAnimation::StopAnimation() {
  addTime = 0;
  toRing = 0;
  for (OstrelSVGAnimator* animator : animations) animator->Stop();
}

void PlayGroundAeolianBellArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachHover::OnItemHovering(item);
  if (dynamic_cast<QuorraPlayGroundDrumstickItem*>(item) && !item->IsWrapped()) bellAnimation->Restart();
}

bool PlaygroundTentArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return (!item->AsAnimal() || item->IsChildAnimal()) && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

void PlaygroundSceneDoorByAnimator::PlayDoorAnimation(bool open) {
  SceneDoorByAnimator::PlayDoorAnimation(open);
  if (currentLight) open ? currentLight->Light(lightValue) : currentLight->Dark(lightValue);
}

}  // namespace QX::Vesk::Quorra
