#pragma once
#include <functional>

#include "engine/time/Tween.h"
#include "game/core/scenes/portals/PortalInfo.h"

namespace QX::Vesk::Core {

/// A place's sign on the hub map. Its label pulses, and waits at the screen's edge while the place itself is out
/// of view.
class SharedOstrelPortal : public Component {
  DESCRIBED(SharedOstrelPortal, Component, "QX.Vesk.Core.SharedOstrelPortal")
 public:
  std::function<void(const PortalInfo&)> OnTapCallback;
  PortalInfo portalInfo;
  Ref<SceneObject> visual;  ///< the label

  void Initialize(std::function<void(const PortalInfo&)> tapCallback);
  void Disable();           ///< hides the sign and its label
  /// A scale outside 0 to 1 puts the label back to its own place, in full size.
  void SetLabelPositionX(float x, float scale);
  void OnTap();
  void OnDestroy() override;

 private:
  void PrepareLabel();
  bool enableVisual = false;
  float homeX = 0;          // of the label, beside its place
  Ref<SceneObject> scaleTransform;
  Tween scaleTweener;
};

}  // namespace QX::Vesk::Core
