/*
 * Implements two parents' locks, one with a typed answer and one with a slider. Digits from the
 * key pad and the keyboard meet in AddNumber, which compares the text with the answer and closes
 * the lock or starts the failure shake. On the other lock, the slider follows the finger that took
 * hold of its knob, and the release decides between opening and sliding back. Both use the base's
 * interactable flag to ignore input during animations.
 */
#include "QXBase/parentslock/QXParentsLockChina.h"

#include <cmath>

#include "QXBase/QXBase.h"
#include "common/tween/QXTweenTransform.h"
#include "engine/objects/Description.h"
#include "engine/time/Time.h"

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
  d("formulaText", formulaText)("digitTexts", digitTexts);
}

void Hard::Start() {
  SetupFormula();
  failedAttempts = 0;
  if (!formulaBase) ForceClose();  // without a question, nobody can pass
}

void Hard::SetupFormula() {
  formulaBase = formulasReader.GetRandomFormula();
  if (!formulaBase) return;
  formulaText->text = std::to_string(formulaBase->Num1) + formulaBase->Operator() + std::to_string(formulaBase->Num2) + "=";
  // Must be set before SetTyped, which shows as many digit boxes as the answer has characters: 6x7
  // gives "42" and two boxes.
  answer = std::to_string(formulaBase->GetResult());
  SetTyped("");
}

void Hard::SetTyped(std::string digits) {
  typed = std::move(digits);
  for (size_t i = 0; i < digitTexts.size(); ++i) {
    digitTexts[i]->Parent()->SetActive(i < answer.size());
    digitTexts[i]->text = i < typed.size() ? typed.substr(i, 1) : "";
  }
}

void Hard::OnKeyPadButtonPressed(QXParentsLockChinaHardKeyPad* key) {
  if (!IsInteractable() || !key) return;
  AddNumber(key->Number);
  if (typed == answer) key->TargetGraphic->color = key->TargetGraphic->color * Color{0.5f, 0.5f, 0.5f, 1};
}

// An answer is judged wrong only at full length. For "42", a first digit 5 just waits, and the
// second digit starts the shake.
void Hard::AddNumber(int digit) {
  if (!IsInteractable() || !formulaBase) return;
  SetTyped(typed + std::to_string(digit));
  if (typed == answer) Close(true);
  else if (typed.size() >= answer.size()) DoFailedAnimation([this] { HandleOnWrongAnswerShown(); });
}
void Hard::DeleteNumber() { if (IsInteractable() && !typed.empty()) SetTyped(typed.substr(0, typed.size() - 1)); }

// With digits typed, the back key deletes the last one; it leaves the lock once none are left.
void Hard::HandleOnPressAndroidBackButton() {
  if (typed.empty()) QXParentsLockBase::HandleOnPressAndroidBackButton();
  else DeleteNumber();
}

void Hard::HandleOnWrongAnswerShown() {
  // The first two wrong answers clear the digits, and the third closes the lock.
  if (++failedAttempts >= FAILED_ATTEMPTS_ALLOWED) return Close(false);
  SetTyped("");
  if (QXBase::Instance().RuntimeCoreData.baseInformationData.autoChangeMathQuestion) SetupFormula();
}

// Skips Slider's own handling of a press. The offset in hold keeps the knob from jumping: a finger
// at x = 110 on a knob centred at 100 gives 10, and a drag to 150 moves the knob to 140.
void QXParentsLockSlider::OnPointerDown(const PointerData& p) {
  Control::OnPointerDown(p);
  const Rect knob = handle->ScreenRect();
  if (!IsInteractable() || finger || !knob.Contains(p.position)) return;
  finger = p.finger;
  hold = p.position - knob.Center();
}
void QXParentsLockSlider::OnDrag(const PointerData& p) {
  // An empty finger differs from any number, so drags without a hold are dropped too.
  if (p.finger != finger) return;
  PointerData knob = p;
  knob.position -= hold;
  Slider::OnDrag(knob);
}
void QXParentsLockSlider::OnPointerUp(const PointerData& p) {
  Control::OnPointerUp(p);
  if (p.finger == finger) LetGo();
}

using Easy = QXParentsLockChinaEasy;

void Easy::Describe(Description& d) {
  QXParentsLockBase::Describe(d);
  d("slider", slider)("wrongBackSpeed", wrongBackSpeed)("OnPointDown", &Easy::OnPointDown)("OnPointerUp", &Easy::OnPointerUp);
}

void Easy::HandleOnShow() {
  QXParentsLockBase::HandleOnShow();
  // The cast relies on HandleOnInitialize having made this type of helper.
  if (!showData.AccessPoint.empty()) static_cast<QXParentsLockAnalyticsCnEasy&>(*AnalyticsHelper).TriggerAnalyticsAccessEvent(showData.AccessPoint);
}

void Easy::SetInteractable(bool on) {
  QXParentsLockBase::SetInteractable(on);
  slider->interactable = on;
  slider->LetGo();  // a finger that is still on the knob must touch it anew
}

// Sliding back takes at most about 1/6 s at the default speed, but the shake lasts 0.5 s. A new
// touch can therefore cut the shake short, and the panel must be put back in its place.
void Easy::OnPointDown() {
  if (!IsInteractable()) return;
  QXTweenTransform::StopAll(ScaleAnimationTarget);
  ScaleAnimationTarget->SetLocalPosition({});
}

void Easy::OnPointerUp() {
  if (!IsInteractable()) return;
  const float value = std::nearbyint(slider->Value());
  // With a max of 100, 95.6 rounds to 96 and opens the lock. Values from 51 to 95 count as wrong
  // tries, and 50 or less doesn't.
  if (value >= std::nearbyint(slider->max * FaultTolerance)) return Close(true);
  if (slider->max * 0.5f < value) ++wrongTries;
  StartRoutine(SlideBack());
}

Routine Easy::SlideBack() {
  SetInteractable(false);
  QXTweenTransform::QXShake(ScaleAnimationTarget, QXTweenAxis::Horizontal, ShakeDuration, Magnitude);
  // wrongBackSpeed must be positive, or the loop never ends and input stays off.
  while (slider->Value() > 0) {
    slider->Set(slider->Value() - slider->max * wrongBackSpeed * Time::Delta());
    co_await NextFrame();
  }
  SetInteractable(true);
}

void Easy::ForceClose() {
  AnalyticsHelper->TriggerAnalyticsFailedEvent(wrongTries);
  QXParentsLockBase::ForceClose();
}

}  // namespace QX::Base
