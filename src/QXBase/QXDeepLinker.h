#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// Goes where another app or a message wants the player to begin.
class QXDeepLinker {
 public:
  static QXDeepLinker& Instance();
  void Initialize() {}
  void TryToRunAccessPoint() {}  ///< once the modules are launched
};

}  // namespace QX::Base
