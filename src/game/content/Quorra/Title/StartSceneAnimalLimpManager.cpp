/*
 * Poses a friend by tweening his head, body, hands and legs with a few small helpers. Initialize
 * stores the default angles, which most poses read through DefaultAngle. Each pose first calls
 * KillTweens, then places or turns limbs and keeps the new tweens in limpTweeners, as many of them
 * loop until they are killed. A limb that a pose doesn't touch stays where the previous pose
 * stopped it.
 */
#include "game/content/Quorra/Title/StartSceneAnimalLimpManager.h"

namespace QX::Vesk::Quorra {

void StartSceneAnimalLimpManager::Describe(Description& d) {
  Component::Describe(d);
  d("head", head)("body", body)("handLeft", handLeft)("handRight", handRight)("legLeft", legLeft)("legRight", legRight);
}

void StartSceneAnimalLimpManager::Initialize() {
  // try_emplace keeps an existing entry, so a later call in the middle of a movement can't replace
  // the default angles.
  for (const SceneObject* limp : {head.Get(), body.Get(), handLeft.Get(), handRight.Get(), legLeft.Get(), legRight.Get()})
    limpRotationLookUp.try_emplace(limp, limp->LocalRotation().ToEuler());
}

void StartSceneAnimalLimpManager::SetSize(bool child) {
  isChild = child;
  head->SetLocalPosition({0, HeadPosition, 0});
  // Only the body is scaled. The head gets the same local position for both sizes.
  const float scale = child ? BodyScaleChild : BodyScaleNormal;
  body->SetLocalScale({scale, scale, scale});
}

// Movements of single limbs

float StartSceneAnimalLimpManager::DefaultAngle(const SceneObject* limp) const {
  const auto known = limpRotationLookUp.find(limp);
  // A limb that wasn't stored counts as having a default angle of 0.
  return known == limpRotationLookUp.end() ? 0 : known->second.z;
}

void StartSceneAnimalLimpManager::KillTweens() {
  while (!limpTweeners.empty()) {
    Tween last = limpTweeners.back();
    // Taken off the list before it is killed, so the list no longer holds a tween that is being
    // ended.
    limpTweeners.pop_back();
    last.Kill();
  }
}

void StartSceneAnimalLimpManager::Turn(SceneObject* limp, float angle, float seconds) {
  Register(tween::TurnLocal(limp, angle, seconds).SetEase(Ease::InOutSine));
}

void StartSceneAnimalLimpManager::Swing(SceneObject* limp, float from, float to, float seconds) {
  // The yoyo runs between the current angle and `to`, so the limb has to be placed at `from`
  // first.
  limp->SetLocalAngle(from);
  Register(tween::TurnLocal(limp, to, seconds).SetEase(Ease::InOutSine).SetLoops(-1, LoopKind::Yoyo));
}

void StartSceneAnimalLimpManager::WaveHand(SceneObject* hand) {
  // The hands mirror each other: an angle a on one side is 180 - a on the other, so 0 to 30
  // becomes 180 to 150.
  if (hand == handLeft) Swing(hand, 0, 30, 0.2f);
  else Swing(hand, 180, 150, 0.2f);
}

void StartSceneAnimalLimpManager::WaveHandGently(SceneObject* hand) {
  if (hand == handLeft) Swing(hand, 0, 20, 0.3f);
  else Swing(hand, 190, 170, 0.3f);
}

void StartSceneAnimalLimpManager::SpreadLimb(SceneObject* limp) {
  // Mirrored pairs again: 332 is 28 degrees below the right, and 208 is 28 below the left. The
  // legs are 55 below, at 305 and 235. Whatever isn't one of the first three is treated as the
  // right leg.
  const float angle = limp == handLeft ? 332.0f : limp == handRight ? 208.0f : limp == legLeft ? 305.0f : 235.0f;
  Turn(limp, angle, 0.15f);
}

// Poses

void StartSceneAnimalLimpManager::AnimateWalking() {
  KillTweens();
  Swing(body, DefaultAngle(body) - 2, DefaultAngle(body) + 2, 0.2f);
  // A jump may have been stopped in mid-air. Without this reset, the bobbing would run between
  // that height and 0.1.
  body->SetLocalPosition({});
  Register(tween::MoveLocalY(body, 0.1f, 0.2f).SetEase(Ease::InOutSine).SetLoops(-1, LoopKind::Yoyo));
  Swing(handLeft, DefaultAngle(handLeft), DefaultAngle(handLeft) + 15, 0.15f);
  Swing(handRight, DefaultAngle(handRight), DefaultAngle(handRight) - 15, 0.15f);
  Swing(legLeft, DefaultAngle(legLeft), DefaultAngle(legLeft) + 20, 0.15f);
  Swing(legRight, DefaultAngle(legRight), DefaultAngle(legRight) - 20, 0.15f);
}

void StartSceneAnimalLimpManager::AnimateToDefaultPose() {
  KillTweens();
  TurnToDefault(head, 0.2f);
  TurnToDefault(body, 0.2f);
  // Brings him back to the ground if a jump or a step was interrupted.
  Register(tween::MoveLocalY(body, 0, 0.2f).SetEase(Ease::InOutSine));
  for (SceneObject* limp : {handLeft.Get(), handRight.Get(), legLeft.Get(), legRight.Get()}) TurnToDefault(limp, 0.15f);
}

void StartSceneAnimalLimpManager::AnimateWaving(bool toLeft) {
  KillTweens();
  // Negative angles turn clockwise, towards the right of the screen, which is his left.
  Turn(body, toLeft ? -10 : 10, 0.2f);
  Turn(head, toLeft ? -8 : 8, 0.2f);
  WaveHand(toLeft ? handRight : handLeft);
  SpreadLimb(toLeft ? handLeft : handRight);
  TurnToDefault(toLeft ? legRight : legLeft, 0.15f);
  SpreadLimb(toLeft ? legLeft : legRight);
}

void StartSceneAnimalLimpManager::AnimateWavingBothHands() {
  KillTweens();
  Turn(body, 10, 0.2f);
  Turn(head, 2, 0.2f);
  WaveHandGently(handLeft);
  WaveHandGently(handRight);
  TurnToDefault(legLeft, 0.15f);
  SpreadLimb(legRight);
}

void StartSceneAnimalLimpManager::AnimateJumping() {
  KillTweens();
  body->SetLocalAngle(DefaultAngle(body));
  body->SetLocalPosition({});
  // The body, hand and leg loops each last 0.7 seconds: 0.35 + 0.35 here and for the hands, 0.25 +
  // 0.2 + 0.25 for the legs. Change them together, or the limbs drift out of step with the jump.
  Register(Sequence::Create()
               .Append(tween::MoveLocalY(body, 2, 0.35f))
               .Append(tween::MoveLocalY(body, 0, 0.35f).SetEase(Ease::InSine))
               .SetLoops(-1));
  for (SceneObject* hand : {handLeft.Get(), handRight.Get()}) {
    // Each loop ends at the default angle, so it must also start there to repeat without a jerk.
    hand->SetLocalAngle(DefaultAngle(hand));
    Register(Sequence::Create()
                 .Append(tween::TurnLocal(hand, hand == handLeft ? 10 : 170, 0.35f))
                 .Append(tween::TurnLocal(hand, DefaultAngle(hand), 0.35f))
                 .SetLoops(-1));
  }
  for (SceneObject* leg : {legLeft.Get(), legRight.Get()}) {
    leg->SetLocalAngle(DefaultAngle(leg));
    Register(Sequence::Create()
                 .Append(tween::TurnLocal(leg, leg == legLeft ? 290 : 250, 0.25f).SetEase(Ease::OutSine))
                 .AppendInterval(0.2f)
                 .Append(tween::TurnLocal(leg, DefaultAngle(leg), 0.25f).SetEase(Ease::InSine))
                 .SetLoops(-1));
  }
}

void StartSceneAnimalLimpManager::AnimatePlayingBasketballDown() {
  KillTweens();
  head->SetLocalAngle(8);
  body->SetLocalAngle(6);
  handLeft->SetLocalAngle(328);
  handRight->SetLocalAngle(190);
  legLeft->SetLocalAngle(285);
  legRight->SetLocalAngle(264);
  // Starts from the 190 set above, so the hand moves between 190 and 220.
  Register(tween::TurnLocal(handRight, 220, 0.15f).SetEase(Ease::OutSine).SetLoops(-1, LoopKind::Yoyo));
}

void StartSceneAnimalLimpManager::AnimatePlayingBasketballUp() {
  KillTweens();
  // Only the right hand is placed, and the rest keeps its present pose. The loop of 0.8 seconds
  // ends at 210 too, so its repeats join up.
  handRight->SetLocalAngle(210);
  Register(Sequence::Create()
               .Append(tween::TurnLocal(handRight, 170, 0.15f).SetEase(Ease::OutSine))
               .Append(tween::TurnLocal(handRight, 195, 0.15f).SetEase(Ease::OutSine))
               .AppendInterval(0.4f)
               .Append(tween::TurnLocal(handRight, 210, 0.1f).SetEase(Ease::OutSine))
               .SetLoops(-1));
}

}  // namespace QX::Vesk::Quorra
