#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Implemented by friends, pets and things that can get muddy and be washed.
struct IMudVisual {
  virtual ~IMudVisual() = default;
  virtual void LetItemMud() = 0;
  virtual void CleanItemMud() = 0;
};

}  // namespace QX::Vesk::Core
