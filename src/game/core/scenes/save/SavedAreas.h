#pragma once
#include <vector>

#include "game/core/scenes/save/AreaNumbers.h"
#include "game/core/scenes/save/HierarchyData.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// Translates between the areas of an object and their names in saves.
class SavedAreas {
 public:
  explicit SavedAreas(const SaveableObject& owner);
  /// Returns null if the area doesn't exist any more.
  ActionAreaAttach* Find(const SavedArea& saved) const;
  SavedArea NameOf(const ActionAreaAttach& area) const;

  /// Paths of the areas below their owner, such as "Drawer1/Inside". If two areas have the same path, the second one gets a number,
  /// as in "Hook:2".
  const AreaNumbers::Names& Names() const { return names; }
  /// Paths of the numbered areas: saves contain the index in this list instead of the path. Empty for newer objects.
  const AreaNumbers::Names& Numbered() const { return numbered; }

 private:
  std::vector<ActionAreaAttach*> areas;
  AreaNumbers::Names names, numbered;
};

}  // namespace QX::Vesk::Core
