#pragma once

namespace QX::Vesk::Core {

/// Adds the command "putbacks" to play scripts, which runs all trials and logs their reports.
struct Trials {
  static void AddToScripts();
};

}  // namespace QX::Vesk::Core
