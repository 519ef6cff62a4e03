/*
 * Builds the text by walking down the tree: each node adds its id, its record as JSON if it has a
 * suitable one, and the texts of its child nodes. A special writer drops fields about position and
 * use.
 */
#include "game/core/scenes/save/SavedThings.h"

#include <algorithm>
#include <array>
#include <vector>

#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

class StateWriter : public SaveWriter {
 public:
  bool Begin(const char* name) override {
    // Leaves out fields that only tell where an object is or how often it was moved.
    static constexpr std::array<std::string_view, 5> passing{"LocationId", "Position", "LocalPosition", "lastDockPosition", "usage"};
    return std::ranges::find(passing, name) == passing.end() && SaveWriter::Begin(name);
  }
};

}  // namespace

std::string SavedThings(const HierarchyData& tree, const SaveRecords& records) {
  const auto record = records.find(tree.dataId);
  // Without a record, or with another kind of id, only the id is written, but the children still
  // follow.
  const bool isThing = record != records.end() && record->second && SaveDataHelper::IsNormalID(tree.dataId);
  std::vector<std::string> held;
  for (auto& child : tree.ChildNodes())
    if (child.node) held.push_back(std::to_string(child.area.number) + child.area.name + " of " + tree.dataId + ": " + SavedThings(*child.node, records));
  // Makes the text independent of the order in which the tree lists the children.
  std::ranges::sort(held);
  std::string text = tree.dataId + (isThing ? StateWriter().Write(*record->second) : "");
  for (auto& thing : held) text += "\n" + thing;
  return text;
}

}  // namespace QX::Vesk::Core
