#pragma once
#include <functional>

#include "engine/time/Tween.h"
#include "game/core/scenes/portals/PortalInfo.h"

namespace QX::Vesk::Core {

/// Leads from the map to a place when it is tapped. Its label pulses, and stays at the screen's edge while the place is just
/// outside the view.
class SharedOstrelPortal : public Component {
  DESCRIBED(SharedOstrelPortal, Component, "QX.Vesk.Core.SharedOstrelPortal")
 public:
  std::function<void(const PortalInfo&)> OnTapCallback;
  PortalInfo portalInfo;
  Ref<SceneObject> visual;  ///< the label

  void Initialize(std::function<void(const PortalInfo&)> tapCallback);
  void Disable();           ///< hides the label and ignores taps
  /// Moves the label to `x` in the world and scales it. If `scale` isn't from 0 to 1, the label returns to its usual position and
  /// size.
  void SetLabelPositionX(float x, float scale);
  void OnTap();
  void OnDestroy() override;

 private:
  void PrepareLabel();
  bool isLabelReady = false;
  float homeX = 0;          // usual local x of the label
  Ref<SceneObject> scaleTransform;
  Tween scaleTweener;
};

}  // namespace QX::Vesk::Core
