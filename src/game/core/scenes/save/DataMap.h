#pragma once
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "game/core/scenes/save/HierarchyData.h"

namespace QX::Vesk::Core {

/// Tells where each item is in a new game, by the path from the place's root to the area that holds the item.
class DataMap {
 public:
  struct DataMapNode {
    std::string objectId;
    SavedArea area;
  };
  using Path = std::vector<DataMapNode>;

  /// Throws if the item already has a path.
  void Add(const std::string& itemId, Path path);
  const Path* Get(const std::string& itemId) const;  ///< null if the map doesn't contain the item

 private:
  std::map<std::string, Path> dataMap;
};

class DefaultDataMapper : public Component {
  NAMED(DefaultDataMapper, Component, "QX.Vesk.Core.DefaultDataMapper")
 public:
  static std::shared_ptr<DataMap> dataMap;  ///< the map that was built last
  static std::shared_ptr<DataMap> GetDataMapFromHierarchy(const std::shared_ptr<HierarchyData>& hierarchy);
};

}  // namespace QX::Vesk::Core
