#include "game/core/scenes/save/HierarchyData.h"

#include <map>

#include "game/core/scenes/SaveableObject.h"

namespace QX::Vesk::Core {

HierarchyData::HierarchyData(SaveableObject& object, const std::string& overrideId)
    : dataId(overrideId.empty() ? object.UniqueDataID() : overrideId) {}

const HierarchyData::Children& HierarchyData::ChildNodes() const {
  static const Children none;
  return children ? *children : none;
}

void HierarchyData::Describe(Description& d) {
  const bool isRead = dataId.empty();
  d("dataId", dataId);
  if (!d.Begin("children")) return;
  if (d.HasValue(children.has_value())) {
    if (!children) children.emplace();
    // In the file, the children are a dictionary: the keys are their nodes, and the values are the numbers of the areas that hold
    // them.
    d.Dictionary({&*children, false,
                  [](void* c) { return static_cast<int>(static_cast<Children*>(c)->size()); },
                  [](void* c) { static_cast<Children*>(c)->clear(); },
                  [](void* c, int i, Description& key, Description& value) {
                    Child& child = (*static_cast<Children*>(c))[i];
                    key.Visit(child.node);
                    value.Visit(child.area.number);
                  },
                  [](void* c, Description& key, Description& value) {
                    Child child;
                    key.Visit(child.node);
                    value.Visit(child.area.number);
                    if (child.node) static_cast<Children*>(c)->push_back(std::move(child));
                  }});
  } else {
    children.reset();
  }
  d.End();

  // Names of the children's areas, by the children's ids.
  std::map<std::string, std::string> names;
  for (auto& child : ChildNodes()) if (!child.area.name.empty()) names[child.node->dataId] = child.area.name;
  // In most nodes, no area has a name. The file then leaves out this field.
  if (names.empty() && !isRead) return;
  d("areas", names);
  if (children) for (auto& child : *children) child.area.name = names[child.node->dataId];
}

}  // namespace QX::Vesk::Core
