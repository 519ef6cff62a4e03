#pragma once
#include "QXAnalytics/QXAnalytics.h"

namespace QX::MyCenter {

/// The hub's events, told to all who count in it.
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
