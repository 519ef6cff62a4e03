/*
 * Runs three small shop window scenes: a pet that wakes when tapped, a neon sign that can be
 * paused, and birds that come out in turn. The pet switches between two states, with a timer that
 * leads back to sleep. The birds run in a loop, in which a tween sequence shows one bird and its
 * end schedules the next. Neither the pet's sleep nor the birds' loop is started while
 * DefaultDataAuthor is at work.
 */
#include "game/content/Quorra/Floor2/QuorraFloor2ShopWindows.h"

#include "engine/drawing/PictureRenderer.h"
#include "engine/math/Random.h"
#include "game/core/scenes/DefaultDataAuthor.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float HappyTime = 2;

}  // namespace

// The pet

void QuorraFloor2PetTap::Describe(Description& d) {
  Component::Describe(d);
  d("faceToSwap", faceToSwap)("happySVG", happySVG)("sleepSVG", sleepSVG)("effect", effect)("soundName", soundName);
  d("ReceiveInput", &QuorraFloor2PetTap::ReceiveInput);
}

void QuorraFloor2PetTap::Initialize() { StartSleep(); }

void QuorraFloor2PetTap::StartSleep() {
  if (DefaultDataAuthor::AtWork()) return;
  currentState = petState::sleeping;
  faceToSwap->picture = sleepSVG;
  if (effect) effect->Play(0);
  // Resets the id as the sound is stopped, so a second StartSleep doesn't try to stop the same
  // sound again.
  PlaceSounds::Stop(std::exchange(soundID, -1));
}

void QuorraFloor2PetTap::ReceiveInput() {
  // Taps on a pet that is already happy are ignored, so they don't restart the sound or add
  // another timer.
  if (currentState != petState::happy) StartHappy();
}

void QuorraFloor2PetTap::StartHappy() {
  currentState = petState::happy;
  faceToSwap->picture = happySVG;
  CallLater(&QuorraFloor2PetTap::StartSleep, HappyTime);
  if (effect) effect->Stop();
  soundID = PlaceSounds::Play(soundName, Owner());
}

// The neon sign

void QuorraFloor2HairSalonNeon::Describe(Description& d) {
  Component::Describe(d);
  d("animator", animator)("Toggle", &QuorraFloor2HairSalonNeon::Toggle);
}

void QuorraFloor2HairSalonNeon::Toggle() { animator->IsPlaying() ? animator->Pause() : animator->Play(); }

}  // namespace QX::Vesk::Quorra

namespace QX::Vesk::Core {

void QuorraFloor2PetShopWindowBirds::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("birdList", birdList)("startPoints", startPoints)("endPoints", endPoints);
}

void QuorraFloor2PetShopWindowBirds::Initialize() {
  ObjectInitializer::Initialize();
  for (auto& hidden : birdList) hidden->SetActive(false);
  if (!DefaultDataAuthor::AtWork()) DisplayBird();
}

void QuorraFloor2PetShopWindowBirds::DisplayBird() {
  // Returning here also ends the loop, because only a finished flight schedules the next one.
  if (birdList.empty() || startPoints.empty()) return;
  bird = birdList[Random::Range(0, static_cast<int>(birdList.size()))];
  const int route = Random::Range(0, static_cast<int>(startPoints.size()));
  // The index is drawn from startPoints alone, so endPoints needs an entry for each start point.
  const Vec3 start = startPoints[route]->Position(), end = endPoints[route]->Position();
  bird->SetPosition(start);
  bird->SetActive(true);
  // One outing lasts 5 seconds: 0.5 waiting, 1 flying out, 2 staying, 1 flying back and 0.5 at the
  // start point. With the pause of 2 to 5 seconds after it, a new bird appears about 7 to 10
  // seconds after the last one did.
  sequence = Sequence::Create();
  sequence.AppendInterval(movingDelayTime);
  sequence.Append(tween::Move(bird, end, movingTime));
  sequence.AppendInterval(stayTime);
  sequence.Append(tween::Move(bird, start, movingTime));
  // Moves from the start point to itself, which only keeps the bird in view a little longer before
  // it is hidden.
  sequence.Append(tween::Move(bird, start, movingDelayTime));
  sequence.OnComplete([this] { DisplayOver(); });
}

void QuorraFloor2PetShopWindowBirds::DisplayOver() {
  if (bird) bird->SetActive(false);
  currentInvoke = InvokeHelper::Invoke(this, &QuorraFloor2PetShopWindowBirds::DisplayBird, Random::Range(minDelay, maxDelay));
}

void QuorraFloor2PetShopWindowBirds::OnDestroy() {
  // Either the sequence or the timer carries the loop at a given moment, and both call back into
  // this object, so both have to be stopped.
  sequence.Kill();
  InvokeHelper::CancelInvoke(currentInvoke);
  ObjectInitializer::OnDestroy();
}

}  // namespace QX::Vesk::Core
