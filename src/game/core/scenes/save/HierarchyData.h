#pragma once
#include <optional>
#include <string>
#include <vector>

#include "game/core/scenes/save/StoredObject.h"

namespace QX::Vesk::Core {

class SaveableObject;

/// Identifies one area of an object in a save; see SavedAreas.
struct SavedArea {
  int number = 0;    ///< the area's index in AreaNumbers.json. If it isn't listed there, this is 0 and `name` identifies it
  std::string name;  ///< path of the area if AreaNumbers.json doesn't contain this path; otherwise empty
  bool operator==(const SavedArea&) const = default;
};

/// A node in the saved tree of a place. It stands for one object; its children are the objects in that object's areas. The root's
/// id is the place's number, or "0" for the dock.
class HierarchyData : public StoredObject {
  DESCRIBED(HierarchyData, StoredObject, "QX.Vesk.Core.HierarchyData")
 public:
  struct Child {
    std::shared_ptr<HierarchyData> node;
    SavedArea area;
  };
  using Children = std::vector<Child>;

  std::string dataId;
  std::optional<Children> children;  ///< a missing list means the same as an empty one

  HierarchyData() = default;
  explicit HierarchyData(std::string id) : dataId(std::move(id)), children(Children{}) {}
  explicit HierarchyData(SaveableObject& object, const std::string& overrideId = {});

  const Children& ChildNodes() const;  ///< returns an empty list if `children` has no value
};

}  // namespace QX::Vesk::Core
