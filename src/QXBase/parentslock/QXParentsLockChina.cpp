#include "QXBase/parentslock/QXParentsLockChina.h"

#include <cmath>

#include "QXBase/QXBase.h"
#include "common/tween/QXTweenTransform.h"
#include "engine/objects/Description.h"
#include "engine/time/Time.h"
#include "engine/ui/Controls.h"

namespace QX::Base {

using namespace Tween;

void QXParentsLockChinaHardKeyPad::Describe(Description& d) {
  Component::Describe(d);
  d("Number", Number)("TargetGraphic", TargetGraphic)("Press", &QXParentsLockChinaHardKeyPad::Press);
}
void QXParentsLockChinaHardKeyPad::Press() { if (auto* lock = Owner().GetAbove<QXParentsLockChinaHard>()) lock->OnKeyPadButtonPressed(this); }
void QXParentsLockSliderListener::Describe(Description& d) {
  Component::Describe(d);
  d("OnPointerDownEvent", OnPointerDownEvent)("OnPointerUpEvent", OnPointerUpEvent);
}

using Hard = QXParentsLockChinaHard;

void Hard::Describe(Description& d) {
  QXParentsLockBase::Describe(d);
  d("formulaText", formulaText);
}

void Hard::Start() {
  SetupFormula();
  failedAttempts = 0;
  if (!formulaBase) ForceClose();  // without a question nobody passes
}

void Hard::SetupFormula() {
  formulaBase = formulasReader.GetRandomFormula();
  if (formulaBase) formulaText->text = std::to_string(formulaBase->Num1) + formulaBase->Operator() + std::to_string(formulaBase->Num2) + "=";
}

void Hard::OnKeyPadButtonPressed(QXParentsLockChinaHardKeyPad* key) {
  if (!IsInteractable() || !formulaBase || !key) return;
  if (formulaBase->GetResult() != key->Number) return DoFailedAnimation([this] { HandleOnWrongAnswerShown(); });
  Close(true);
  key->TargetGraphic->color = key->TargetGraphic->color * Color{0.5f, 0.5f, 0.5f, 1};
}

void Hard::HandleOnWrongAnswerShown() {
  if (++failedAttempts >= FAILED_ATTEMPTS_ALLOWED) return Close(false);
  if (QXBase::Instance().RuntimeCoreData.baseInformationData.autoChangeMathQuestion) SetupFormula();
}

using Easy = QXParentsLockChinaEasy;

void Easy::Describe(Description& d) {
  QXParentsLockBase::Describe(d);
  d("slider", slider)("wrongBackSpeed", wrongBackSpeed)("OnPointDown", &Easy::OnPointDown)("OnPointerUp", &Easy::OnPointerUp);
}

void Easy::HandleOnShow() {
  QXParentsLockBase::HandleOnShow();
  if (!showData.AccessPoint.empty()) static_cast<QXParentsLockAnalyticsCnEasy&>(*AnalyticsHelper).TriggerAnalyticsAccessEvent(showData.AccessPoint);
}

void Easy::SetInteractable(bool on) {
  QXParentsLockBase::SetInteractable(on);
  slider->interactable = on;
}

void Easy::OnPointDown() {
  if (!IsInteractable()) return;
  QXTweenTransform::StopAll(ScaleAnimationTarget);
  ScaleAnimationTarget->SetLocalPosition({});
}

void Easy::OnPointerUp() {
  if (!IsInteractable()) return;
  const float value = std::nearbyint(slider->Value());
  if (value >= std::nearbyint(slider->max * FaultTolerance)) return Close(true);
  if (slider->max * 0.5f < value) ++wrongTime;
  StartRoutine(SlideBack());
}

Routine Easy::SlideBack() {
  SetInteractable(false);
  QXTweenTransform::QXShake(ScaleAnimationTarget, QXTweenAxis::Horizontal, ShakeDuration, Magnitude);
  while (slider->Value() > 0) {
    slider->Set(slider->Value() - slider->max * wrongBackSpeed * Time::Delta());
    co_await NextFrame();
  }
  SetInteractable(true);
}

void Easy::ForceClose() {
  AnalyticsHelper->TriggerAnalyticsFailedEvent(wrongTime);
  QXParentsLockBase::ForceClose();
}

}  // namespace QX::Base
