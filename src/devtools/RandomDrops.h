#pragma once
#include "devtools/RandomRounds.h"
#include "devtools/Sight.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class CameraFloorLevel;

/// Drags things and friends to random spots in view. Afterwards each must be visible, and a finger must be able to take it.
class RandomDrops : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  void End() override;
  bool IsOver() override { return !Fault(); }  // waits while the thing is hidden: a curtain in front may open
  const char* Fault();                         ///< returns what is wrong with the dropped thing, or null
  const char* WhatHides(const ItemDraggable& lost);  ///< returns why the thing can't be seen or taken, or null
  Sight sight;
  Ref<ItemDraggable> thing;
  const CameraFloorLevel* storey = nullptr;  // storey in view when the round began
};

}  // namespace QX::Vesk::Core
