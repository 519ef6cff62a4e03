/*
 * Puts the runtime helper, the button, the popup classes and the SDK listener into the engine's
 * registry with one call.
 */
#include "QXWeChat/Module.h"

#include "QXWeChat/QXWeChat.h"
#include "QXWeChat/popups/QXWeChatPopup.h"
#include "QXWeChat/sdk/QXWeChatSDKManager.h"
#include "engine/objects/Registry.h"

namespace QX::WeChat {

void RegisterClasses() {
  Registry::Add<QXWeChatRuntimeHelper, QXWeChatUIButton, QXWeChatPopup, QXWeChatCustomPopupUI, QXWeChatCustomPopup,
                QXWeChatSDKListener>();
}

}  // namespace QX::WeChat
