#pragma once
#include <functional>

#include "common/touch/QXRaycastHit.h"
#include "engine/drawing/Renderer.h"

namespace QX::Vesk::Core {

class EffectController;

/// What a lamp tells the lighting of its place.
class VeskLightInfo {
 public:
  VeskLightInfo(bool on, float weight) : On(on), Weight(weight) {}
  bool On;
  float Weight;
};

/// A lamp that a touch switches. The place's VeskLightingController sets it up.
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
  Ref<Renderer> onSVG, offSVG;   ///< either may be missing
  Ref<EffectController> effect;  ///< its glow, may be missing; with all below it only there while the lamp is lit
  bool on = true;
  float weight = 1;              ///< its share in the light of the place
  bool followsNight = false;     ///< like a street lantern: on at nightfall, off in the morning
  bool isInit = false;           // until then it makes no sound
};

}  // namespace QX::Vesk::Core
