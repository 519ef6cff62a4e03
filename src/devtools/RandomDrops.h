#pragma once
#include "devtools/RandomRounds.h"
#include "devtools/Sight.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class CameraFloorLevel;

/// Carries things and friends to random spots in view and lets go of them there. A moment later each must be seen, and
/// a finger must get it again.
class RandomDrops : public RandomRounds {
 public:
  using RandomRounds::RandomRounds;

 private:
  std::optional<Way> Begin() override;
  void End() override;
  bool IsOver() override { return !Fault(); }  // a curtain may open again, and a ride come back
  const char* Fault();                         ///< null when all is well
  const char* WhatHides(const ItemDraggable& lost);  ///< null when it can be seen and taken
  Sight sight;
  Ref<ItemDraggable> thing;
  const CameraFloorLevel* storey = nullptr;  // in view as the round began
};

}  // namespace QX::Vesk::Core
