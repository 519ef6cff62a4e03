#pragma once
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

 private:
  void Rock();
  void StandStill();
};

}  // namespace QX::Vesk::Core
