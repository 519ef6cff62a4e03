#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// Passes debugging data to the device's sharing function, or to a PC's clipboard.
struct QXBaseDebuggingUtilities {
  static void ShareCmsBackendData();  ///< the backend's addresses and its last document
  static void ShareConsoleLogs();
};

}  // namespace QX::Base
