/*
 * Slides the two leaves of a door, switches between two film sounds, and keeps two parts of a sign
 * turning. Both sounds start when the scene is initialized, and from then on the door only mutes
 * one and unmutes the other. No handles are kept for the sign's tweens, so they are paused,
 * resumed and killed through the objects that they turn.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3CinemaFront.h"

#include "common/sound/SoundPlayer.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float LeftTurnTime = 2.5f, RightTurnTime = 2;

void TurnForEver(SceneObject* sign, float degrees, float seconds) {
  // Each loop adds a full turn to the last one, and the linear ease avoids a slowdown where two
  // loops meet.
  if (sign) tween::TurnLocal(sign, degrees, seconds, TurnKind::Relative).SetEase(Ease::Linear).SetLoops(-1);
}

}  // namespace

// The door

void QuorraFloor3CinemaDoor::Describe(Description& d) {
  SceneDoorByAnimator::Describe(d);
  d("leftDoor", leftDoor)("rightDoor", rightDoor)("originalLocalX", originalLocalX);
  d("lefttargetLocalX", lefttargetLocalX)("righttargetLocalX", righttargetLocalX)("duration", duration);
}

void QuorraFloor3CinemaDoor::Initialize() {
  SceneDoorByAnimator::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &QuorraFloor3CinemaDoor::OnInitialized);
}

void QuorraFloor3CinemaDoor::OnInitialized() {
  // Until now both sound IDs are -1, so a door that moves earlier must leave the sounds alone.
  isInit = true;
  openedSoundID = PlaceSounds::Play("ThirdFloor_Movie_Action", Owner());
  closedSoundID = PlaceSounds::Play("ThirdFloor_Movie_Muffled", Owner());
  // Begins with the muffled sound, as for a shut door.
  if (auto* player = PlaceSounds::Player()) player->Mute(openedSoundID);
}

void QuorraFloor3CinemaDoor::ToggleBackgroundNoise(bool isDoorOpen) {
  auto* player = PlaceSounds::Player();
  if (!player) return;
  player->Mute(isDoorOpen ? closedSoundID : openedSoundID);
  player->UnMute(isDoorOpen ? openedSoundID : closedSoundID);
}

void QuorraFloor3CinemaDoor::PlayDoorAnimation(bool open) {
  // A request during a movement is dropped, not kept for later.
  if (leftTweener.IsPlaying()) return;
  TryToKillTweener(leftTweener);
  TryToKillTweener(rightTweener);
  // Shut, the leaves are at -2.45 and 2.45. Open, they are at -7.4 and 7.2 by default, so the left
  // one goes 4.95 and the right one 4.75 in the same time.
  leftTweener = tween::MoveLocalX(leftDoor, open ? lefttargetLocalX : -originalLocalX, duration).SetEase(Ease::InOutQuad);
  rightTweener = tween::MoveLocalX(rightDoor, open ? righttargetLocalX : originalLocalX, duration).SetEase(Ease::InOutQuad);
  canInteract = false;
  // Both leaves take equally long, so the end of the left one stands for both. The Ref covers a
  // door that is gone by then.
  leftTweener.OnComplete([door = Ref(this)] { if (door) door->canInteract = true; });
  if (isInit) ToggleBackgroundNoise(open);
}

void QuorraFloor3CinemaDoor::OnDestroy() {
  TryToKillTweener(leftTweener);
  TryToKillTweener(rightTweener);
  SceneDoorByAnimator::OnDestroy();
}

// The sign

void QuorraFloor3CinemaSign::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("leftSign", leftSign)("rightSign", rightSign)("isRotating", isRotating)("Toggle", &QuorraFloor3CinemaSign::Toggle);
}

void QuorraFloor3CinemaSign::Initialize() {
  ObjectInitializer::Initialize();
  TurnForEver(leftSign, 360, LeftTurnTime);
  TurnForEver(rightSign, -360, RightTurnTime);
}

void QuorraFloor3CinemaSign::Toggle() {
  isRotating = !isRotating;
  for (SceneObject* sign : {leftSign.Get(), rightSign.Get()})
    if (sign) isRotating ? tween::Play(sign) : tween::Pause(sign);
}

void QuorraFloor3CinemaSign::OnDestroy() {
  // Endless tweens don't finish by themselves, so they have to be killed with the sign.
  for (SceneObject* sign : {leftSign.Get(), rightSign.Get()}) if (sign) tween::Kill(sign);
}

}  // namespace QX::Vesk::Quorra
