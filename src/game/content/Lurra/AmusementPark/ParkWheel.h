#pragma once
#include <string>
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/scenes/props/TapAnimations.h"

namespace QX::Vesk::Lurra {

/// The big wheel. It turns slowly, so that friends can get in and out. A tap on the wheel or on a friend in it starts a quick ride,
/// and so does a pull at its lever. Another pull during the ride stops the wheel. The gondolas always hang upright.
class ParkWheel : public TapAnimation, public ITappedThrough {
  DESCRIBED(ParkWheel, TapAnimation, "QX.Vesk.Lurra.ParkWheel")
 public:
  static constexpr float Calm = 5, Quick = 48;  ///< degrees per second, usually and on a quick ride
  static constexpr float QuickTime = 7;         ///< duration of a quick ride, in seconds

  void Initialize() override;
  void HandleOnTouchAndRelease(QXRaycastHit) override { Hurry(); }
  void Hurry();
  void PullLever();
  void OnHeldTapped(ItemDraggable& held) override;
  bool IsRunning() const { return running; }
  void Update() override;

 private:
  void HangGondolas();
  void SetQuick(float seconds);

  Ref<SceneObject> wheel, lever;
  std::vector<Ref<SceneObject>> gondolas;  ///< clockwise around the wheel; the first one starts at the top
  float reach = 1;                         ///< distance from the hub to each gondola, in units
  std::string quickSound;
  bool running = true;
  float speed = Calm, quickLeft = 0, angle = 0;
  int soundId = -1;
};

}  // namespace QX::Vesk::Lurra
