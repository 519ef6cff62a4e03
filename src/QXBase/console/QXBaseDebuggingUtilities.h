#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// Passes debugging data to the device's sharing function, or to a PC's clipboard.
struct QXBaseDebuggingUtilities {
  static void ShareCmsBackendData();  ///< shares the backend's addresses and last answer
  static void ShareConsoleLogs();
};

}  // namespace QX::Base
