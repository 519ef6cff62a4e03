#pragma once
#include <string>

#include "QXBase/events/QXBaseEventBase.h"

namespace QX::Base {

// Around the fetch of the backend's configuration.
struct OnDataFetchStartedEvent : QXBaseEventBase<> {};
struct OnDataFetchNotAllowedEvent : QXBaseEventBase<> {};   ///< instead of a fetch, when nothing may leave the device
struct OnDataFetchFailureEvent : QXBaseEventBase<int> {};   ///< the backend's code, or -1
struct OnDataReFetchRequestedEvent : QXBaseEventBase<> {};  ///< anybody may ask, once all modules are initialised
struct OnDataFetchedEvent : QXBaseEventBase<> {};           ///< a good answer came; its sections follow
struct OnAllDataReceivedEvent : QXBaseEventBase<> {};       ///< after the last section

// The sections of the configuration, each as JSON text, in this order.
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
