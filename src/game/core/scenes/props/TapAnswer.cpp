/*
 * Makes furniture touchable and answers a touch with a sound and a short, fading movement. Start()
 * builds a child object with a trigger box, whose TapAnswerTouch forwards touches to other
 * receivers if there are some. A touch that this component handles waits in Update() until it
 * proves not to be a drag, except for buttons; then Answer() plays the sound, collects the
 * pictures and starts the clock by which Update() drives Show(). The movement is only a nudge on
 * each picture, so the positions of the objects themselves don't change.
 */
#include "game/core/scenes/props/TapAnswer.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemBase.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

constexpr float MotionTime = 0.6f;  // seconds for which the pictures move
constexpr float CutShort = 0.2f;    // seconds in which the last sound fades out if the object is touched again
// Seconds until a touch is answered. A finger that moves further than PullDistance in this time drags the view instead.
constexpr float PullTime = 0.07f;
constexpr float PullDistance = 14;  // pixels

int Wall() {
  static const int layer = SortingLayers::Find("Background");
  return layer;
}

bool CanBeTouched(const Ref<QXRaycastReceiver>& receiver) {
  const auto* shape = receiver ? receiver->Get<Collider2D>() : nullptr;
  return shape && shape->IsActive() && receiver->IsActive();
}

/// Calls `act` for all pictures of a piece of furniture, but not for those of things on it.
template <class Do> void ForPicturesBelow(SceneObject& object, const Do& act) {
  // An item ends the descent, together with everything below it.
  if (object.Get<ItemBase>()) return;
  for (auto* picture : object.GetAll<PictureRenderer>()) act(*picture);
  for (auto* child : object.Children()) ForPicturesBelow(*child, act);
}

}  // namespace

const EnumInfo& EnumOf(TapAnswer::Motion) {
  static const EnumInfo info("Motion", {{"Squash", 0}, {"Wobble", 1}, {"Sway", 2}, {"Press", 3}, {"Hop", 4}});
  return info;
}

void TapAnswer::Describe(Description& d) {
  Component::Describe(d);
  d("motion", motion)("strength", strength)("sound", sound)("joins", joins)("touchSize", touchSize)("touchOffset", touchOffset);
  d("moved", moved)("answeredBy", answeredBy)("OnAnswer", OnAnswer)("lasts", lasts)("Answer", &TapAnswer::Answer);
}

void TapAnswer::Start() {
  auto* receiver = Get<QXRaycastReceiver>();
  if (receiver && joins) receiver->OnTouch.AddOnce(this, &TapAnswer::HandleOnTouch);
  // Has to precede MakeTouchable(), which checks answeredBy to decide whether open doors count for
  // the box and whether touches are forwarded.
  if (receiver && answeredBy.empty()) answeredBy = {receiver};
  MakeTouchable();
}

void TapAnswer::MakeTouchable() {
  Ref<Renderer> lowest;
  Bounds seen;
  ForPicturesBelow(Owner(), [&](PictureRenderer& picture) {
    if (!lowest) lowest = &picture;
    const auto add = [&](const Bounds& bounds) {
      if (!bounds.Empty())
        for (const Vec3 corner : {bounds.min, bounds.max}) seen.Add(Owner().ToLocal(picture.Owner().ToWorld(corner)));
    };
    add(picture.LocalBounds());
    // The touch box must also cover doors that stand open.
    if (auto* doors = !answeredBy.empty() ? picture.Get<OstrelSVGAnimator>() : nullptr)
      for (auto& frame : doors->Frames())
        if (frame) add({Vec3(frame->Area().Min()), Vec3(frame->Area().Max())});
  });
  if (!lowest && touchSize == Vec2{}) return;  // without a picture, there is nothing to touch
  // Pieces whose longer side is at most 3 units move fully; one of 6 units gets 3 / 6 = 0.5 and so
  // moves half as much.
  calm = std::min(1.0f, 3 / std::max(seen.Size().x, seen.Size().y));
  auto* touch = SceneObject::Create("Touch", &Owner());
  auto* box = touch->Add<BoxCollider2D>();
  box->isTrigger = true;
  const bool isGiven = touchSize != Vec2{};
  box->size = isGiven ? touchSize : seen.Size().XY();
  box->offset = isGiven || seen.Empty() ? touchOffset : seen.Center().XY();
  auto* order = touch->Add<TapAnswerTouch>();
  order->renderer = lowest;
  auto* receiver = touch->Add<QXRaycastReceiver>();
  // HandOnTo() fetches the receiver from this object, so the receiver must have been added before.
  if (!answeredBy.empty()) order->HandOnTo(answeredBy);
  receiver->OnTouch.Add(this, &TapAnswer::HandleOnOwnTouch);
}

void TapAnswer::HandleOnOwnTouch(QXRaycastHit hit) {
  // If one of the receivers can be touched, TapAnswerTouch forwards the touch to it. This
  // component then reacts only if it has joined that receiver in Start().
  if (std::ranges::none_of(answeredBy, CanBeTouched)) HandleOnTouch(hit);
}

void TapAnswer::HandleOnTouch(QXRaycastHit hit) {
  if (motion == Motion::Press) return Answer();
  finger = hit.touch->fingerId;
  // Zero or more marks a touch as waiting. A second finger replaces one that still waits.
  fingerTime = 0;
}

void TapAnswer::Answer() {
  PlaceSounds::Stop(soundId, CutShort);  // ends the last sound, which may be a long tune
  soundId = PlaceSounds::Play(sound, Owner());
  // Takes the nudge off the old pictures before FindPictures() replaces the list; a picture that
  // dropped out of it would otherwise stay displaced.
  Show(0);
  FindPictures();
  time = 0;
  OnAnswer();
}

void TapAnswer::FindPictures() {
  pictures.clear();
  const auto add = [&](PictureRenderer& picture) { pictures.push_back(&picture); };
  if (moved.empty()) ForPicturesBelow(Owner(), add);
  for (auto& object : moved)
    if (object) ForPicturesBelow(*object, add);
}

void TapAnswer::Update() {
  if (fingerTime >= 0) {
    fingerTime += Time::Delta();
    const QXTouch* touch = QXInput::GetTouch(finger);
    const bool pulls = touch && Distance(touch->touchPosition, touch->startPosition) > PullDistance;
    // A finger lifted early, say after 0.02 seconds, is answered at once, so quick taps aren't
    // lost. One that has moved 20 pixels counts as a drag and gets no answer.
    if (pulls || !touch || fingerTime >= PullTime) {
      fingerTime = -1;
      if (!pulls) Answer();
    }
  }
  if (time < 0) return;
  time += Time::Delta();
  // The last call has a progress of 1 or more, which Show() treats as rest, so the nudges are gone
  // before the clock stops.
  Show(time / MotionTime);
  if (time >= MotionTime) time = -1;
}

void TapAnswer::Show(float progress) {
  const bool moves = progress > 0 && progress < 1;
  // Fades with the square of the remaining time: halfway through, 0.5 * 0.5 = 0.25 of the movement
  // is left.
  const float fading = moves ? strength * calm * (1 - progress) * (1 - progress) : 0;
  // Three full swings. The first peak comes at a progress of 1/12, which is 0.05 seconds, where
  // fading is still about 0.84 for a strength and calm of 1.
  const float swing = fading * std::sin(progress * 3 * 2 * std::numbers::pi_v<float>);
  Affine change;
  switch (motion) {
    // At a swing of 1, the width is 1.05 and the height 0.93; at -1, it is 0.95 and 1.07.
    case Motion::Squash: change.x.x = 1 + 0.05f * swing, change.y.y = 1 - 0.07f * swing; break;
    case Motion::Wobble: change = Affine::Place({}, Quaternion::Euler({0, 0, 5 * swing}), {1, 1, 1}); break;
    case Motion::Sway: change.y.x = 0.1f * swing; break;
    // Doesn't use the swing, but shrinks once and returns: with a strength and calm of 1, the size
    // is 0.84 halfway through.
    case Motion::Press: change.x.x = change.y.y = moves ? 1 - 0.16f * strength * calm * std::sin(progress * std::numbers::pi_v<float>) : 1; break;
    case Motion::Hop: change.origin.y = 0.25f * std::abs(swing); break;
  }
  const Vec3 pivot = !moved.empty() && moved.front() ? moved.front()->Position() : Position();
  // Keeps the pivot in place. For a scale of 1.05 and a pivot at x = 10, the origin becomes 10 -
  // 10.5 = -0.5, so 10 maps to 10.5 - 0.5 = 10. Adding, rather than assigning, preserves the
  // height of a hop.
  change.origin += pivot - change.Direction(pivot);
  for (auto& picture : pictures) {
    if (!picture) continue;
    if (moves) picture->nudge = change;
    else picture->nudge.reset();
  }
}

template <void (QXRaycastReceiver::*Raise)(const QXRaycastHit&)> void TapAnswerTouch::HandOn(QXRaycastHit hit) {
  // The choice is made anew for each event, so if a receiver is switched off during a touch, the
  // next one in the list gets the rest.
  for (auto& receiver : answering) {
    if (CanBeTouched(receiver)) return (receiver.Get()->*Raise)(hit);
  }
}

void TapAnswerTouch::HandOnTo(std::vector<Ref<QXRaycastReceiver>> receivers) {
  answering = std::move(receivers);
  auto* mine = Get<QXRaycastReceiver>();
  mine->OnFinger.Add(this, &TapAnswerTouch::HandOn<&QXRaycastReceiver::OnReceiverTouch>);
  mine->OnTouching.Add(this, &TapAnswerTouch::HandOn<&QXRaycastReceiver::OnReceiverTouching>);
  mine->OnRelease.Add(this, &TapAnswerTouch::HandOn<&QXRaycastReceiver::OnReceiverRelease>);
  mine->OnTouchAndRelease.Add(this, &TapAnswerTouch::HandOn<&QXRaycastReceiver::OnReceiverTouchAndRelease>);
}

// Caps the layer at the wall's, even for pictures that are drawn further in front.
int TapAnswerTouch::GetSortingLayerValue() { return renderer ? std::min(renderer->sortingLayer.value, Wall()) : Wall(); }

int TapAnswerTouch::GetOrderInLayer() {
  constexpr int ordersInLayer = 100'000;
  // Puts the layers lost by that cap into the order: a picture 2 layers above the wall with a
  // sortingOrder of 5 gets 2 * 100000 + 5 = 200005. Furniture thus keeps its order among itself,
  // as long as sorting orders stay well below 100000.
  return renderer ? std::max(renderer->sortingLayer.value - Wall(), 0) * ordersInLayer + renderer->sortingOrder : 0;
}

}  // namespace QX::Vesk::Core
