#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// A picture on the title that leads to the family's collection.
class LinkPopOut {
 public:
  static inline bool IsOn = false;
  static void TryToPopOut() {}
};

}  // namespace QX::Vesk::Core
