#pragma once

namespace QX::Vesk::Core {

/// Scripts know them as "putbacks": all trials one after the other, whose reports it logs.
struct Trials {
  static void AddToScripts();
};

}  // namespace QX::Vesk::Core
