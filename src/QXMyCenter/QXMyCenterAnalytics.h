/*
 * Reports the way into the parents' area: the tap and the passed gate go through Send to three
 * analytics receivers, while a failed gate goes to SensorsData alone.
 */
#pragma once
#include "QXAnalytics/QXAnalytics.h"

namespace QX::MyCenter {

/// Sends the analytics events of the parents' area.
struct QXMyCenterAnalytics {
  static void Send(const std::string& eventName) {
    auto& analytics = QXAnalytics::Instance();
    analytics.Flurry.LogEvent(eventName);
    analytics.EngineAnalytics.LogEvent(eventName);
    analytics.SensorsData.LogEvent(eventName);
  }
  static void SendEntryTap() { Send("MyCenter_Entry_Tap"); }
  static void SendEnter() { Send("MyCenter_Enter"); }
  static void SendEnterFail() { QXAnalytics::Instance().SensorsData.LogEvent("MyCenter_Enter_Fail"); }
};

}  // namespace QX::MyCenter
