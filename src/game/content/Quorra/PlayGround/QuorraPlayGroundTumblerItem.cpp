/*
 * Switches a toy between an idle clip and a shake clip. A tap starts the shake and a delayed call
 * that ends it. Getting into a friend's hand, leaving an area and a reset all go through
 * StandStill, which also cancels that call.
 */
#include "game/content/Quorra/PlayGround/QuorraPlayGroundTumblerItem.h"

#include "engine/drawing/Animation.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float WobbleTime = 5;

}  // namespace

void QuorraPlayGroundTumblerItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("currentAnimation", currentAnimation)("soundName", soundName);
  d("idleAnimationName", idleAnimationName)("shakeAnimationName", shakeAnimationName);
}

void QuorraPlayGroundTumblerItem::Initialize() {
  ItemDraggable::Initialize();
  Rock();
}

void QuorraPlayGroundTumblerItem::PlayClip(const std::string& name) {
  currentAnimation->Stop();  // rewinds the clip, as Play would continue it
  currentAnimation->Play(name);
}

void QuorraPlayGroundTumblerItem::Rock() { PlayClip(idleAnimationName); }

void QuorraPlayGroundTumblerItem::OnItemTriggeredArea(ActionArea* area) {
  ItemDraggable::OnItemTriggeredArea(area);
  // A tap may lift the toy for a moment, and drop it here while it shakes. Rock() would end the shaking.
  if (!isTapItem) Rock();
}

// Each tap starts the five seconds anew: after taps at 0 and 3 seconds, the wobble ends at 8, as
// the first delayed call is stopped.
void QuorraPlayGroundTumblerItem::AnswerTap() {
  isTapItem = true;
  PlayClip(shakeAnimationName);
  soundId.Play(soundName, Component::Owner());
  cacheEnumerator.Stop();
  // The parent is looked up when the time is over, not at the tap. A toy tapped in a friend's hand
  // thus ends upright.
  cacheEnumerator = InvokeExtensions::Invoke(this, [this] { dynamic_cast<Animal*>(Parent()) ? StandStill() : Rock(); }, WobbleTime);
}

void QuorraPlayGroundTumblerItem::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  StandStill();
}

void QuorraPlayGroundTumblerItem::StandStill() {
  for (auto& name : {idleAnimationName, shakeAnimationName})
    if (auto* clip = currentAnimation->Find(name)) clip->time = 0;
  // Applies the rewound times to the toy before playback ends, so that it doesn't freeze at a
  // slant.
  currentAnimation->Sample();
  currentAnimation->Stop();
  cacheEnumerator.Stop();
}

void QuorraPlayGroundTumblerItem::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  StandStill();
  isTapItem = false;
  Component::Owner().SetLocalAngle(0);
}

void QuorraPlayGroundTumblerItem::Reset() {
  ItemDraggable::Reset();
  StandStill();
  isTapItem = false;
  soundId.Stop();
}

}  // namespace QX::Vesk::Quorra
