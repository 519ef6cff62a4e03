#pragma once
#include "devtools/examples/FrameworkExample.h"

namespace QX::WeChat {

/// Shows the messaging app's popup, asks for a login and shares a picture.
class QXWeChatExample : public FrameworkExample {
  DESCRIBED(QXWeChatExample, FrameworkExample, "QX.WeChat.QXWeChatExample")
 public:
  void OnBtnWeChatPopUpClick();
  void OnBtnWeChatAuthLogin();
  void OnBtnTest();

 private:
  void OnModulesLaunched() override;
};

}  // namespace QX::WeChat
