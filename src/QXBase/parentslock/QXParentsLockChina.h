#pragma once
#include "QXBase/parentslock/QXParentsLockBase.h"
#include "QXBase/parentslock/QXParentsLockFormulasReader.h"
#include "engine/ui/Pointer.h"

namespace engine { class Graphic; class Label; class Slider; }

namespace QX::Base {

/// One key with an answer on it.
class QXParentsLockChinaHardKeyPad : public Component {
  DESCRIBED(QXParentsLockChinaHardKeyPad, Component, "QX.Base.ParentsLock.QXParentsLockChinaHardKeyPad")
 public:
  int Number = 0;
  Ref<Graphic> TargetGraphic;
  void Press();
};

/// Asks for a product or a quotient.
class QXParentsLockChinaHard : public QXParentsLockBase {
  DESCRIBED(QXParentsLockChinaHard, QXParentsLockBase, "QX.Base.ParentsLock.QXParentsLockChinaHard")
 public:
  static constexpr int FAILED_ATTEMPTS_ALLOWED = 3;
  Ref<Label> formulaText;
  void OnKeyPadButtonPressed(QXParentsLockChinaHardKeyPad* key);
  const QXParentsLockFormulaBase* Formula() const { return formulaBase.get(); }
  void Start() override;

 protected:
  std::unique_ptr<QXParentsLockAnalyticsBase> HandleOnInitialize() override { return std::make_unique<QXParentsLockAnalyticsCnHard>(); }

 private:
  void SetupFormula();
  void HandleOnWrongAnswerShown();
  QXParentsLockFormulasReader formulasReader;
  QXParentsLockFormulasReader::Formula formulaBase;
  int failedAttempts = 0;
};

/// Tells when a finger comes down on the slider and when it leaves.
class QXParentsLockSliderListener : public Component, public IPointerDown, public IPointerUp {
  DESCRIBED(QXParentsLockSliderListener, Component, "QX.Base.ParentsLock.QXParentsLockSliderListener")
 public:
  WiredEvent<> OnPointerDownEvent, OnPointerUpEvent;
  void OnPointerDown(const PointerData&) override { OnPointerDownEvent(); }
  void OnPointerUp(const PointerData&) override { OnPointerUpEvent(); }
};

/// Has a slider drawn to its end.
class QXParentsLockChinaEasy : public QXParentsLockBase {
  DESCRIBED(QXParentsLockChinaEasy, QXParentsLockBase, "QX.Base.ParentsLock.QXParentsLockChinaEasy")
 public:
  static constexpr float FaultTolerance = 0.96f, ShakeDuration = 0.5f, Magnitude = 70;
  Ref<Slider> slider;
  float wrongBackSpeed = 6;  ///< whole ways a second
  void OnPointDown();
  void OnPointerUp();
  void ForceClose() override;

 protected:
  std::unique_ptr<QXParentsLockAnalyticsBase> HandleOnInitialize() override { return std::make_unique<QXParentsLockAnalyticsCnEasy>(); }
  void HandleOnShow() override;
  void SetInteractable(bool on) override;

 private:
  Routine SlideBack();
  unsigned wrongTime = 0;  // let go beyond the middle, but not at the end
};

}  // namespace QX::Base
