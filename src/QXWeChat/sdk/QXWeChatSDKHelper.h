/*
 * Defines the calls the game makes to the messaging app's library, as a base type whose functions
 * do nothing or return an empty answer. A new kind of helper therefore overrides just the calls it
 * supports. The phone types add nothing to the base, while the desktop type writes a log line for
 * the calls it overrides. QXWeChatSDKManager picks one of them for the current system, passes it
 * the configuration through Initialize, and then forwards its calls to it.
 */
#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::WeChat {

/// Interface to the messaging app's library. The game comes without that library, so the app counts as not installed.
struct IQXWeChatSDKHelper {
  // The manager owns its helper through a pointer to this base, so deleting a derived helper needs
  // a virtual destructor.
  virtual ~IQXWeChatSDKHelper() = default;
  virtual void Initialize(const std::string& /*configData*/) {}
  virtual void OneTimeSubscriptionMessage() {}
  virtual void AuthLogin() {}
  virtual void CheckActionBackFromWeChatApp() {}
  virtual void ShareImageToFriend(const std::string& /*data*/) {}
  virtual void ShareImageToMoments(const std::string& /*data*/) {}
  virtual void ShareImageUrlToFriend(const std::string& /*imageUrl*/) {}
  virtual void ShareImageUrlToMoments(const std::string& /*imageUrl*/) {}
  virtual void ShareUrlToFriend(const std::string& /*title*/, const std::string& /*description*/, const std::string& /*page*/, const std::string& /*thumb*/) {}
  virtual void ShareUrlToMoments(const std::string& /*title*/, const std::string& /*description*/, const std::string& /*page*/, const std::string& /*thumb*/) {}
  virtual void OpenWeChatMiniProgram(const std::string& /*id*/, const std::string& /*path*/) {}
  // This answer steers the manager's Try functions: on false they raise OnSDKWeChatAppNotInstalled
  // and don't call the helper. The desktop type inherits it, so TryAuthLogin there raises that
  // event and never reaches the log line in AuthLogin. The manager's image sharing calls don't ask
  // first.
  virtual bool IsWeChatAppInstalled() { return false; }
  virtual void OpenWeChatApp() {}
  virtual std::string GetWeChatLaunchAppData() { return ""; }
  virtual bool HasNewWeChatLaunchAppData() { return false; }
};
struct QXWeChatSDKHelperAndroid : IQXWeChatSDKHelper {};
struct QXWeChatSDKHelperIOS : IQXWeChatSDKHelper {};

/// For desktops. Only logs the calls.
struct QXWeChatSDKHelperEditor : IQXWeChatSDKHelper {
  void Initialize(const std::string& configData) override { Log("Initialize with configData: " + configData); }
  void OneTimeSubscriptionMessage() override { Log("One time subscription message!"); }
  void AuthLogin() override { Log("Auth login WeChat!"); }
  void CheckActionBackFromWeChatApp() override { Log("Check action back from WeChat App!"); }
  void ShareImageToFriend(const std::string& data) override { Log("Share image to friend base64 data: " + data); }
  void ShareImageToMoments(const std::string& data) override { Log("Share image to moments base64 data: " + data); }
  void ShareImageUrlToFriend(const std::string& imageUrl) override { Log("Share image url to friend: " + imageUrl); }
  void ShareImageUrlToMoments(const std::string& imageUrl) override { Log("Share image url to moments: " + imageUrl); }
  void ShareUrlToFriend(const std::string& t, const std::string& d, const std::string& page, const std::string& thumb) override { LogUrl("friend", t, d, page, thumb); }
  void ShareUrlToMoments(const std::string& t, const std::string& d, const std::string& page, const std::string& thumb) override { LogUrl("moments", t, d, page, thumb); }
  void OpenWeChatMiniProgram(const std::string& id, const std::string& path) override { Log("Open WeChat mini program: Id: " + id + " Path: " + path); }
  void OpenWeChatApp() override { Log("Open WeChat app!"); }
  // The comma operator logs first and then returns the empty string, so callers get the same
  // answer as from the base.
  std::string GetWeChatLaunchAppData() override { return Log("Try Get WeChat Open Launch App Data!"), ""; }

 private:
  // Defined in QXWeChatSDKManager.cpp, so that this header doesn't need the logger.
  static void Log(const std::string& line);
  static void LogUrl(const char* to, const std::string& title, const std::string& description, const std::string& page, const std::string& thumb) {
    Log(std::string("Share url to ") + to + " title: " + title + " description: " + description + " webPageUrl: " + page + " thumbImageUrl: " + thumb);
  }
};

}  // namespace QX::WeChat
