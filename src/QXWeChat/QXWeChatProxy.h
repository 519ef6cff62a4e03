/*
 * Links other modules and the messaging app in both directions. Requests come in through the
 * overridden functions and go on to QXWeChat. News of a successful share comes back when QXWeChat
 * finds the proxy through Instance and calls one of the two Send functions.
 */
#pragma once
#include "QXBase/proxies/QXBaseWeChatProxyManager.h"

namespace QX::WeChat {

/// Gives other modules access to the messaging app through an interface.
class QXBaseWeChatProxy : public Base::IQXBaseWeChatProxy {
 public:
  static QXBaseWeChatProxy* Instance() { return instance; }  ///< null until a proxy is initialised
  // Only the registered proxy clears the pointer, so destroying another one doesn't unregister it.
  ~QXBaseWeChatProxy() override { if (instance == this) instance = nullptr; }
  // The first proxy wins. A later one can take its place only if it is initialised after the first
  // is destroyed.
  void Initialize() override { if (!instance) instance = this; }
  bool IsWeChatAppInstalled() override;
  void OpenWeChatApp() override;
  void ShareImageToFriend(const std::string& data) override;
  void ShareImageToMoments(const std::string& data) override;
  void ShareImageUrlToFriend(const std::string& imageUrl) override;
  void ShareImageUrlToMoments(const std::string& imageUrl) override;
  void ShareUrlToFriend(const std::string& title, const std::string& description, const std::string& webPageUrl, const std::string& thumbImageUrl) override;
  void ShareUrlToMoments(const std::string& title, const std::string& description, const std::string& webPageUrl, const std::string& thumbImageUrl) override;
  bool OpenWeChatMiniProgram(const std::string& miniProgramId, const std::string& miniProgramPath) override;
  bool IsWeChatPopupInteractionTurnedOff() override;
  void SendShareToFriendSucceedEvent() { OnShareToFriendSucceed(); }
  void SendShareToMomentsSucceedEvent() { OnShareToMomentsSucceed(); }

 private:
  static inline QXBaseWeChatProxy* instance = nullptr;
};

}  // namespace QX::WeChat
