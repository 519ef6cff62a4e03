/*
 * Gives this module its own logger type with a lime colour tag.
 */
#pragma once
#include "QXBase/utilities/ModuleLogger.h"

namespace QX::WeChat {

class QXWeChatLogger : public Base::ModuleLogger<QXWeChatLogger> {
 public:
  static constexpr const char* moduleColor = "<color=lime>";
};

}  // namespace QX::WeChat
