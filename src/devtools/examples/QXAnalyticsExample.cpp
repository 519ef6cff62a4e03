/*
 * Sends test events to several analytics services when buttons are pressed. The buttons stay
 * disabled from Start until OnModulesLaunched, so that no press reaches the services before the
 * modules are ready. A plain event is complete after one press, while the timed event spans two,
 * with a flag and a start time kept in between.
 */
#include "devtools/examples/QXAnalyticsExample.h"

#include <cstdio>

#include "QXAnalytics/QXAnalytics.h"
#include "engine/time/Time.h"
#include "engine/ui/Controls.h"

namespace QX::Analytics::Example {
namespace {

const AnalyticsValue::List Numbers{1, 2, 3}, Words{"Sensors", "Data", "Array", "Test"};

// Drops the fraction and counts hours modulo 24, so a full day shows as zero again. For 3725.9 the
// whole seconds are 3725, which give 1 hour, 62 % 60 = 2 minutes and 5 seconds: "01:02:05".
std::string AsClock(double seconds) {
  const int all = int(seconds);
  char text[32];
  std::snprintf(text, sizeof text, "%02d:%02d:%02d", all / 3600 % 24, all / 60 % 60, all % 60);
  return text;
}

}  // namespace

using Self = QXAnalyticsExample;

void Self::Describe(Description& d) {
  FrameworkExample::Describe(d);
  d("logEventWithoutParametersButton", logEventWithoutParametersButton)("logEventWithParametersButton", logEventWithParametersButton);
  d("startTimeEventButton", startTimeEventButton)("stopTimeEventButton", stopTimeEventButton);
}

// The base Start comes last because it launches the framework. If the launch finished within that
// call, disabling the buttons afterwards would undo the work of OnModulesLaunched.
void Self::Start() {
  SetButtonsInteractable(false);
  logEventWithoutParametersButton->onClick.AddOnce(this, &Self::LogEventWithoutParameters);
  logEventWithParametersButton->onClick.AddOnce(this, &Self::LogEventWithParameters);
  startTimeEventButton->onClick.AddOnce(this, &Self::StartTimeEvent);
  stopTimeEventButton->onClick.AddOnce(this, &Self::StopTimeEvent);
  FrameworkExample::Start();
}

// Uses all four buttons without a test, so each must be set before Start.
void Self::SetButtonsInteractable(bool on) {
  for (Button* button : {logEventWithoutParametersButton.Get(), logEventWithParametersButton.Get(), startTimeEventButton.Get(), stopTimeEventButton.Get()})
    button->interactable = on;
}

void Self::LogEventWithoutParameters() {
  auto& services = QXAnalytics::Instance();
  services.SensorsData.LogEvent(WithoutParameters);
  services.Flurry.LogEvent(WithoutParameters);
  services.EngineAnalytics.LogEvent(WithoutParameters);
  services.AppsFlyer.LogEvent(WithoutParameters);
  services.Mixpanel.LogEvent(WithoutParameters);
  services.Firebase.LogEvent(WithoutParameters);
}

void Self::LogEventWithParameters() {
  auto& services = QXAnalytics::Instance();
  // This set goes to EngineAnalytics and Firebase. The other services below get sets of their own.
  const AnalyticsParameters common{{"StringTest", "Test"}, {"IntTest", 1},       {"BoolTest", true},   {"DoubleTest", 3.16},
                                   {"ListTest", Numbers},  {"FloatTest", 3.16f}, {"ArrayTest", Words}};
  // This set has a date, but none of the floating-point values of the common set.
  services.SensorsData.LogEvent(WithParameters, {{"StringTest", "Test"}, {"IntTest", 1},      {"BoolTest", true},
                                                 {"ListTest", Numbers},  {"ArrayTest", Words}, {"DateTimeTypeTest", AnalyticsDate{2019, 4, 11}}});
  services.Mixpanel.LogEvent(WithParameters, {{"StringTest", "Test"}, {"IntTest", 1},       {"BoolTest", true},
                                              {"FloatTest", 1.23f},   {"DoubleTest", 1.23}, {"ArrayTest", Words}});
  services.Flurry.LogEvent(WithParameters, {{"TestParameterName", "TestParameterValue"}});
  services.EngineAnalytics.LogEvent(WithParameters, common);
  services.Firebase.LogEvent(WithParameters, common);
}

void Self::StartTimeEvent() {
  // The exchange sets the flag and returns its old value. A second press while the event runs
  // therefore returns here and keeps the first start time.
  if (std::exchange(isTimedEventRunning, true)) return;
  timerStartTime = Time::Real();
  auto& services = QXAnalytics::Instance();
  services.Flurry.StartTimedEvent(Timed);
  services.SensorsData.StartTimedEvent(Timed);
  services.Mixpanel.StartTimedEvent(Timed);
}

void Self::StopTimeEvent() {
  // The reverse of the test in StartTimeEvent: a stop without a running event sends nothing.
  if (!std::exchange(isTimedEventRunning, false)) return;
  const std::string elapsed = AsClock(Time::Real() - timerStartTime);
  auto& services = QXAnalytics::Instance();
  // Flurry and SensorsData get the elapsed time as text, such as "00:01:15" after 75 seconds.
  // Mixpanel gets only the event's name.
  services.Flurry.StopTimedEvent(Timed, {{"TestTimeParameter", elapsed}});
  services.SensorsData.StopTimedEvent(Timed, {{"TestTimeParameter", elapsed}});
  services.Mixpanel.StopTimedEvent(Timed);
}

}  // namespace QX::Analytics::Example
