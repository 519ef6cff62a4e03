#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// The title above an island on the map. It is larger and higher on screens that show more of the sky.
class MapTitle : public Component {
  DESCRIBED(MapTitle, Component, "QX.Vesk.Core.MapTitle")
 public:
  void Awake() override;
  void Update() override { Fit(); }

 private:
  void Fit();
  Vec3 usualPlace, usualScale;
  float fittedTo = 0;  // half the height of the view when Fit() last changed the title
};

}  // namespace QX::Vesk::Core
