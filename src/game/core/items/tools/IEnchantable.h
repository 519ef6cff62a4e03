#pragma once

namespace QX::Vesk::Core {

/// A thing to which a wand does more than a single tap would.
struct IEnchantable {
  virtual ~IEnchantable() = default;
  virtual void Enchant() = 0;
};

}  // namespace QX::Vesk::Core
