/*
 * Sends the events of a parents' lock, with each kind of lock as a subclass that supplies the
 * event names and the function that sends them. The shared methods pass the chosen name to that
 * function without parameters. The lock with a slider adds an event of its own and overrides the
 * counted failure to send a range.
 */
#pragma once
#include <functional>
#include <string>

#include "QXBase/analytics/QXBaseAnalytics.h"

namespace QX::Base {

/// Reports to an analytics service what happens at one kind of parents' lock.
class QXParentsLockAnalyticsBase {
 public:
  static constexpr const char* ParentsLockFailedParameterName = "ParentsLockE_FailedTime";
  const std::string ParentsLockShow, ParentsLockSuccess, ParentsLockFail, ParentsLockClose;
  virtual ~QXParentsLockAnalyticsBase() = default;
  // Drops the count and sends the plain failure event, unless a subclass overrides it.
  virtual void TriggerAnalyticsFailedEvent(unsigned /*wrongTimes*/) { TriggerAnalyticsFailedEvent(); }
  void TriggerAnalyticsShowEvent() const { log(ParentsLockShow, {}); }
  void TriggerAnalyticsPassEvent() const { log(ParentsLockSuccess, {}); }
  void TriggerAnalyticsCloseEvent() const { log(ParentsLockClose, {}); }
  void TriggerAnalyticsFailedEvent() const { log(ParentsLockFail, {}); }

 protected:
  using Log = void (*)(const std::string& eventName, const AnalyticsParameters& parameters);
  // The four names are all strings, so a wrong order would still compile: show, success, fail,
  // close.
  QXParentsLockAnalyticsBase(Log log, std::string show, std::string success, std::string fail, std::string close)
      : ParentsLockShow(std::move(show)), ParentsLockSuccess(std::move(success)), ParentsLockFail(std::move(fail)),
        ParentsLockClose(std::move(close)), log(log) {}
  const Log log;
};

struct QXParentsLockAnalyticsGlobal : QXParentsLockAnalyticsBase {
  QXParentsLockAnalyticsGlobal()
      : QXParentsLockAnalyticsBase(&QXBaseAnalytics::LogToEngineAnalytics, "Lock_Show", "Lock_Success", "Lock_Fail", "Lock_Close") {}
};
struct QXParentsLockAnalyticsCnHard : QXParentsLockAnalyticsBase {
  QXParentsLockAnalyticsCnHard()
      : QXParentsLockAnalyticsBase(&QXBaseAnalytics::LogToSensorsData, "ParentLockH_Open", "ParentLockH_Pass", "ParentLockH_Failed", "ParentLockH_Close") {}
};
/// For the lock with a slider. Also reports the caller's name, and roughly how often the slider was let go too early.
struct QXParentsLockAnalyticsCnEasy : QXParentsLockAnalyticsBase {
  static constexpr const char *ParentsLockAccessPoint = "ParentLockE_Access", *ParentsLockAccessPointParameterName = "ParentsLockE_OpenAccessPoint";
  QXParentsLockAnalyticsCnEasy()
      : QXParentsLockAnalyticsBase(&QXBaseAnalytics::LogToSensorsData, "ParentLockE_Open", "ParentLockE_Pass", "ParentLockE_Failed", "ParentLockE_Close") {}
  void TriggerAnalyticsAccessEvent(const std::string& accessPoint) const { log(ParentsLockAccessPoint, {{ParentsLockAccessPointParameterName, accessPoint}}); }
  // Hides the base overload without arguments: on an object of this type a count must be given,
  // while through a base reference the call without one still sends no range.
  void TriggerAnalyticsFailedEvent(unsigned wrongTimes) override { log(ParentsLockFail, {{ParentsLockFailedParameterName, FailedLabel(wrongTimes)}}); }
  // Each upper limit belongs to its own range: 3 gives "1-3", 4 gives "4-6", and 10 or more gives
  // "10+".
  static const char* FailedLabel(unsigned wrongTimes) {
    return wrongTimes == 0 ? "0" : wrongTimes <= 3 ? "1-3" : wrongTimes <= 6 ? "4-6" : wrongTimes <= 9 ? "7-9" : "10+";
  }
};

}  // namespace QX::Base
