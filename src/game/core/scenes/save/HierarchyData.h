#pragma once
#include <optional>
#include <string>
#include <vector>

#include "game/core/scenes/save/StoredObject.h"

namespace QX::Vesk::Core {

class SaveableObject;

/// A node of a place's saved tree: which object it is, and what lies on which of its areas. The root of a
/// place has the location id as its id, that of the dock "0".
class HierarchyData : public StoredObject {
  DESCRIBED(HierarchyData, StoredObject, "QX.Vesk.Core.HierarchyData")
 public:
  struct Child {
    std::shared_ptr<HierarchyData> node;
    int area = 0;  ///< its place among the holder's GetSaveableAreas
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
