#pragma once

namespace QX::Vesk::Core {

/// A thing that reacts to a magic wand more strongly than to a tap, as an egg that hatches immediately.
struct IEnchantable {
  virtual ~IEnchantable() = default;
  virtual void Enchant() = 0;
};

}  // namespace QX::Vesk::Core
