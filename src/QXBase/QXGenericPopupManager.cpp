#include "QXBase/QXGenericPopupManager.h"

#include "engine/platform/Platform.h"

namespace QX::Base {

void QXGenericPopupManager::Show(Popup popup) {
  waiting.push_back(std::move(popup));
  if (!showing) ShowNext();
}

void QXGenericPopupManager::ShowNext() {
  if (waiting.empty()) return;
  const Popup popup = std::move(waiting.front());
  waiting.pop_front();
  showing = true;
  Platform::Current().ShowMessage(popup.title, popup.text, popup.buttons, [done = popup.done](int button) {
    showing = false;
    if (done) done(button);
    if (!showing) ShowNext();
  });
}

void QXGenericPopupManager::ResetStatics() {
  waiting.clear();
  showing = false;
}

}  // namespace QX::Base
