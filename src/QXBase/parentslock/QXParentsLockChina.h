#pragma once
#include "QXBase/parentslock/QXParentsLockBase.h"
#include "QXBase/parentslock/QXParentsLockFormulasReader.h"
#include "engine/ui/Controls.h"

namespace QX::Base {

/// A digit key on a parents' lock.
class QXParentsLockChinaHardKeyPad : public Component {
  DESCRIBED(QXParentsLockChinaHardKeyPad, Component, "QX.Base.ParentsLock.QXParentsLockChinaHardKeyPad")
 public:
  int Number = 0;
  Ref<Graphic> TargetGraphic;
  void Press();
};

/// A parents' lock that asks for a product or a quotient. The answer is typed digit by digit, so that it can't be found by chance.
class QXParentsLockChinaHard : public QXParentsLockBase {
  DESCRIBED(QXParentsLockChinaHard, QXParentsLockBase, "QX.Base.ParentsLock.QXParentsLockChinaHard")
 public:
  static constexpr int FAILED_ATTEMPTS_ALLOWED = 3;
  Ref<Label> formulaText;
  std::vector<Ref<Label>> digitTexts;  ///< labels for the answer's digits; those that it doesn't need are hidden
  void OnKeyPadButtonPressed(QXParentsLockChinaHardKeyPad* key);
  void AddNumber(int digit) override;
  void DeleteNumber() override;
  const QXParentsLockFormulaBase* Formula() const { return formulaBase.get(); }
  void Start() override;

 protected:
  std::unique_ptr<QXParentsLockAnalyticsBase> HandleOnInitialize() override { return std::make_unique<QXParentsLockAnalyticsCnHard>(); }
  void HandleOnPressAndroidBackButton() override;

 private:
  void SetupFormula();
  void SetTyped(std::string digits);
  void HandleOnWrongAnswerShown();
  QXParentsLockFormulasReader formulasReader;
  QXParentsLockFormulasReader::Formula formulaBase;
  std::string answer, typed;
  int failedAttempts = 0;
};

/// A slider whose knob must be dragged. The knob doesn't jump to a finger that touches another spot.
class QXParentsLockSlider : public Slider {
  NAMED(QXParentsLockSlider, Slider, "QX.Base.ParentsLock.QXParentsLockSlider")
 public:
  void OnPointerDown(const PointerData& p) override;
  void OnDrag(const PointerData& p) override;
  void OnPointerUp(const PointerData& p) override;
  void LetGo() { finger.reset(); }

 private:
  std::optional<int> finger;
  Vec2 hold;  // from the middle of the knob to the finger, in pixels
};

class QXParentsLockSliderListener : public Component, public IPointerDown, public IPointerUp {
  DESCRIBED(QXParentsLockSliderListener, Component, "QX.Base.ParentsLock.QXParentsLockSliderListener")
 public:
  WiredEvent<> OnPointerDownEvent, OnPointerUpEvent;
  void OnPointerDown(const PointerData&) override { OnPointerDownEvent(); }
  void OnPointerUp(const PointerData&) override { OnPointerUpEvent(); }
};

/// A parents' lock that opens when a slider is dragged to its end.
class QXParentsLockChinaEasy : public QXParentsLockBase {
  DESCRIBED(QXParentsLockChinaEasy, QXParentsLockBase, "QX.Base.ParentsLock.QXParentsLockChinaEasy")
 public:
  static constexpr float FaultTolerance = 0.96f, ShakeDuration = 0.5f, Magnitude = 70;
  Ref<QXParentsLockSlider> slider;
  float wrongBackSpeed = 6;  ///< speed of the knob when it slides back, in slider lengths per second
  void OnPointDown();
  void OnPointerUp();
  void ForceClose() override;

 protected:
  std::unique_ptr<QXParentsLockAnalyticsBase> HandleOnInitialize() override { return std::make_unique<QXParentsLockAnalyticsCnEasy>(); }
  void HandleOnShow() override;
  void SetInteractable(bool on) override;

 private:
  Routine SlideBack();
  unsigned wrongTries = 0;  // how often the slider was let go between its middle and its end
};

}  // namespace QX::Base
