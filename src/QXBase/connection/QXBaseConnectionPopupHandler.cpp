/*
 * Builds the connection popups and remembers which retry questions belong to which requester. An
 * identifier is stored before its popup opens and removed when the popup closes or its requester
 * clears it. Initialize reads the settings that decide whether questions are asked and whether
 * they offer a way to cancel. The two final messages aren't tracked, so ClearPendingPopups doesn't
 * affect them.
 */
#include "QXBase/connection/QXBaseConnectionPopupHandler.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/connection/QXBaseConnectionLocalizedMessages.h"
#include "QXBase/connection/QXBaseConnectionLogger.h"
#include "QXBase/permissions/QXPermissionHandler.h"
#include "QXBase/utilities/IsBlank.h"
#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

using Messages = QXBaseConnectionLocalizedMessages;

// Falls back to the usual text if the requester left its own blank.
std::string OneOf(const std::string& wanted, const std::string& usual) { return IsBlank(wanted) ? usual : wanted; }

void HandleOnHrefTextTapped(const std::string& name) {
  if (name != "opensettings") return;
  QXBaseConnectionLogger::Log("QXBaseConnectionPopupHandler", "Open app settings");
  QXPermissionHandler::Instance().ShowAppSettings();
}

QXGenericPopupConfiguration Message(const std::string& text) {
  return {text, Messages::OK(), HeaderIcons::Pobble_Annoyed, "", false, false};
}

}  // namespace

void QXBaseConnectionPopupHandler::Initialize() {
  const auto& base = QXBase::Instance().RuntimeCoreData.baseInformationData;
  connectionScreenEnabled = base.showConnectionScreen;
  canGamePlayOffline = base.canPlayOffline;
}

void QXBaseConnectionPopupHandler::TryShowTryAgainPopup(const std::string& requester, const TryAgainConnectionPopupConfig& config) {
  // The callback is copied because the popup can outlive the caller's config. It may be empty, so
  // it is checked before each call.
  const auto answer = config.TryAgainCallback;
  if (!connectionScreenEnabled) {
    if (answer) answer(true);
    return;
  }
  // If the game can't be played offline, the cancel text stays empty, whatever the requester asked
  // for.
  const QXGenericPopupConfiguration popup(OneOf(config.Message, Messages::GenericTryAgainPopupMessage()), Messages::TryAgain(),
                                          canGamePlayOffline ? OneOf(config.CancelButtonText, Messages::Cancel()) : "",
                                          HeaderIcons::Pobble_Annoyed, config.Watermark, false, false);
  const long long id = popup.PopupID;
  // Stored before ShowPopup, so that `closed` finds the identifier even if it is called right
  // away.
  popupIds[requester].push_back(id);
  const auto closed = [this, requester, id, answer](bool tryAgain) {
    // Removed before the answer is passed on, because the answer may request a new popup for the
    // same requester. Erasing an identifier that is no longer listed does nothing.
    std::erase(popupIds[requester], id);
    if (answer) answer(tryAgain);
  };
  QXGenericPopupManager::ShowPopup(popup, closed, config.PopupShownCallback, &HandleOnHrefTextTapped);
}

void QXBaseConnectionPopupHandler::ClearPendingPopups(const std::string& requester) {
  // Takes the whole list out of the map first, so that changes to `popupIds` during closing can't
  // disturb the loop. An unknown requester is ignored.
  const auto found = popupIds.extract(requester);
  if (found.empty()) return;
  for (const long long id : found.mapped()) QXGenericPopupManager::ClosePopup(id);
}

// The program quits only when the popup is closed, so the player can read the message.
void QXBaseConnectionPopupHandler::ShowAppMustClosePopup() {
  QXGenericPopupManager::ShowPopup(Message(Messages::AppMustCloseMessage()), [] { Loop::Quit(); });
}

void QXBaseConnectionPopupHandler::ShowPartiallyOnlinePopup(std::function<void()> onPopupClosedAction) {
  QXGenericPopupManager::ShowPopup(Message(Messages::ServicesPartiallyOnlineMessage()), std::move(onPopupClosedAction));
}

}  // namespace QX::Base
