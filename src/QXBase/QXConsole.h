#pragma once
#include "common/Prelude.h"

namespace QX::Base {

struct IQXConsoleListener {
  virtual ~IQXConsoleListener() = default;
  virtual void HandleOnConsoleToggled(bool isVisible) = 0;
};

/// The developers' console. Listeners hear when it comes and goes, the newest first.
class QXConsole {
 public:
  static void RegisterListener(IQXConsoleListener* listener);  ///< once each
  static void UnregisterListener(IQXConsoleListener* listener);
  static void Toggle(bool visible);
  static bool IsVisible();
  static void ResetStatics();
};

}  // namespace QX::Base
