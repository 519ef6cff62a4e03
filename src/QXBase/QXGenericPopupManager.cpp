/*
 * Shows one popup at a time and queues the rest. SetupPopupAndShow hands each request to the
 * single Desk, which shows it at once or adds it to `pending`. A tap runs the caller's callback
 * and then Close, which shows the next popup or marks the Desk as idle. A popup that can't be
 * created takes the same path as a dismissed one, so it doesn't block the queue.
 */
#include "QXBase/QXGenericPopupManager.h"

#include "QXBase/Single.h"
#include "QXBase/popups/PendingPopups.h"
#include "QXBase/popups/QXGenericPopupCustomUIConfig.h"
#include "QXBase/popups/QXGenericPopupUI.h"
#include "engine/data/Log.h"

namespace QX::Base {
namespace {

/// Holds the open popup and those that wait for their turn.
class Desk {
 public:
  bool isShowing = false;

  void Request(PendingPopupData popup) { isShowing ? pending.Add(std::move(popup)) : Show(popup); }

  void Close(long long popupId) {
    // A number that isn't the open popup's can only belong to a waiting one, so the open popup
    // stays.
    if (!isShowing || popupId != currentGenericPopupId) return pending.Remove(popupId);
    if (genericPopupUI) genericPopupUI->Dispose();
    Resources::Trim();
    pending.Remove(popupId);  // a popup that came from this queue stays in it until it is closed
    // Shows a copy, since the entry stays queued. If 5 is open and 6 and 7 wait in that order,
    // closing 5 shows 6, and closing 6 must first remove it, or First would return 6 again.
    if (const auto* next = pending.First()) return Show(PendingPopupData(*next));
    isShowing = false;
    currentGenericPopupId = -1;
    current = {};
  }

 private:
  void Show(PendingPopupData popup) {
    // A second owner of the configuration, because `popup` is moved away before the last use
    // below.
    const auto configuration = popup.PopupConfiguration;
    currentGenericPopupId = configuration->PopupID;
    // Set before the template is copied: if that fails, GiveUp ends in Close, which moves on to
    // the next popup only while isShowing is true.
    isShowing = true;
    current = std::move(popup);
    genericPopupUI = CopyTemplate(configuration->IsScalable);
    if (!genericPopupUI) return GiveUp();
    genericPopupUI->OnPopupButtonOneTapped.Add(this, &Desk::GenericPopupUI_OnPopupButtonOneTapped);
    genericPopupUI->OnHrefTextTapped.Add(this, &Desk::GenericPopupUI_OnHrefTextTapped);
    genericPopupUI->SetupPopupAndShow(*configuration);
    // The callback is copied before the call, as it may close this popup and so replace `current`
    // while it is still running.
    if (const auto shown = current.OnShowCallback) shown();
  }

  static QXGenericPopupUI* CopyTemplate(bool isScalable) {
    const auto config = QXGenericPopupCustomUIConfig::LoadConfigSetup();
    // A configured popup of the app's own replaces both built-in templates, and isScalable then
    // has no effect.
    const auto original = config && config->isConfigured ? config->popup
                                                         : Resources::Load<Template>(isScalable ? "QXGenericPopup" : "QXGenericPopupFixedSize");
    // Checked on the original, so that no useless copy is left in the scene.
    if (!original || !original->Get<QXGenericPopupUI>()) return nullptr;
    auto* copy = Copy(*original);
    copy->KeepAcrossScenes();
    return copy->Get<QXGenericPopupUI>();
  }

  /// Called if the popup can't be created. It then counts as dismissed.
  void GiveUp() {
    Log::Error("A message can't be shown: " + current.PopupConfiguration->MessageText);
    GenericPopupUI_OnPopupButtonOneTapped(false);
  }

  void GenericPopupUI_OnPopupButtonOneTapped(bool isRight) {
    const long long tapped = currentGenericPopupId;  // the callback may close this popup, which shows the next one
    const Ref<QXGenericPopupUI> ui = genericPopupUI;
    if (const auto closed = current.OnCloseCallback) closed(isRight);
    // If the callback has already closed this popup and another is open, genericPopupUI differs
    // from `ui` and the new popup is left alone.
    if (genericPopupUI == ui) Close(tapped);
  }

  void GenericPopupUI_OnHrefTextTapped(std::string name) {
    if (const auto callback = current.OnHrefTextTappedCallback) callback(std::move(name));
  }

  long long currentGenericPopupId = -1;
  PendingPopupData current;
  PendingPopups pending;
  Ref<QXGenericPopupUI> genericPopupUI;
};

Desk& PopupQueue() { return Single<Desk>::Get(); }

}  // namespace

long long QXGenericPopupManager::SetupPopupAndShow(std::shared_ptr<const QXGenericPopupBaseConfiguration> configuration,
                                                   CloseCallback closeCallback, Action showCallback,
                                                   HrefTextTappedCallback hrefTextTappedCallback) {
  // Read before `configuration` is moved into the request. If the popup is due at once but can't
  // be created, closeCallback gets false before this number is returned.
  const long long id = configuration->PopupID;
  PopupQueue().Request({std::move(configuration), std::move(closeCallback), std::move(showCallback), std::move(hrefTextTappedCallback)});
  return id;
}

void QXGenericPopupManager::ClosePopup(long long popupId) { PopupQueue().Close(popupId); }
bool QXGenericPopupManager::IsShowing() { return Single<Desk>::Exists() && PopupQueue().isShowing; }

}  // namespace QX::Base
