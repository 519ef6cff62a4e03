#pragma once
#include <map>
#include <string>
#include <vector>

#include "QXBase/events/QXBaseEventBase.h"

// Binding an account to a social app. The first value is always the app's key.
namespace QX::Base {

// Asked of the app's module, with the account's token.
struct OnAccountBindingRequested : QXBaseEventBase<std::string, std::string> {};
struct OnAccountBindingStatusRequested : QXBaseEventBase<std::string, std::string> {};
struct OnAccountBindingQRCodeDataRequested : QXBaseEventBase<std::string, std::string> {};
struct OnAccountUnBindingRequested : QXBaseEventBase<std::string, std::string> {};
struct OnAccountOpenSocialAppRequested : QXBaseEventBase<std::string> {};

// Its answers.
struct OnAccountBindingEnabled : QXBaseEventBase<std::string, std::map<std::string, std::string>> {};  ///< texts to show
struct OnAccountBindingStatusUpdated : QXBaseEventBase<std::string, bool> {};
struct OnAccountBindingSDKNotInstalled : QXBaseEventBase<std::string> {};
/// When the code expires, and its picture.
struct OnAccountBindingQRCodeDataLoaded : QXBaseEventBase<std::string, long long, std::vector<unsigned char>> {};
/// How often to ask for the state while the code is shown, and how many seconds apart.
struct OnAccountBindingScanQRCodeTimeLimitationDataLoaded : QXBaseEventBase<std::string, int, int> {};
struct OnAccountBindingQRCodeDataRequestFailed : QXBaseEventBase<std::string> {};
struct OnAccountBindingCanceled : QXBaseEventBase<std::string> {};
struct OnAccountBindingComplete : QXBaseEventBase<std::string, bool, std::string> {};  ///< success, message
struct OnAccountUnBindingComplete : QXBaseEventBase<std::string, bool> {};

}  // namespace QX::Base
