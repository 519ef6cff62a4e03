#include "game/content/Quorra/Arcade/CoinNotice.h"

#include "engine/math/Random.h"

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
  arrowPosition = arrow->Owner().LocalPosition();
  HideNotice(false);
}

void CoinNotice::Wait(float seconds) { curInvoke = InvokeHelper::Invoke(this, &CoinNotice::ShowNotice, seconds); }

void CoinNotice::ToggleActive(bool isActive) {
  InvokeHelper::CancelInvoke(curInvoke);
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
  if (rewind) Wait(Random::Range(minInterval, maxInterval));
}

}  // namespace QX::Vesk::Quorra
