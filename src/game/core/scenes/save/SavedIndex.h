#pragma once
#include <cstddef>

namespace engine { class Component; }

namespace QX::Vesk::Core {

// An index from a save may be out of range, as another edition may have written the save.

/// Returns `saved` if it is a valid index for `count` entries. Otherwise, logs a warning and returns `usual`.
int SavedIndex(int saved, size_t count, const engine::Component& object, int usual = 0);

/// Returns the entry at index `saved`, or else the one at index `usual`. Null if the list has neither.
template <class List> auto* SavedEntry(List& list, int saved, const engine::Component& object, int usual = 0) {
  const auto index = static_cast<size_t>(SavedIndex(saved, list.size(), object, usual));
  return index < list.size() ? &list[index] : nullptr;
}

}  // namespace QX::Vesk::Core
