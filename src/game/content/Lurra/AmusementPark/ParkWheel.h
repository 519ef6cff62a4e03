#pragma once
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Lurra {

/// The big wheel. It goes round slowly, so that friends can get in and out; somebody who taps it or pulls its lever gets a
/// quick ride, and the lever stops that. The gondolas hang upright on its rim.
class ParkWheel : public Component, public IInitializeable {
  DESCRIBED(ParkWheel, Component, "QX.Vesk.Lurra.ParkWheel")
 public:
  static constexpr float Calm = 5, Quick = 48;  ///< degrees a second
  static constexpr float QuickTime = 7;         ///< seconds

  void Initialize() override;
  void Hurry();
  void PullLever();
  bool IsRunning() const { return running; }
  void Update() override;

 private:
  void HangGondolas();
  void SetQuick(float seconds);

  Ref<SceneObject> wheel, lever;
  std::vector<Ref<SceneObject>> gondolas;  ///< in the order in which they hang, the first at the top
  float reach = 1;                         ///< from the hub to where they hang
  std::string quickSound;
  bool running = true;
  float speed = Calm, quickLeft = 0, angle = 0;
};

}  // namespace QX::Vesk::Lurra
