#pragma once
#include <functional>

#include "common/touch/QXRaycastHit.h"
#include "engine/drawing/Renderer.h"

namespace QX::Vesk::Core {

class EffectController;

/// The state of a lamp, for the place's VeskLightingController.
class VeskLightInfo {
 public:
  VeskLightInfo(bool on, float weight) : On(on), Weight(weight) {}
  bool On;
  float Weight;
};

/// A lamp that a tap switches on and off. The place's VeskLightingController initializes it.
class VeskLight : public Component {
  DESCRIBED(VeskLight, Component, "QX.Vesk.Core.VeskLight")
 public:
  using ToggleCallback = std::function<void(const VeskLightInfo&)>;

  VeskLightInfo Initialize(ToggleCallback toggleCallBack);
  void ToggleLight(bool on);
  void HandleOnTouch() { ToggleLight(!on); }
  void OnSceneInitialized();
  bool On() const { return on; }
  bool FollowsNight() const { return followsNight; }

 private:
  ToggleCallback ToggleDelegate;
  Ref<QXRaycastReceiver> receiver;
  Ref<Renderer> onSVG, offSVG;   ///< Pictures of the lamp when it is on and off. Each may be null.
  Ref<EffectController> effect;  ///< The lamp's glow, or null. Its object is active only while the lamp is on.
  bool on = true;
  float weight = 1;              ///< the lamp's share of the place's light, relative to other lamps
  bool followsNight = false;     ///< if true, the lamp goes on at night and off in the morning
  bool isInit = false;           // false while the place is built; the lamp is silent then
};

}  // namespace QX::Vesk::Core
