#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// An island's name in the sky. It grows with what a screen shows of that, upwards; on an upright one it stands at the top.
class MapTitle : public Component {
  DESCRIBED(MapTitle, Component, "QX.Vesk.Core.MapTitle")
 public:
  void Awake() override;
  void Update() override { Fit(); }

 private:
  void Fit();
  Vec3 usualPlace, usualScale;
  float fittedTo = 0;  // half the height seen
};

}  // namespace QX::Vesk::Core
