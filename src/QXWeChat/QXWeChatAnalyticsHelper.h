/*
 * Turns what users do with the popup and the subscription into named analytics events. Every event
 * passes through Send, which logs it to Flurry. The popup's shown, tap and cancel events take the
 * way through SendToBoth, which logs them to SensorsData too.
 */
#pragma once
#include <string>
#include <vector>

#include "QXAnalytics/QXAnalytics.h"

namespace QX::WeChat {

/// Sends the module's analytics events to one service, and some of them to a second one.
struct QXWeChatAnalyticsHelper {
  static void SendPopupShownEvent() { SendToBoth("WX_PopupShown"); }
  static void SendPopupTapEvent() { SendToBoth("WX_PopupTap"); }
  static void SendPopupCancelEvent() { SendToBoth("WX_PopupCancel"); }
  static void SendParentsLockSuccessEvent() { Send("WX_ParentsLockSuccess"); }
  // Parameters are texts, so the count is converted first.
  static void SendUserFollowedEvent(int count) { Send("WX_UserFollowed", {{"PopupShownCount", std::to_string(count)}}); }
  static void SendActiveRewardTypesEvent(const std::vector<std::string>& rewardParameters) {
    std::string all;
    // The separator is added only once there is text before it: "a" and "b" become "a, b". An
    // empty list sends an empty text.
    for (auto& reward : rewardParameters) all += (all.empty() ? "" : ", ") + reward;
    Send("WX_ActiveRewardTypes", {{"ActiveRewardTypes", all}});
  }
  static void SendUserAuthorizeSubscriptionEvent() { Send("WX_UserAuthorizeSubscription"); }
  static void SendUserDenySubscriptionEvent() { Send("WX_UserDenySubscription"); }
  static void SendUserUnFollowedEvent() { Send("WX_UserUnFollowed"); }

 private:
  static void Send(const std::string& name, const TextParameters& parameters = {}) { QXAnalytics::Instance().Flurry.LogEvent(name, parameters); }
  static void SendToBoth(const std::string& name) {
    Send(name);
    QXAnalytics::Instance().SensorsData.LogEvent(name);
  }
};

}  // namespace QX::WeChat
