#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "game/core/scenes/save/HierarchyData.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// Walks over saved trees. All of them accept a missing tree.
class HierarchyHelper {
 public:
  using Tree = std::shared_ptr<HierarchyData>;
  using Filter = std::function<bool(ActionAreaAttach&, SaveableObject&)>;

  /// The tree of `root` and all it holds, or of that only what `counts`. The records worth saving are added to `saveableData`.
  static Tree SaveHierarchy(SaveableObject& root, std::vector<std::shared_ptr<SaveData>>& saveableData, const Filter& counts = {});
  /// Copies the records of a subtree. A character's record that is there already stays.
  static void GetSaveDataFromHierarchy(const Tree& hierarchy, const SaveRecords& dataCollection, SaveRecords& hierarchyData);
  static Tree GetHierarchyFromId(const Tree& rootHierarchy, const std::string& itemId);
  /// The tree with every node of that id replaced.
  static Tree UpdateItemFromHierarchy(const Tree& hierarchy, const std::string& itemToUpdateID, const Tree& newItemHierarchy);
  /// Removes every node of the id but the first; without `resetFoundItem` the search goes on from the last call.
  static Tree RemoveDuplicateItemFromHierarchy(const Tree& hierarchy, const std::string& itemToRemoveID, bool resetFoundItem);
  /// Removes a node and its record. What it held goes too, or moves up into area 0 of its holder.
  static Tree RemoveItemFromHierarchy(const Tree& hierarchy, const std::string& itemToRemoveID, SaveRecords& hierarchyItemData,
                                      bool removeChildren);
  static void RemoveChildItemData(const Tree& hierarchy, SaveRecords& hierarchyItemData);
};

}  // namespace QX::Vesk::Core
