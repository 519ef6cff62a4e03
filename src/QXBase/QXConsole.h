#pragma once
#include "common/Prelude.h"

namespace QX::Base {

struct IQXConsoleListener {
  virtual ~IQXConsoleListener() = default;
  virtual void HandleOnConsoleToggled(bool isVisible) = 0;
};

/// The developers' console. Toggle(true) only shows a button that opens the console's window. Listeners are called when the window
/// opens or closes, the last registered one first.
class QXConsole {
 public:
  using IQXConsoleListener = Base::IQXConsoleListener;
  static void Load();
  static void Toggle(bool isVisible);
  static void ToggleSize();
  static bool IsVisible();              ///< true if the console's window is open
  static bool IsVisibleAndMaximized();
  static void RegisterListener(IQXConsoleListener* listener);
  static void UnregisterListener(IQXConsoleListener* listener);
  // Called when the console is created and destroyed, so that other code can add and remove commands.
  static inline void (*OnStartup)() = nullptr;
  static inline void (*OnExit)() = nullptr;
};

}  // namespace QX::Base
