#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine { class Camera; }

namespace QXCommon {

/// Puts its object at a part of the screen's width, whatever the screen's shape. Once.
class ScreenAlign : public Component {
  DESCRIBED(ScreenAlign, Component, "QXCommon.ScreenAlign")
 public:
  enum class Mode {
    RelativeToScreenSizeBased,  ///< where it would be on a screen of the old size
    DistanceToEdgeBased,
  };
  friend const EnumInfo& EnumOf(Mode);

  Ref<Camera> cameraToAlignTo;
  bool manualAlignment = false;  ///< its owner calls Align
  Mode mode = Mode::DistanceToEdgeBased;
  float oldScreenWidth = 1024, oldScreenHeight = 768;
  float distanceFromLeftEdge = 0.5f;  ///< of the screen's width

  void Align();
  void DisableAfterSetPosition() { SetEnabled(false); }
  void Awake() override;
};

}  // namespace QXCommon
