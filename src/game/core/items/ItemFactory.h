#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

class ItemDraggable;
enum class VeskSeason;

/// Finds the template of an item id, "GameItems/Ostrel/House1/Cup", and makes things from it.
class ItemFactory {
 public:
  static const ItemDraggable* LoadItemResource(int itemId);  ///< the template's own; null without one
  static ItemDraggable* InstantiateItem(int itemId);         ///< null without a template
  static VeskSeason GetItemSeason(int itemId);
  static std::string ItemPath(int itemId);
};

}  // namespace QX::Vesk::Core
