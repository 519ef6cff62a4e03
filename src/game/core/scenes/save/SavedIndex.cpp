/*
 * Replaces an index that doesn't fit its list and logs a warning.
 */
#include "game/core/scenes/save/SavedIndex.h"

#include "engine/data/Log.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

int SavedIndex(int saved, size_t count, const engine::Component& object, int usual) {
  if (saved >= 0 && static_cast<size_t>(saved) < count) return saved;
  engine::Log::Warning(object.Path() + ": the save contains the index " + std::to_string(saved) + " for a list of " + std::to_string(count) +
                       " elements. Instead, the object gets the index " + std::to_string(usual));
  // Not checked against `count`: for an empty list, even 0 is out of range. Callers must check the
  // result, as SavedEntry() does.
  return usual;
}

}  // namespace QX::Vesk::Core
