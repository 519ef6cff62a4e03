#include "QXWeChat/QXWeChat.h"

namespace QX::WeChat {

QXWeChat& QXWeChat::Instance() {
  static QXWeChat module;
  return module;
}
bool QXWeChat::AnimateInWeChatPopup() { return false; }
void QXWeChat::AnimateOutWeChatPopup() {}

}  // namespace QX::WeChat
