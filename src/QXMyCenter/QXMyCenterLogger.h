/*
 * Ties the shared logger template to this module, with a teal colour tag.
 */
#pragma once
#include "QXBase/utilities/ModuleLogger.h"

namespace QX::MyCenter {

class QXMyCenterLogger : public Base::ModuleLogger<QXMyCenterLogger> {
 public:
  static constexpr const char* moduleColor = "<color=teal>";
};

}  // namespace QX::MyCenter
