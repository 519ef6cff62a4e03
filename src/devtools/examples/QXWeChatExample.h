#pragma once
#include "devtools/examples/FrameworkExample.h"

namespace QX::WeChat {

/// Example of the messaging app: shows its popup, logs in and shares a picture.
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
