/*
 * Declares what an account module must offer and the manager through which the rest of the program
 * reaches it. A module raises the events it inherits from the interface, and the manager repeats
 * them through its own. The inline methods check for a module first and fall back to false, 0, an
 * empty string or no action, so callers need no check of their own.
 */
#pragma once
#include <functional>
#include <memory>
#include <string>

#include "QXBase/data/GameInformationData.h"
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Interface of a module for user accounts. The game comes without such a module.
struct IQXBaseAccountProxy {
  using LoginDone = std::function<void(bool success, int code)>;
  // Must be virtual, because the manager deletes the module through a pointer to this interface.
  virtual ~IQXBaseAccountProxy() = default;
  Event<> OnAccountModuleOnline, OnAccountLandingPageShown;
  Event<bool> OnUserLoginStateChanged, OnUserDataRefreshRequestComplete;
  virtual bool HasInitialUserData() const = 0;
  // Called once by the manager, before it listens to the module's events.
  virtual void Initialize() = 0;
  virtual std::string GetUserAccountType() = 0;  ///< "PhoneNumber", "Email", or empty while nobody is signed in
  virtual bool IsCurrentAccountTypePhoneNumber() = 0;
  virtual bool IsCurrentAccountTypeEmail() = 0;
  virtual int GetUserAccountTypeInt() = 0;
  virtual bool IsUserLoggedIn() = 0;
  virtual bool IsAccountEnabled() = 0;
  virtual bool IsAccountModuleOnline() = 0;
  virtual std::string GetAccountUserID() = 0;
  virtual void RefreshAccountData() = 0;
  virtual void OpenAccountModule(const std::string& accessPoint, bool showParentsLock, bool forceSkipProfile, bool forceSkipWelcomePageChina,
                                 bool forceSkipWelcomePageGlobal) = 0;
  virtual void PlayLoginGuidance(bool isLocalized, int specificLanguage) = 0;
  virtual void LogOutUser() = 0;
  virtual std::string GetAccountToken() = 0;     ///< must never be logged
  // TryGetUserData calls this only while a user is signed in.
  virtual std::string GetUserData() = 0;
  // The manager sets the flag to false before this call, so a module may leave it untouched.
  virtual bool IsUserBoundToWeChat(bool& isFollowingOfficialAccount) = 0;
  // The manager calls this only for a user who is signed in and not yet bound.
  virtual void TryOpenWeChatBinding() = 0;
  virtual void TryToFetchQrCodeWebUrl(const std::string& channel, std::function<void(std::string url)> callback) = 0;
  virtual void TryUnbindWeChat() = 0;
  virtual void LoginWithToken(const std::string& token, QXBaseRegion region, LoginDone callback) = 0;
};

/// Gives access to the module for user accounts. Without such a module, nobody is signed in.
class QXBaseAccountProxyManager {
 public:
  using LoginDone = IQXBaseAccountProxy::LoginDone;
  static QXBaseAccountProxyManager& Instance();
  // Listeners can be added before Initialize, since these events belong to the manager and exist
  // without a module.
  Event<> OnAccountModuleOnline, OnAccountLandingPageShown;
  Event<bool> OnUserLoginStateChanged, OnUserDataRefreshRequestComplete;
  void Initialize();
  bool HasInitialUserData() const { return accountProxy && accountProxy->HasInitialUserData(); }
  // Can be const although the interface's method isn't: a const unique_ptr still gives access to a
  // non-const object. Other methods rely on the fact that true implies a module.
  bool IsUserLoggedIn() const { return accountProxy && accountProxy->IsUserLoggedIn(); }
  bool IsAccountEnabled() const { return accountProxy && accountProxy->IsAccountEnabled(); }
  bool IsAccountModuleOnline() const { return accountProxy && accountProxy->IsAccountModuleOnline(); }
  std::string GetAccountUserID() const { return accountProxy ? accountProxy->GetAccountUserID() : ""; }
  std::string GetUserAccountType() const { return accountProxy ? accountProxy->GetUserAccountType() : ""; }
  bool IsCurrentAccountTypePhoneNumber() const { return accountProxy && accountProxy->IsCurrentAccountTypePhoneNumber(); }
  bool IsCurrentAccountTypeEmail() const { return accountProxy && accountProxy->IsCurrentAccountTypeEmail(); }
  // Returns 0 without a module, so 0 alone doesn't show that a module has answered.
  int GetUserAccountTypeInt() const { return accountProxy ? accountProxy->GetUserAccountTypeInt() : 0; }
  std::string GetAccountToken() const { return accountProxy ? accountProxy->GetAccountToken() : ""; }
  bool TryGetUserData(std::string& userData) const;
  // The defaults exist only here. The interface has none, so a module receives all five values
  // explicitly.
  void OpenAccountModule(const std::string& accessPoint, bool showParentsLock = false, bool forceSkipProfile = false, bool forceSkipWelcomePageChina = false,
                         bool forceSkipWelcomePageGlobal = false);
  void LoginWithToken(const std::string& token, QXBaseRegion region, LoginDone callback);
  void PlayLoginGuidance(bool isLocalized, int specificLanguage) { if (accountProxy) accountProxy->PlayLoginGuidance(isLocalized, specificLanguage); }
  void LogOutUser() { if (accountProxy) accountProxy->LogOutUser(); }
  void RefreshAccountData() { if (accountProxy) accountProxy->RefreshAccountData(); }
  bool IsUserBoundToWeChat(bool& isFollowingOfficialAccount) const;
  void TryOpenWeChatBinding();
  void TryToFetchQrCodeWebUrl(const std::string& channel, std::function<void(std::string url)> callback);
  void TryUnbindWeChat() { if (accountProxy) accountProxy->TryUnbindWeChat(); }
  static bool IsLanguageSupported();

 private:
  // Means that the search for a module was made, not that one was found; for that, check
  // `accountProxy`.
  bool isInitialized = false;
  // Declared after the events, so it is destroyed before them; the module's handlers point to
  // those events and must not outlive them.
  std::unique_ptr<IQXBaseAccountProxy> accountProxy;
};

}  // namespace QX::Base
