#pragma once
#include <map>
#include <string>
#include <vector>

#include "QXBase/events/QXBaseEventBase.h"

// Events for binding the player's account to a social app. The first value of each event is the app's key.
namespace QX::Base {

// Requests to the social app's module. The second value, if there is one, is the token of the player's account.
struct OnAccountBindingRequested : QXBaseEventBase<std::string, std::string> {};
struct OnAccountBindingStatusRequested : QXBaseEventBase<std::string, std::string> {};
struct OnAccountBindingQRCodeDataRequested : QXBaseEventBase<std::string, std::string> {};
struct OnAccountUnBindingRequested : QXBaseEventBase<std::string, std::string> {};
struct OnAccountOpenSocialAppRequested : QXBaseEventBase<std::string> {};

// Answers of the social app's module.
struct OnAccountBindingEnabled : QXBaseEventBase<std::string, std::map<std::string, std::string>> {};  ///< texts to show, by key
struct OnAccountBindingStatusUpdated : QXBaseEventBase<std::string, bool> {};
struct OnAccountBindingSDKNotInstalled : QXBaseEventBase<std::string> {};
/// Values: the app's key, the QR code's expiry time in the server's format, and the QR code's picture.
struct OnAccountBindingQRCodeDataLoaded : QXBaseEventBase<std::string, long long, std::vector<unsigned char>> {};
/// Values: the app's key, how many times to check if the account is bound, and the seconds between two checks.
struct OnAccountBindingScanQRCodeTimeLimitationDataLoaded : QXBaseEventBase<std::string, int, int> {};
struct OnAccountBindingQRCodeDataRequestFailed : QXBaseEventBase<std::string> {};
struct OnAccountBindingCanceled : QXBaseEventBase<std::string> {};
/// Values: the app's key, true if binding has succeeded, and the key of an error message if it has failed.
struct OnAccountBindingComplete : QXBaseEventBase<std::string, bool, std::string> {};
struct OnAccountUnBindingComplete : QXBaseEventBase<std::string, bool> {};

}  // namespace QX::Base
