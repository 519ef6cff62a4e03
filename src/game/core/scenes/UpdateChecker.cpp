/*
 * Compares the running version with the one in the app store and, if it is lower, asks the player
 * in a native dialog to update. The dialog's texts come from the UpdateMessages resource, chosen
 * by the current language. The player's answer goes straight to the caller's callback.
 */
#include "game/core/scenes/UpdateChecker.h"

#include "QXBase/QXNativePopup.h"
#include "engine/data/Log.h"
#include "engine/platform/Platform.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/RemoteSettingsHelper.h"
#include "game/core/scenes/UpdateMessages.h"
#include "game/core/scenes/VersionCompareHelper.h"
#include "game/core/scenes/VeskGameName.h"

namespace QX::Vesk::Core {

void UpdateMessages::Message::Describe(Description& d) {
  d("title", title)("message", message)("confirm", confirm)("deny", deny);
}
void UpdateMessages::Describe(Description& d) { d("messages", messages)("others", others); }

namespace {

// A language without an entry gets `others`. If the resource can't be loaded, all texts are empty.
UpdateMessages::Message MessageInMyLanguage() {
  const auto all = Resources::Load<UpdateMessages>("UpdateMessages");
  if (!all) return {};
  const auto found = all->messages.find(QXBaseLanguageChecker::GetLanguage());
  return found != all->messages.end() ? found->second : all->others;
}

}  // namespace

// Returns true only if the dialog was requested. After false, the callback is never called, so the
// caller must carry on by itself.
bool UpdateChecker::CheckForUpdate(std::function<void(bool)> updateMessageClosedCallback) {
  const std::string current = Platform::Current().AppVersion();
  std::string live;
  if (!RemoteSettingsHelper::TryGetAppStoreVersion(live, LinkerGameGlobalManager::TargetPlatform)) return false;
  // Logged before the comparison, so this line alone doesn't mean that the dialog was shown.
  Log::Info("This application is running version " + current + ", requesting to update to live version " + live + ".");
  if (!VersionCompareHelper().LowerThanLiveVersion(current, live)) return false;
  ShowUpdateMessage(std::move(updateMessageClosedCallback));
  return true;
}

void UpdateChecker::ShowUpdateMessage(std::function<void(bool)> callback) {
  QXNativePopup::DisplayDialog(GetUpdateMessageTitle(), GetUpdateMessageDescription(), GetUpdateMessageConfirm(),
                               GetUpdateMessageDeny(), std::move(callback));
}

std::string UpdateChecker::GetUpdateMessageTitle() { return MessageInMyLanguage().title; }
std::string UpdateChecker::GetUpdateMessageConfirm() { return MessageInMyLanguage().confirm; }
std::string UpdateChecker::GetUpdateMessageDeny() { return MessageInMyLanguage().deny; }
std::string UpdateChecker::GetGameName() { return VeskGameName::GetTitleText(QXBaseLanguageChecker::GetLanguage()); }

std::string UpdateChecker::GetUpdateMessageDescription() {
  static constexpr std::string_view symbol = "[App Name]";
  std::string text = MessageInMyLanguage().message;
  // Replaces only the first placeholder: in "Update [App Name] now", `at` is 7 and 10 characters
  // give way to the name. A text without it stays unchanged.
  if (const auto at = text.find(symbol); at != text.npos) text.replace(at, symbol.size(), GetGameName());
  return text;
}

}  // namespace QX::Vesk::Core
