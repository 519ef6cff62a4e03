#pragma once
#include <string>

#include "QXBase/events/QXBaseEventBase.h"

namespace QX::Base {

// Events while the game fetches its configuration from the backend.
struct OnDataFetchStartedEvent : QXBaseEventBase<> {};
struct OnDataFetchNotAllowedEvent : QXBaseEventBase<> {};   ///< no fetch: the build has no backend or mustn't send anything
struct OnDataFetchFailureEvent : QXBaseEventBase<int> {};   ///< the backend's error code, or -1 if no valid answer came
struct OnDataReFetchRequestedEvent : QXBaseEventBase<> {};  ///< requests a new fetch; ignored until all modules are initialised
struct OnDataFetchedEvent : QXBaseEventBase<> {};           ///< a valid answer has arrived; its sections follow
struct OnAllDataReceivedEvent : QXBaseEventBase<> {};

// Each event carries one section of the configuration as JSON text. They are published in this order; missing sections are left
// out.
struct OnUpdaterReceiveDataEvent : QXBaseEventBase<std::string> {};
struct OnMyCenterDataReceivedEvent : QXBaseEventBase<std::string> {};
struct OnCPReceiveDataEvent : QXBaseEventBase<std::string> {};
struct OnCP3ReceiveDataEvent : QXBaseEventBase<std::string> {};
struct OnAccountReceiveDataEvent : QXBaseEventBase<std::string> {};
struct OnWeChatReceiveDataEvent : QXBaseEventBase<std::string> {};
struct OnReferralReceiveDataEvent : QXBaseEventBase<std::string> {};
struct OnOlaReceiveDataEvent : QXBaseEventBase<std::string> {};
struct OnYouzanReceiveDataEvent : QXBaseEventBase<std::string> {};
struct OnParentsLockDataEvent : QXBaseEventBase<std::string> {};
struct OnCustomGameReceiveDataEvent : QXBaseEventBase<std::string> {};

}  // namespace QX::Base
