#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class Camera; }

namespace QXCommon {

/// Moves its object sideways to a certain share of the screen's width, but doesn't keep it there.
class ScreenAlign : public Component {
  DESCRIBED(ScreenAlign, Component, "QXCommon.ScreenAlign")
 public:
  enum class Mode {
    RelativeToScreenSizeBased,  ///< scales the horizontal position from a screen of oldScreenWidth x oldScreenHeight to the current one
    DistanceToEdgeBased,
  };
  friend const EnumInfo& EnumOf(Mode);

  Ref<Camera> cameraToAlignTo;
  bool manualAlignment = false;  ///< true: call Align yourself; otherwise Awake does
  Mode mode = Mode::DistanceToEdgeBased;
  float oldScreenWidth = 1024, oldScreenHeight = 768;
  float distanceFromLeftEdge = 0.5f;  ///< share of the screen's width, 0 to 1

  void Align();
  void DisableAfterSetPosition() { SetEnabled(false); }
  void Awake() override;
};

}  // namespace QXCommon
