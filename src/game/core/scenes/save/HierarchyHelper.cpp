/*
 * Builds the tree of what holds what from live objects, and searches, changes and prunes such
 * trees. Saving goes from an object through its areas to the objects in them, and collects nodes
 * and records in one pass. A node's `dataId` leads to its record, so removing an item has to
 * change both the tree and the records. Changes are made in the existing nodes, so whoever shares
 * a tree sees them, too. The search for duplicates also keeps a flag between its recursive calls.
 */
#include "game/core/scenes/save/HierarchyHelper.h"

#include <algorithm>
#include <optional>

#include "engine/data/Log.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/SaveableObjectDynamic.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/SavedAreas.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {
namespace {

// True if RemoveDuplicateItemFromHierarchy has already found a node with the id that it looks for.
bool firstCopyFound = false;

// An object of neither class has no record, but SaveHierarchy still makes a node for it.
bool HasRecord(SaveableObject& object) {
  if (auto* fixed = dynamic_cast<SaveableObjectStatic*>(&object)) return fixed->saveCustomData;
  return dynamic_cast<SaveableObjectDynamic*>(&object);
}

}  // namespace

HierarchyHelper::Tree HierarchyHelper::SaveHierarchy(SaveableObject& root, std::vector<std::shared_ptr<SaveData>>& saveableData, const Filter& counts) {
  // Added before the recursion, so a holder's record precedes those of the objects that it holds.
  if (HasRecord(root)) saveableData.push_back(root.GetSaveData());
  Tree node = root.GetHierarchyData();
  if (!node->children) node->children.emplace();
  std::optional<SavedAreas> names;
  for (auto* area : root.GetSaveableAreas())
    for (SaveableObject* held : area->PossessedObjects()) {
      // An empty `counts` lets everything through. It must be tested first, as calling an empty
      // std::function throws.
      if (counts && !counts(*area, *held)) continue;
      // Created for the first object that counts, and then used for all areas of `root`.
      if (!names) names.emplace(root);
      node->children->push_back({SaveHierarchy(*held, saveableData, counts), names->NameOf(*area)});
    }
  return node;
}

void HierarchyHelper::GetSaveDataFromHierarchy(const Tree& hierarchy, const SaveRecords& dataCollection,
                                               SaveRecords& hierarchyData) {
  if (!hierarchy) return;
  // A node without a record adds nothing, but its children are still visited.
  if (const auto at = dataCollection.find(hierarchy->dataId); at != dataCollection.end()) {
    // If the id is new, this creates a null entry, which the next line fills.
    auto& record = hierarchyData[at->second->UniqueId];
    if (!record || !dynamic_cast<AnimalSaveData*>(at->second.get())) record = at->second;
  }
  for (auto& child : hierarchy->ChildNodes()) GetSaveDataFromHierarchy(child.node, dataCollection, hierarchyData);
}

HierarchyHelper::Tree HierarchyHelper::GetHierarchyFromId(const Tree& rootHierarchy, const std::string& itemId) {
  // Also returns null for a null tree. If an id occurs twice, the first node in depth-first order
  // is found.
  if (!rootHierarchy || rootHierarchy->dataId == itemId) return rootHierarchy;
  for (auto& child : rootHierarchy->ChildNodes())
    if (Tree found = GetHierarchyFromId(child.node, itemId)) return found;
  return nullptr;
}

HierarchyHelper::Tree HierarchyHelper::UpdateItemFromHierarchy(const Tree& hierarchy, const std::string& itemToUpdateID,
                                                               const Tree& newItemHierarchy) {
  if (!hierarchy) return nullptr;
  // The new subtree isn't searched, so it can contain the same id without endless recursion.
  if (hierarchy->dataId == itemToUpdateID) return newItemHierarchy;
  if (hierarchy->children)
    for (auto& child : *hierarchy->children)
      child.node = UpdateItemFromHierarchy(child.node, itemToUpdateID, newItemHierarchy);
  return hierarchy;
}

HierarchyHelper::Tree HierarchyHelper::RemoveDuplicateItemFromHierarchy(const Tree& hierarchy,
                                                                        const std::string& itemToRemoveID,
                                                                        bool resetFoundItem) {
  // The flag still has its value from the last search, so the outermost call must reset it.
  if (resetFoundItem) firstCopyFound = false;
  if (!hierarchy || !hierarchy->children) return hierarchy;
  // `exchange` returns the old flag: false for the first match, which stays, and true for later
  // ones. For the children A, B, A, A and the id A, the first A and B stay, and `removed` is 2.
  // Other ids don't touch the flag.
  const auto removed = std::erase_if(*hierarchy->children, [&](auto& child) {
    return child.node->dataId == itemToRemoveID && std::exchange(firstCopyFound, true);
  });
  for (size_t i = 0; i < removed; ++i)
    Log::Error("Deleting hierarchy of duplicate child with id " + itemToRemoveID +
               ", note that this should not happen but is done to prevent breaking the game in case of duplicate "
               "objects in savedata.");
  // Passes false, so that a copy found in one branch counts as the first one for the next
  // branches.
  if (!removed)
    for (auto& child : *hierarchy->children) RemoveDuplicateItemFromHierarchy(child.node, itemToRemoveID, false);
  return hierarchy;
}

namespace {

// Returns true once a node is removed. This stops `any_of`, so a call removes at most one node,
// even if the id occurs again elsewhere.
bool Remove(HierarchyData& node, const std::string& id, SaveRecords& records, bool removeChildren) {
  if (!node.children) return false;
  auto& children = *node.children;
  const auto at = std::ranges::find_if(children, [&](auto& child) { return child.node->dataId == id; });
  if (at == children.end())
    return std::ranges::any_of(children, [&](auto& child) { return Remove(*child.node, id, records, removeChildren); });
  // Copies the entry, as `erase` destroys it, while its node and area are still needed below.
  const auto [removed, area] = *at;
  children.erase(at);
  if (removeChildren) {
    HierarchyHelper::RemoveChildItemData(removed, records);
  } else {
    records.erase(id);
    // The children go to the end of the list. If B in A, B, C holds X and Y, the result is A, C,
    // X, Y, and X and Y get B's area.
    for (auto& child : removed->ChildNodes()) children.push_back({child.node, area});
  }
  return true;
}

}  // namespace

// Only nodes below the root can be removed. If `itemToRemoveID` is the root's own id or isn't
// found, tree and records stay as they are.
HierarchyHelper::Tree HierarchyHelper::RemoveItemFromHierarchy(const Tree& hierarchy, const std::string& itemToRemoveID,
                                                               SaveRecords& hierarchyItemData, bool removeChildren) {
  if (hierarchy) Remove(*hierarchy, itemToRemoveID, hierarchyItemData, removeChildren);
  return hierarchy;
}

// Erases the records of the node itself and of all below it, but leaves the tree unchanged. Ids
// without a record are skipped.
void HierarchyHelper::RemoveChildItemData(const Tree& hierarchy, SaveRecords& hierarchyItemData) {
  if (!hierarchy) return;
  hierarchyItemData.erase(hierarchy->dataId);
  for (auto& child : hierarchy->ChildNodes()) RemoveChildItemData(child.node, hierarchyItemData);
}

}  // namespace QX::Vesk::Core
