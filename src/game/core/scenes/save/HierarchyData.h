#pragma once
#include <optional>
#include <string>
#include <vector>

#include "game/core/scenes/save/StoredObject.h"

namespace QX::Vesk::Core {

class SaveableObject;

/// An area of a holder, as saves know it; see SavedAreas.
struct SavedArea {
  int number = 0;    ///< the one that it was given in AreaNumbers, or any for an area that came later
  std::string name;  ///< of that one; else empty
  bool operator==(const SavedArea&) const = default;
};

/// A node of a place's saved tree: which object it is, and what lies on which of its areas. The root of a
/// place has the location id as its id, that of the dock "0".
class HierarchyData : public StoredObject {
  DESCRIBED(HierarchyData, StoredObject, "QX.Vesk.Core.HierarchyData")
 public:
  struct Child {
    std::shared_ptr<HierarchyData> node;
    SavedArea area;
  };
  using Children = std::vector<Child>;

  std::string dataId;
  std::optional<Children> children;  ///< absent only in a node just made from an object

  HierarchyData() = default;
  /// With an empty list of children.
  explicit HierarchyData(std::string id) : dataId(std::move(id)), children(Children{}) {}
  explicit HierarchyData(SaveableObject& object, const std::string& overrideId = {});

  const Children& ChildNodes() const;  ///< none when absent
};

}  // namespace QX::Vesk::Core
