#pragma once
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/save/HierarchyData.h"

namespace QX::Vesk::Core {

/// Where each item belongs when the game is new: the way from the place's root down to the area that holds it.
class DataMap {
 public:
  struct DataMapNode {
    std::string objectId;
    SavedArea area;
  };
  using Path = std::vector<DataMapNode>;

  /// Throws when the item has a path already.
  void Add(const std::string& itemId, Path path);
  const Path* Get(const std::string& itemId) const;  ///< null when it isn't known

 private:
  std::map<std::string, Path> dataMap;
};

class DefaultDataMapper : public Component {
  NAMED(DefaultDataMapper, Component, "QX.Vesk.Core.DefaultDataMapper")
 public:
  static std::shared_ptr<DataMap> dataMap;  ///< the one built last
  static std::shared_ptr<DataMap> GetDataMapFromHierarchy(const std::shared_ptr<HierarchyData>& hierarchy);
};

}  // namespace QX::Vesk::Core
