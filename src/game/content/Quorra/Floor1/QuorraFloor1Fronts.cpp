/*
 * Makes a revolving door and a toy shop's window react to taps. The door keeps no state of its
 * own: whether its animator is playing decides what a tap does. In the window, a tap swaps the
 * idle pig for a random animation, OnTapOver() swaps it back, and random pauses separate the runs
 * of the idle animation.
 */
#include "game/content/Quorra/Floor1/QuorraFloor1Fronts.h"

#include "engine/math/Random.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void QuorraFloor1RevolvingDoor::Describe(Description& d) {
  Component::Describe(d);
  d("doorAnimator", doorAnimator)("OnTouch", &QuorraFloor1RevolvingDoor::OnTouch);
}

void QuorraFloor1RevolvingDoor::OnTouch() {
  if (doorAnimator->IsPlaying()) return GoToSharedOstrel();
  doorAnimator->Restart();
  PlaceSounds::Play("General_Door_Revolve", Owner());
}

void QuorraFloor1RevolvingDoor::GoToSharedOstrel() {
  // Keeps more taps from asking for the map again while something is loading.
  if (!VeskLoader::IsLoading()) VeskLoader::LoadSharedOstrel();
}

void QuorraFloor1ToyShopWindowAnimationManager::Describe(Description& d) {
  Component::Describe(d);
  d("star", star)("pigIdle", pigIdle)("pigTap", pigTap)("soundList", soundList);
  d("OnTouch", &QuorraFloor1ToyShopWindowAnimationManager::OnTouch);
  d("OnTapOver", &QuorraFloor1ToyShopWindowAnimationManager::OnTapOver);
  d("OnIdleOver", &QuorraFloor1ToyShopWindowAnimationManager::OnIdleOver);
}

void QuorraFloor1ToyShopWindowAnimationManager::OnTouch() {
  if (star->IsPlaying() || pigTap.empty()) return;
  // Drops the planned restart, which would otherwise call Play() on the idle pig while it is
  // hidden.
  InvokeHelper::CancelInvoke(currentInvoke);
  // Kept in a member, as OnTapOver() needs it to hide the same animation.
  index = Random::Range(0, static_cast<int>(pigTap.size()));
  pigTap[index]->Owner().SetActive(true);
  pigTap[index]->Restart();
  // `soundList` may be shorter than `pigTap`. Animations without an entry play silently.
  if (index < static_cast<int>(soundList.size())) PlaceSounds::Play(soundList[index], Owner());
  star->Restart();
  pigIdle->Owner().SetActive(false);
}

void QuorraFloor1ToyShopWindowAnimationManager::OnTapOver() {
  OnIdleOver();
  pigIdle->Owner().SetActive(true);
  pigTap[index]->Owner().SetActive(false);
}

void QuorraFloor1ToyShopWindowAnimationManager::OnIdleOver() {
  currentInvoke = InvokeHelper::Invoke(this, &QuorraFloor1ToyShopWindowAnimationManager::RestartIdle, Random::Range(0.0f, 1.0f));
}

void QuorraFloor1ToyShopWindowAnimationManager::RestartIdle() { pigIdle->Play(); }

void QuorraFloor1ToyShopWindowAnimationManager::OnDestroy() { InvokeHelper::CancelInvoke(currentInvoke); }

}  // namespace QX::Vesk::Quorra
