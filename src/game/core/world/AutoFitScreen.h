#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Component.h"

namespace engine { class Camera; }

namespace QX::Vesk::Core {

/// Places its object at a certain spot of the screen, whatever the screen's shape. This happens only once, at the start.
class AutoFitScreen : public Component {
  DESCRIBED(AutoFitScreen, Component, "QX.Vesk.Core.AutoFitScreen")
 public:
  void UpdatePosition();
  virtual Vec3 GetViewPosition(float distanceToCamera);

  void Awake() override;
  void Start() override;

 protected:
  Vec2 viewPosition;           ///< from (0, 0) at the lower left to (1, 1) at the upper right
  Ref<Camera> overrideCamera;  ///< the main camera if null

 private:
  bool placed = false;
};

/// Keeps the object clear of the notch on wide screens of 2436 by 1125 pixels.
class AutoFitScreenForIPhoneX : public AutoFitScreen {
  DESCRIBED(AutoFitScreenForIPhoneX, AutoFitScreen, "QX.Vesk.Core.AutoFitScreenForIPhoneX")
 public:
  static constexpr float IPHONEX_SCREEN_WIDTH = 2436, IPHONEX_SCREEN_HEIGHT = 1125;
  Vec3 GetViewPosition(float distanceToCamera) override;

 private:
  bool applyHorizontalChange = true, applyVerticalChange = true;
};

/// Does nothing. Scenes may contain it.
class KeepInScreen : public Component {
  NAMED(KeepInScreen, Component, "QX.Vesk.Core.KeepInScreen")
};

}  // namespace QX::Vesk::Core
