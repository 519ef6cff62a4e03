#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "game/core/scenes/save/HierarchyData.h"
#include "game/core/scenes/save/SaveData.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// Functions that search and change saved trees. A tree may be null.
class HierarchyHelper {
 public:
  using Tree = std::shared_ptr<HierarchyData>;
  using Filter = std::function<bool(ActionAreaAttach&, SaveableObject&)>;

  /// Returns the tree of `root` and everything that it holds. Adds the objects' records to `saveableData`, except for furniture
  /// without `saveCustomData`. Leaves out objects for which `counts` returns false, with all that they hold.
  static Tree SaveHierarchy(SaveableObject& root, std::vector<std::shared_ptr<SaveData>>& saveableData, const Filter& counts = {});
  /// Adds the records of all objects in a subtree to `hierarchyData`. Replaces records that are already there, except those of
  /// friends.
  static void GetSaveDataFromHierarchy(const Tree& hierarchy, const SaveRecords& dataCollection, SaveRecords& hierarchyData);
  static Tree GetHierarchyFromId(const Tree& rootHierarchy, const std::string& itemId);
  /// Replaces each node that has this id, and returns the root of the changed tree.
  static Tree UpdateItemFromHierarchy(const Tree& hierarchy, const std::string& itemToUpdateID, const Tree& newItemHierarchy);
  /// Keeps the first node with this id, and removes others with all that is below them. Searches a node's children before what is
  /// below them. After a removal, it doesn't search below the removed node's siblings. `resetFoundItem` is false only in recursive
  /// calls.
  static Tree RemoveDuplicateItemFromHierarchy(const Tree& hierarchy, const std::string& itemToRemoveID, bool resetFoundItem);
  /// Removes a node and its record. With `removeChildren`, removes its children, too. Otherwise, they take its place in the same
  /// area.
  static Tree RemoveItemFromHierarchy(const Tree& hierarchy, const std::string& itemToRemoveID, SaveRecords& hierarchyItemData,
                                      bool removeChildren);
  static void RemoveChildItemData(const Tree& hierarchy, SaveRecords& hierarchyItemData);
};

}  // namespace QX::Vesk::Core
