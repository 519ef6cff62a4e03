#pragma once
#include "common/Prelude.h"

namespace QX::WeChat {

struct QXWeChatConsoleCommands {
  static void Initialize();  ///< adds the commands to the developers' console
  static void LogWechatLaunchAppData();
};

}  // namespace QX::WeChat
