#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// Hands what developers want to look at to the device, to be sent on.
struct QXBaseDebuggingUtilities {
  static void ShareCmsBackendData();  ///< where the backend was asked, and what it said
  static void ShareConsoleLogs();
};

}  // namespace QX::Base
