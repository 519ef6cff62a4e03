#pragma once

namespace QX::Vesk::Core {

/// Adds the command "putbacks" to play scripts. It tests how well things in the open place can be picked up and dropped.
struct Trials {
  static void AddToScripts();
};

}  // namespace QX::Vesk::Core
