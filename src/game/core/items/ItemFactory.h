#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class ItemDraggable;
enum class VeskSeason;

/// Finds the template of an item id, such as "GameItems/Ostrel/House1/Cup", and creates things from it.
class ItemFactory {
 public:
  static const ItemDraggable* LoadItemResource(int itemId);  ///< returns the original to be copied, or null without a template
  static ItemDraggable* InstantiateItem(int itemId);         ///< returns a new thing, or null without a template
  static VeskSeason GetItemSeason(int itemId);
  static std::string ItemPath(int itemId);
};

}  // namespace QX::Vesk::Core
