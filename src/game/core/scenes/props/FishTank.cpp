/*
 * Keeps fish swimming by chaining tweens and pours food from a tin that is held over their tank.
 * Each finished swim starts the next one, so a fish moves on until a tap kills its tweens. The
 * bubbles then run for a fixed time, after which OnBubbleFinish() restarts the chain unless a
 * flight is already under way. Tin and fish don't call each other: the tin looks for a feeding
 * area just to decide whether to pour, while the area feeds its fish when an item hovers there.
 */
#include "game/core/scenes/props/FishTank.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

constexpr float BobHeight = 0.1f, BobTime = 2;
constexpr float BubbleTime = 1, FadeTime = 0.5f;
constexpr float MealTime = 5;
constexpr float TiltTime = 0.3f, PouringGoesOn = 0.1f;

}  // namespace

void OstrelHouse1Fish::Describe(Description& d) {
  Component::Describe(d);
  d("fleeOnTap", fleeOnTap)("boundaries", boundaries)("blinkAnim", blinkAnim)("swimSVG", swimSVG)("tapSVG", tapSVG);
  d("bubbleSVG", bubbleSVG)("path", path)("isPathCurved", isPathCurved)("swimSpeed", swimSpeed)("tapSoundName", tapSoundName);
  d("OnClick", &OstrelHouse1Fish::OnClick);
}

void OstrelHouse1Fish::Initialize() {
  // A second run would start another endless chain of Blink() calls beside the first.
  if (initialized) return;
  initialized = true;
  SwimToRandomPosition();
  Blink();
  // The first bubble's place and scale serve for all bubbles. They must be read before
  // ResetBubble() below writes them back.
  if (!bubbleSVG.empty() && bubbleSVG[0]) {
    bubbleOriginalPos = bubbleSVG[0]->Owner().LocalPosition();
    bubbleOriginalScale = bubbleSVG[0]->Owner().LocalScale();
  }
  // Converted once, as PathLocal() works in local coordinates. Without tapSVG the path stays
  // empty, and the bubbles fade and change size without rising.
  if (tapSVG)
    for (SceneObject* point : path)
      if (point) bubblePath.push_back(tapSVG->Owner().ToLocal(point->Position()));
  ResetBubble();
}

// Swimming

void OstrelHouse1Fish::GetNewTargetPos() {
  const Bounds water = boundaries->WorldBounds();
  // Food fixes just the height, at the top edge of the water; the fish still picks a random x.
  targetPos = {Random::Range(water.min.x, water.max.x), hasFood ? water.max.y : Random::Range(water.min.y, water.max.y)};
}

// Waits 1 to 3 seconds, then swims at normal speed. Flee() waits at most 0.3 seconds and is five
// times as fast: at a swimSpeed of 1, a distance of 4 takes about 0.8 seconds instead of 4.
void OstrelHouse1Fish::SwimToRandomPosition() { Swim({1, 3, 1}); }
void OstrelHouse1Fish::Flee() { Swim({0.1f, 0.3f, 5}); }

void OstrelHouse1Fish::Swim(const Way& way) {
  if (!boundaries) return;
  swimTween.Kill();
  idleTween.Kill();
  GetNewTargetPos();
  const float distance = Distance(Position().XY(), targetPos);
  const float speed = swimSpeed * Random::Range(0.9f, 1.1f) * way.haste;
  // Bobs endlessly to fill the wait before the swim. OnSwimmingTweenStart() has to end it, or both
  // tweens would move the fish at once.
  idleTween = tween::MoveLocalY(&Owner(), Owner().LocalPosition().y + BobHeight, BobTime).SetLoops(-1, LoopKind::Yoyo);
  // A speed of 0 gives a duration of 0 instead of a division by zero. The callbacks hold a Ref and
  // test it, as the fish may be gone by then.
  swimTween = tween::Move(&Owner(), Vec3(targetPos), speed > 0 ? distance / speed : 0)
                  .SetDelay(Random::Range(way.shortestWait, way.longestWait))
                  .SetEase(Ease::InOutSine)
                  .OnStart([fish = Ref(this)] { if (fish) fish->OnSwimmingTweenStart(); })
                  .OnComplete([fish = Ref(this)] { if (fish) fish->SwimToRandomPosition(); });
}

void OstrelHouse1Fish::OnSwimmingTweenStart() {
  idleTween.Kill();
  UpdateFishOrientation();
}

void OstrelHouse1Fish::UpdateFishOrientation() {
  // Mirrors the fish when its target lies to the left, so the pictures have to face right. This
  // replaces the object's whole local scale.
  Owner().SetLocalScale({targetPos.x < Position().x ? -1.0f : 1.0f, 1, 1});
}

void OstrelHouse1Fish::Blink() {
  if (blinkAnim) blinkAnim->Restart();
  // Schedules itself again after 1 to 5 seconds, even without a blinkAnim.
  InvokeExtensions::Invoke(this, [this] { Blink(); }, Random::Range(1.0f, 5.0f));
}

void OstrelHouse1Fish::Feed() {
  hasFood = true;
  // Feeding again restarts the countdown, so the meal ends MealTime after the last call. A swim
  // that has already begun keeps its old target; the food counts from the next one.
  meal.Stop();
  meal = InvokeExtensions::Invoke(this, [this] { EatFood(); }, MealTime);
}

// Bubbles

void OstrelHouse1Fish::ShowSwimming(bool on) {
  if (tapSVG) tapSVG->Owner().SetActive(!on);
  for (auto& part : swimSVG)
    if (part) part->Owner().SetActive(on);
}

void OstrelHouse1Fish::ResetBubble() {
  if (tapSVG) tapSVG->Owner().SetActive(false);
  for (auto& bubble : bubbleSVG) {
    if (!bubble) continue;
    // Ends the path, scale and fade tweens first, as they could otherwise overwrite the values set
    // below.
    tween::Kill(&bubble->Owner());
    bubble->color.a = 1;
    bubble->Owner().SetActive(false);
    bubble->Owner().SetLocalPosition(bubbleOriginalPos);
    bubble->Owner().SetLocalScale(bubbleOriginalScale);
  }
}

void OstrelHouse1Fish::OnClick() {
  // Ignores taps until OnBubbleFinish() clears the flag, so bubbles in flight are not started
  // twice.
  if (isBubbleing) return;
  isBubbleing = true;
  PlaceSounds::Play(tapSoundName, Owner());
  swimTween.Kill();
  idleTween.Kill();
  ShowSwimming(false);
  BlowBubbles();
  // Comes after the kills above, which would otherwise end the flight at once. A fish that doesn't
  // flee stays still until the bubbles are done.
  if (fleeOnTap) Flee();
}

void OstrelHouse1Fish::BlowBubbles() {
  const int count = static_cast<int>(bubbleSVG.size());
  for (int i = 0; i < count; ++i) {
    PictureRenderer* bubble = bubbleSVG[i];
    if (!bubble) continue;
    SceneObject& object = bubble->Owner();
    object.SetActive(true);
    // Later bubbles follow more of the path. With three points, the first bubble stops at point
    // one, the second at point two, and a fourth bubble is limited to all three.
    const int points = std::min(i + 1, static_cast<int>(bubblePath.size()));
    if (points > 0)
      tween::PathLocal(&object, {bubblePath.begin(), bubblePath.begin() + points}, BubbleTime,
                       isPathCurved ? tween::PathKind::Curved : tween::PathKind::Straight);
    // Fades during the last half second: the delay is 1 - 0.5. The target makes tween::Kill() on
    // the bubble's object end this tween too, which matters because the lambdas hold a plain
    // pointer.
    tween::Value([bubble] { return bubble->color.a; }, [bubble](float a) { bubble->color.a = a; }, 0, FadeTime)
        .SetDelay(BubbleTime - FadeTime).SetTarget(&object);
    // The last bubble ends largest: three bubbles end at scales 1/3, 1/2 and 1.
    tween::Scale(&object, 1.0f / static_cast<float>(count - i), BubbleTime);
  }
  // Invoke() also works for a fish without bubbles, which has no tween to wait for.
  InvokeExtensions::Invoke(this, [this] { OnBubbleFinish(); }, BubbleTime);
}

void OstrelHouse1Fish::OnBubbleFinish() {
  ResetBubble();
  ShowSwimming(true);
  isBubbleing = false;
  // After a flight the chain is still running and must not be replaced. Otherwise OnClick() has
  // killed it, and it starts anew here.
  if (!swimTween.IsActive()) SwimToRandomPosition();
}

void OstrelHouse1Fish::OnDestroy() {
  // These tweens belong to the bubbles' objects, not to the fish, so they are ended one by one.
  for (auto& bubble : bubbleSVG)
    if (bubble) tween::Kill(&bubble->Owner());
  swimTween.Kill();
  idleTween.Kill();
}

// Food

void OstrelHouse1FishFeedArea::Describe(Description& d) {
  ActionArea::Describe(d);
  d("fish", fish)("otherFish", otherFish);
}

void OstrelHouse1FishFeedArea::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  if (fish) fish->Feed();
  for (auto& other : otherFish)
    if (other) other->Feed();
}

void FishFoodTin::Describe(Description& d) {
  d("itemmodel", itemmodel)("pouringRotation", pouringRotation)("particle", particle);
}

// Nothing reports that the tin has left the area. Instead, each call over an area postpones the
// straightening by PouringGoesOn, and once such calls cease, the last one scheduled takes effect.
// Calls that come more than 0.1 seconds apart would make the tin swing back in between.
void FishFoodTin::Held(ItemDraggable& tin) {
  std::vector<OstrelHouse1FishFeedArea*> spots;
  SortedRaycaster<OstrelHouse1FishFeedArea>::RaycastForwardUnsorted(tin.Position().XY(), LayerMask::Of({"Area"}), spots);
  if (spots.empty()) return;
  RotateToPouring(tin);
  straighten.Stop();
  straighten = InvokeExtensions::Invoke(&tin, [this] { RotateToDefault(); }, PouringGoesOn);
}

void FishFoodTin::RotateToPouring(ItemDraggable& tin) {
  // Held() calls this repeatedly; without the flag, each call would restart the tilt and play the
  // sound again.
  if (pouring) return;
  pouring = true;
  if (itemmodel) {
    tween::Kill(itemmodel.Get());
    tween::RotateLocal(itemmodel, {0, 0, pouringRotation}, TiltTime);
  }
  if (particle) particle->Play();
  soundID = ThingSounds::Play("FishFood", tin.Owner(), false);
}

void FishFoodTin::RotateToDefault() {
  if (!pouring) return;
  pouring = false;
  if (itemmodel) {
    // Stops a tilt that is still going on, so that two tweens don't turn the model against each
    // other.
    tween::Kill(itemmodel.Get());
    tween::RotateLocal(itemmodel, {}, TiltTime);
  }
  if (particle) particle->Stop();
  ThingSounds::Stop(soundID);
  soundID = -1;
}

// Straightens the tin at once and cancels the delayed call, which has nothing left to do.
void FishFoodTin::Stop() {
  straighten.Stop();
  RotateToDefault();
}

void OstrelHouse1FishFood::Describe(Description& d) {
  ItemDraggableStatic::Describe(d);
  pours.Describe(d);
}
void OstrelHouse1FishFood::HandleOnDraggingSpecificActions() {
  ItemDraggableStatic::HandleOnDraggingSpecificActions();
  pours.Held(*this);
}
void OstrelHouse1FishFood::Reset() {
  ItemDraggableStatic::Reset();
  pours.Stop();
}

void FirstAidCenterFishFood::Describe(Description& d) {
  ItemDraggable::Describe(d);
  pours.Describe(d);
}
void FirstAidCenterFishFood::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  pours.Held(*this);
}
void FirstAidCenterFishFood::Reset() {
  ItemDraggable::Reset();
  pours.Stop();
}

}  // namespace QX::Vesk::Core
