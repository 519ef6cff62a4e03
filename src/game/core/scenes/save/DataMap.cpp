/*
 * Walks a tree of saved things depth first and records, for each normal id, the path of parents
 * and areas that leads to it.
 */
#include "game/core/scenes/save/DataMap.h"

#include <stdexcept>

#include "game/core/scenes/ids/SaveDataHelper.h"

namespace QX::Vesk::Core {
namespace {

void Trace(const DataMap::Path& path, const HierarchyData& node, DataMap& map) {
  if (SaveDataHelper::IsNormalID(node.dataId)) map.Add(node.dataId, path);
  for (auto& child : node.ChildNodes()) {
    DataMap::Path longer = path;
    // If the root holds a bag in area 1 and the bag holds a cup in area 2, the cup's path is
    // {root, 1}, {bag, 2}.
    longer.push_back({node.dataId, child.area});
    Trace(longer, *child.node, map);
  }
}

}  // namespace

void DataMap::Add(const std::string& itemId, Path path) {
  if (!dataMap.emplace(itemId, std::move(path)).second) throw std::invalid_argument("the tree of saved things contains an id twice: " + itemId);
}

const DataMap::Path* DataMap::Get(const std::string& itemId) const {
  const auto at = dataMap.find(itemId);
  return at == dataMap.end() ? nullptr : &at->second;
}

std::shared_ptr<DataMap> DefaultDataMapper::dataMap;

std::shared_ptr<DataMap> DefaultDataMapper::GetDataMapFromHierarchy(const std::shared_ptr<HierarchyData>& hierarchy) {
  // A new map rather than a cleared one, so that holders of the earlier map keep it unchanged.
  dataMap = std::make_shared<DataMap>();
  if (hierarchy) Trace({}, *hierarchy, *dataMap);
  return dataMap;
}

}  // namespace QX::Vesk::Core
