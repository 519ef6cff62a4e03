#pragma once
#include "devtools/examples/FrameworkExample.h"

namespace engine { class Button; }

namespace QX::Analytics::Example {

/// Example with buttons that send simple and timed events to the analytics services.
class QXAnalyticsExample : public FrameworkExample {
  DESCRIBED(QXAnalyticsExample, FrameworkExample, "QX.Analytics.Example.QXAnalyticsExample")
 public:
  static constexpr const char *WithoutParameters = "TestEventWithoutParameters", *WithParameters = "TestEventWithParameters", *Timed = "TestTimeEvent";
  Ref<Button> logEventWithoutParametersButton, logEventWithParametersButton, startTimeEventButton, stopTimeEventButton;
  void Start() override;

 private:
  void OnModulesLaunched() override { SetButtonsInteractable(true); }
  void SetButtonsInteractable(bool on);
  void LogEventWithoutParameters();
  void LogEventWithParameters();
  void StartTimeEvent();
  void StopTimeEvent();
  bool isTimedEventRunning = false;
  double timerStartTime = 0;  // seconds since the program's start
};

}  // namespace QX::Analytics::Example
