#pragma once
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// The lid of a chest, and a thing of its own. A tap on it or its chest lets it hop down beside that.
class ItemLid : public ItemDraggable {
  NAMED(ItemLid, ItemDraggable, "QX.Vesk.Core.ItemLid")
 public:
  void AnswerTap() override;
  /// What lies there, if it is a lid.
  static void HopOff(const ActionAreaAttach* chest);
};

}  // namespace QX::Vesk::Core
