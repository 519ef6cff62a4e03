#pragma once
#include <cstddef>

namespace engine { class Component; }

namespace QX::Vesk::Core {

// Saves outlive the lists that they point into, and anybody can change them.

/// The index as it was saved, where there are so many; else the usual one, and the log names the object.
int SavedIndex(int saved, size_t count, const engine::Component& object, int usual = 0);

/// The entry that was saved, or else the usual one. Null only where the list has neither.
template <class List> auto* SavedEntry(List& list, int saved, const engine::Component& object, int usual = 0) {
  const auto index = static_cast<size_t>(SavedIndex(saved, list.size(), object, usual));
  return index < list.size() ? &list[index] : nullptr;
}

}  // namespace QX::Vesk::Core
