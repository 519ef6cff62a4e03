#pragma once
#include <string_view>

#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A toy that rocks for a while when it is tapped, or when a friend sits down on it. Plays the default clip and the first of
/// `customSounds`.
class RockingToy : public ItemDraggable {
  NAMED(RockingToy, ItemDraggable, "QX.Vesk.Core.RockingToy")
 public:
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnTaken() override;
  void Reset() override;

 protected:
  void AnswerTap() override { Rock(); }
  bool Rock(std::string_view clip = {});  ///< returns false if the toy is still rocking

 private:
  void StandStill();
};

}  // namespace QX::Vesk::Core
