/*
 * Runs the hint as a loop of delayed calls: ToggleActive(true) waits a second, ShowNotice shows
 * arrow and coin and books HideNotice, and HideNotice(true) books the next ShowNotice. `curInvoke`
 * holds the one call that is pending, so whoever breaks into the loop must cancel it first. A
 * touch on the machine does this and shows the hint at once, but only while `isWaiting` is set.
 */
#include "game/content/Quorra/Arcade/CoinNotice.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/math/Random.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/props/TapAnswer.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float FirstWait = 1, SlideTime = 0.75f, SlideLength = 0.5f;

}  // namespace

void CoinNotice::Describe(Description& d) {
  ObjectInitializer::Describe(d);
  d("arrow", arrow)("coin", coin);
}

void CoinNotice::Initialize() {
  ObjectInitializer::Initialize();
  // Read before any tween moves the arrow, because ShowNotice starts each hint from this place.
  arrowPosition = arrow->Owner().LocalPosition();
  HideNotice(false);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &CoinNotice::ListenToMachine);
}

/// Makes the hint appear when a child touches any part of the machine.
void CoinNotice::ListenToMachine() {
  auto* machine = Owner().GetAbove<SaveableObjectStatic>();
  if (!machine) return;
  for (auto* receiver : machine->Component::Owner().GetAllBelow<QXRaycastReceiver>(Inactive::Include))
    receiver->OnTouch.AddOnce(this, &CoinNotice::OnMachineTouched);
  for (auto* answer : machine->Component::Owner().GetAllBelow<TapAnswer>(Inactive::Include)) answer->OnAnswer.AddOnce(this, &CoinNotice::AskForCoin);
}

void CoinNotice::OnMachineTouched(QXRaycastHit /*hit*/) { AskForCoin(); }

void CoinNotice::AskForCoin() {
  if (!isWaiting) return;
  // The pending call may be the one that hides a visible hint. Left alone, it would cut the new
  // hint short and start a second loop.
  InvokeHelper::CancelInvoke(curInvoke);
  ShowNotice();
}

void CoinNotice::Wait(float seconds) { curInvoke = InvokeHelper::Invoke(this, &CoinNotice::ShowNotice, seconds); }

void CoinNotice::ToggleActive(bool isActive) {
  InvokeHelper::CancelInvoke(curInvoke);
  isWaiting = isActive;
  if (isActive) Wait(FirstWait);
  else HideNotice(false);
}

void CoinNotice::ShowNotice() {
  auto* object = &arrow->Owner();
  object->SetLocalPosition(arrowPosition);
  SetArrowColor(White);
  object->SetActive(true);
  arrowSequence.Kill();
  Color faded = White;
  faded.a = 0;
  // Slide and fade run side by side for 0.75 seconds and repeat without end. As the hint lasts one
  // second, the arrow makes one full pass and a third of the next before HideNotice kills the
  // sequence.
  arrowSequence = Sequence::Create()
      .Append(tween::MoveLocalX(object, arrowPosition.x + SlideLength, SlideTime).SetEase(Ease::Linear))
      .Join(tween::Value([this] { return GetArrowColor(); }, [this](Color c) { SetArrowColor(c); }, faded, SlideTime)
                .SetTarget(object).SetEase(Ease::Linear).OnStart([this] { SetArrowColor(White); }));
  arrowSequence.SetLoops(-1);
  coin->Owner().SetActive(true);
  curInvoke = InvokeHelper::Invoke(this, &CoinNotice::HideNotice, true, displayTime);
}

void CoinNotice::HideNotice(bool rewind) {
  arrowSequence.Kill();
  arrowSequence = {};
  arrow->Owner().SetActive(false);
  coin->Owner().SetActive(false);
  // Without `rewind` nothing is booked, and the loop ends here.
  if (rewind) Wait(Random::Range(minInterval, maxInterval));
}

}  // namespace QX::Vesk::Quorra
