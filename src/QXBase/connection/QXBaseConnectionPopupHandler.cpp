#include "QXBase/connection/QXBaseConnectionPopupHandler.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/connection/QXBaseConnectionLocalizedMessages.h"
#include "engine/time/Loop.h"

namespace QX::Base {

using Messages = QXBaseConnectionLocalizedMessages;

void QXBaseConnectionPopupHandler::TryShowTryAgainPopup(const std::string&, const TryAgainConnectionPopupConfig& config) {
  const auto& base = QXBase::Instance().RuntimeCoreData.baseInformationData;
  const auto answer = config.TryAgainCallback;
  if (!base.showConnectionScreen) {
    if (answer) answer(true);
    return;
  }
  std::vector<std::string> buttons{Messages::TryAgain()};
  if (base.canPlayOffline) buttons.push_back(config.CancelButtonText.empty() ? Messages::Cancel() : config.CancelButtonText);
  QXGenericPopupManager::Show({.text = config.Message.empty() ? Messages::GenericTryAgainPopupMessage() : config.Message,
                               .buttons = buttons, .done = [answer](int button) { if (answer) answer(button == 0); }});
  if (config.PopupShownCallback) config.PopupShownCallback();
}

void QXBaseConnectionPopupHandler::ClearPendingPopups(const std::string&) {}

void QXBaseConnectionPopupHandler::ShowAppMustClosePopup() {
  QXGenericPopupManager::Show({.text = Messages::AppMustCloseMessage(), .buttons = {Messages::OK()}, .done = [](int) { Loop::Quit(); }});
}

void QXBaseConnectionPopupHandler::ShowPartiallyOnlinePopup(std::function<void()> onPopupClosedAction) {
  QXGenericPopupManager::Show({.text = Messages::ServicesPartiallyOnlineMessage(), .buttons = {Messages::OK()},
                               .done = [onPopupClosedAction](int) { if (onPopupClosedAction) onPopupClosedAction(); }});
}

}  // namespace QX::Base
