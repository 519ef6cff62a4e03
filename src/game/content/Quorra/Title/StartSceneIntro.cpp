/*
 * Plays the title intro as a chain of steps: the camera moves, its tween calls WalkIn, and the
 * clip then moves the friends while Update watches for the moment to open the door. The clip's
 * events end the walk and finally report completion. currentState guards against starting or
 * finishing twice. Skip goes straight to the last frame and calls the same finishing functions.
 */
#include "game/content/Quorra/Title/StartSceneIntro.h"

#include "engine/drawing/Animation.h"
#include "engine/drawing/Camera.h"
#include "game/content/Quorra/Title/StartSceneAnimal.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void StartSceneIntro::Describe(Description& d) {
  Component::Describe(d);
  d("introCamera", introCamera)("cameraStartPoint", cameraStartPoint)("cameraEndPoint", cameraEndPoint);
  d("cameraTransitionTime", cameraTransitionTime)("brollo", brollo)("grumbo", grumbo)("girl", girl)("door", door);
  d("animalAnimation", animalAnimation);
  d("OnBrolloMoveInFinish", &StartSceneIntro::OnBrolloMoveInFinish);
  d("OnAnimalMoveInFinish", &StartSceneIntro::OnAnimalMoveInFinish);
  d("PlayDoorAnimation", &StartSceneIntro::PlayDoorAnimation)("NotifyIntroCompleted", &StartSceneIntro::NotifyIntroCompleted);
}

/// Prepares the camera and the friends. Play or Skip may need this before Awake.
void StartSceneIntro::SetUp() {
  // Runs once only. Otherwise an Awake after Skip would move the camera back to the start.
  if (std::exchange(isSetUp, true)) return;
  introCamera->Owner().SetPosition(cameraStartPoint->Position());
  for (StartSceneAnimal* animal : {brollo.Get(), grumbo.Get(), girl.Get()}) animal->Initialize();
  animalAnimation->Get<AnimationEventRecevier>()->AddListener(this);
}

void StartSceneIntro::Play(Action completeDelegate) {
  SetUp();
  // Checked before the callback is stored, so a second Play can't replace the first one's
  // callback.
  if (currentState != IntroState::Ready) return;
  currentState = IntroState::MovingCamera;
  OnIntroCompleted = std::move(completeDelegate);
  cameraTween = tween::Move(&introCamera->Owner(), cameraEndPoint->Position(), cameraTransitionTime)
                    .SetEase(Ease::InOutCubic)
                    .OnComplete([this] { WalkIn(); });
}

void StartSceneIntro::WalkIn() {
  currentState = IntroState::AnimatingAnimal;
  brollo->PlayAnimation("Animation_Start_Walk_Brollo");
  grumbo->PlayAnimation("Animation_Start_Walk_Grumbo");
  girl->PlayAnimation("Animation_Start_Walk_Girl");
  animalAnimation->Play();
  isPlayingAnimation = true;
}

void StartSceneIntro::Update() {
  constexpr float doorOpens = 0.25f;
  // NormalizedTime is a share of the clip, so with a 4 second clip the door opens after 1 second.
  if (isPlayingAnimation && canPlayDoorAnimation && animalAnimation->Find()->NormalizedTime() > doorOpens) {
    canPlayDoorAnimation = false;
    PlayDoorAnimation();
  }
}

void StartSceneIntro::PlayDoorAnimation() { door->Play(); }

void StartSceneIntro::OnBrolloMoveInFinish() {
  brollo->StopAnimation("Animation_Start_Walk_Brollo");
  brollo->PlayAnimation("Animation_End_Brollo");
}

void StartSceneIntro::OnAnimalMoveInFinish() {
  isPlayingAnimation = false;
  // The clip's own event can still arrive after Skip. This keeps the end clips and the callback
  // from running again.
  if (currentState == IntroState::Finished) return;
  // Set before the callback, so IsPlaying is already false when it runs.
  currentState = IntroState::Finished;
  grumbo->PlayAnimation("Animation_StartToEnd_Grumbo");
  grumbo->PlayAnimationQueued("Animation_End_Grumbo");
  girl->PlayAnimation("Animation_StartToEnd_Girl");
  girl->PlayAnimationQueued("Animation_End_Girl");
  NotifyIntroCompleted();
}

void StartSceneIntro::NotifyIntroCompleted() {
  if (OnIntroCompleted) OnIntroCompleted();
}

void StartSceneIntro::Skip(bool sendCompleteEvent) {
  SetUp();
  // Has to come before OnAnimalMoveInFinish below, which would call it.
  if (!sendCompleteEvent) OnIntroCompleted = nullptr;
  // Left running, the tween would move the camera again and start WalkIn on completion.
  cameraTween.Kill();
  if (canPlayDoorAnimation) {
    // The door hasn't started, and clearing the flag stops Update from opening it later.
    canPlayDoorAnimation = false;
  } else {
    door->Stop();
    door->ResetFrame();
  }
  introCamera->Owner().SetPosition(cameraEndPoint->Position());
  animalAnimation->Play();
  animalAnimation->Find()->SetNormalizedTime(1);
  // Puts the friends in their final places now, without waiting for the next frame.
  animalAnimation->Sample();
  OnBrolloMoveInFinish();
  OnAnimalMoveInFinish();
}

}  // namespace QX::Vesk::Quorra
