/*
 * Looks up the texts of the connection popups by their English wording, under the module key
 * "QXBase". Nothing is cached here, so each call asks the language manager again.
 */
#include "QXBase/connection/QXBaseConnectionLocalizedMessages.h"

#include "QXBase/QXBaseLanguageManager.h"

namespace QX::Base {
namespace {
// The English text is the lookup key as well as the wording. Changing even one character below
// asks for a different entry.
std::string Localized(const char* english) { return QXBaseLanguageManager::Instance().GetModuleLocalizedText("QXBase", english); }
}  // namespace

using Messages = QXBaseConnectionLocalizedMessages;

std::string Messages::ConnectToQXBackendFailedPopupMessage() {
  return Localized("We encountered a problem connecting to our Brollo servers. Try again?");
}
std::string Messages::ConnectToQXBackendFailedPopupOpenSettingsMessage() {
  // The link target "opensettings" must stay in translations and match the name that
  // HandleOnHrefTextTapped in the popup handler compares, or tapping the link does nothing.
  return Localized("Error connecting to server. Please open the <a href=opensettings>Settings app</a> to check the app's Internet access permissions and try again.");
}
std::string Messages::GenericTryAgainPopupMessage() {
  return Localized("We encountered a problem connecting to the internet. Try again?");
}
std::string Messages::AppMustCloseMessage() {
  return Localized("There was a problem connecting to the internet and the app will need to close. Please restart the app to try again.");
}
std::string Messages::ServicesPartiallyOnlineMessage() {
  return Localized("There was a problem connecting to some online services, you can continue playing or restart the app to try again.");
}
std::string Messages::TryAgain() { return Localized("Try Again"); }
std::string Messages::PlayOffline() { return Localized("Play Offline"); }
std::string Messages::Cancel() { return Localized("Cancel"); }
std::string Messages::OK() { return Localized("OK"); }

}  // namespace QX::Base
