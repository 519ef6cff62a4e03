/*
 * Turns the platform's answer, the index of a button, into the callbacks that callers expect. Each
 * callback is copied into the handler and may be empty.
 */
#include "QXBase/QXNativePopup.h"

#include "engine/platform/Platform.h"

namespace QX::Base {

void QXNativePopup::DisplayMessage(const std::string& title, const std::string& message, const std::string& answer,
                                   std::function<void()> onClosed) {
  Platform::Current().ShowMessage(title, message, {answer}, [onClosed](int) { if (onClosed) onClosed(); });
}

void QXNativePopup::DisplayDialog(const std::string& title, const std::string& message, const std::string& yes,
                                  const std::string& no, std::function<void(bool)> onResult) {
  // The order of the buttons matters: index 0 is `yes`, and any other index counts as no.
  Platform::Current().ShowMessage(title, message, {yes, no}, [onResult](int button) { if (onResult) onResult(button == 0); });
}

}  // namespace QX::Base
