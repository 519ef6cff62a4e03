#pragma once
#include "common/Prelude.h"

namespace QX::Base {

struct IQXConsoleListener {
  virtual ~IQXConsoleListener() = default;
  virtual void HandleOnConsoleToggled(bool isVisible) = 0;
};

/// The developers' console. Switching it on only offers it: whoever wants its window opens that with the button in the
/// corner. Listeners hear when the window comes and goes, the newest first.
class QXConsole {
 public:
  using IQXConsoleListener = Base::IQXConsoleListener;
  static void Load();
  static void Toggle(bool isVisible);
  static void ToggleSize();
  static bool IsVisible();              ///< its window
  static bool IsVisibleAndMaximized();
  static void RegisterListener(IQXConsoleListener* listener);  ///< once each
  static void UnregisterListener(IQXConsoleListener* listener);
  // For more commands: called when the console comes and goes.
  static inline void (*OnStartup)() = nullptr;
  static inline void (*OnExit)() = nullptr;
};

}  // namespace QX::Base
