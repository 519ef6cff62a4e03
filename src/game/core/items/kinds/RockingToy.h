#pragma once
#include <string_view>

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// Rocks for a while at a tap, and when somebody sits down on it: by the default clip of its player, with the first of
/// its `customSounds`.
class RockingToy : public ItemDraggable {
  NAMED(RockingToy, ItemDraggable, "QX.Vesk.Core.RockingToy")
 public:
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnTaken() override;
  void Reset() override;

 protected:
  void AnswerTap() override { Rock(); }
  bool Rock(std::string_view clip = {});  ///< false while it still does

 private:
  void StandStill();
};

}  // namespace QX::Vesk::Core
