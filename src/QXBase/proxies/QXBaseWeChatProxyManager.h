/*
 * Declares the sharing module's interface and a manager that passes calls to it. Results of
 * sharing don't come back as return values: the module raises an event on success, and the manager
 * repeats it for its own listeners. The manager's methods can be called at any time, but they have
 * no effect until Initialize has found a module.
 */
#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Interface of the module that talks to a messaging app.
struct IQXBaseWeChatProxy {
  virtual ~IQXBaseWeChatProxy() = default;
  // Only success is reported. There is no event for a share that failed or was cancelled, so
  // callers shouldn't wait for one of these.
  Event<> OnShareToFriendSucceed, OnShareToMomentsSucceed;
  virtual void Initialize() = 0;
  virtual bool IsWeChatAppInstalled() = 0;
  virtual void OpenWeChatApp() = 0;
  virtual void ShareImageToFriend(const std::string& data) = 0;
  virtual void ShareImageToMoments(const std::string& data) = 0;
  virtual void ShareImageUrlToFriend(const std::string& imageUrl) = 0;
  virtual void ShareImageUrlToMoments(const std::string& imageUrl) = 0;
  // All four parameters have the same type, so the compiler won't notice if an implementation or a
  // caller swaps them. The manager passes them on in this order.
  virtual void ShareUrlToFriend(const std::string& title, const std::string& description, const std::string& webPageUrl, const std::string& thumbImageUrl) = 0;
  virtual void ShareUrlToMoments(const std::string& title, const std::string& description, const std::string& webPageUrl, const std::string& thumbImageUrl) = 0;
  virtual bool OpenWeChatMiniProgram(const std::string& miniProgramId, const std::string& miniProgramPath) = 0;
  virtual bool IsWeChatPopupInteractionTurnedOff() = 0;
};

/// Gives access to the module for the messaging app. Without such a module, calls do nothing and return false.
class QXBaseWeChatProxyManager {
 public:
  static QXBaseWeChatProxyManager& Instance();
  Event<> OnShareToFriendSucceed, OnShareToMomentsSucceed;
  void Initialize();
  // False can mean that the app is missing or that there is no module; callers can't tell which.
  bool IsWeChatAppInstalled() const { return weChatProxy && weChatProxy->IsWeChatAppInstalled(); }
  bool IsWeChatPopupInteractionTurnedOff() const { return weChatProxy && weChatProxy->IsWeChatPopupInteractionTurnedOff(); }
  void OpenWeChatApp() { if (weChatProxy) weChatProxy->OpenWeChatApp(); }
  void ShareImageToFriend(const std::string& data) { if (weChatProxy) weChatProxy->ShareImageToFriend(data); }
  void ShareImageToMoments(const std::string& data) { if (weChatProxy) weChatProxy->ShareImageToMoments(data); }
  void ShareImageUrlToFriend(const std::string& imageUrl) { if (weChatProxy) weChatProxy->ShareImageUrlToFriend(imageUrl); }
  void ShareImageUrlToMoments(const std::string& imageUrl) { if (weChatProxy) weChatProxy->ShareImageUrlToMoments(imageUrl); }
  void ShareUrlToFriend(const std::string& title, const std::string& description, const std::string& webPageUrl, const std::string& thumbImageUrl) {
    if (weChatProxy) weChatProxy->ShareUrlToFriend(title, description, webPageUrl, thumbImageUrl);
  }
  void ShareUrlToMoments(const std::string& title, const std::string& description, const std::string& webPageUrl, const std::string& thumbImageUrl) {
    if (weChatProxy) weChatProxy->ShareUrlToMoments(title, description, webPageUrl, thumbImageUrl);
  }
  // The module's bool result is dropped here, so callers don't learn whether the mini program was
  // opened.
  void OpenWeChatMiniProgram(const std::string& id, const std::string& path) { if (weChatProxy) weChatProxy->OpenWeChatMiniProgram(id, path); }

 private:
  bool isInitialized = false;
  // Declared after the events to which its handlers point, so it is destroyed first.
  std::unique_ptr<IQXBaseWeChatProxy> weChatProxy;
};

}  // namespace QX::Base
