#pragma once
#include <vector>

#include "game/core/scenes/save/AreaNumbers.h"
#include "game/core/scenes/save/HierarchyData.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// The areas of a place, a piece of furniture or a thing, and what saves call them.
class SavedAreas {
 public:
  explicit SavedAreas(const SaveableObject& owner);
  /// The one that is meant; null when it is gone.
  ActionAreaAttach* Find(const SavedArea& saved) const;
  SavedArea NameOf(const ActionAreaAttach& area) const;

  /// Their paths below the owner, "Drawer1/Inside". What can't be told apart by that gets a number, "Hook:2".
  const AreaNumbers::Names& Names() const { return names; }
  /// What the numbers meant when they were given. Empty for an owner that has come since.
  const AreaNumbers::Names& Numbered() const { return numbered; }

 private:
  std::vector<ActionAreaAttach*> areas;
  AreaNumbers::Names names, numbered;
};

}  // namespace QX::Vesk::Core
