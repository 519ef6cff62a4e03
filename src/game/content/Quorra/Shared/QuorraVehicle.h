#pragma once
#include <optional>
#include <vector>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// A wheel that rolls over the ground as fast as its vehicle moves.
class QuorraVehicleTyre : public Component {
  DESCRIBED(QuorraVehicleTyre, Component, "QX.Vesk.Quorra.QuorraVehicleTyre")
 public:
  void Roll(float linearVelocity);  ///< each step; units a second, above 0 to the right

 private:
  float Radius();
  std::optional<float> radius;      // half the width of its picture, measured once
  float angularVelocity = 0;        // degrees a second
};

/// Speeds up and brakes sideways at an even rate, with rolling tyres.
class QuorraVehicle : public Component {
  DESCRIBED(QuorraVehicle, Component, "QX.Vesk.Quorra.QuorraVehicle")
 public:
  void StartDrive(bool left);  ///< turns round at once, at the speed it has
  void StopDrive();
  bool Driving() const { return driving; }
  float StoppingDistance() const;
  void Update() override;

 private:
  void Move(float velocity);

  float maxSpeed = 0, acceleration = 0;  ///< units a second; also for braking
  std::vector<Ref<QuorraVehicleTyre>> tyres;
  bool driving = false;
  float currentSpeed = 0, direction = 0;
};

}  // namespace QX::Vesk::Quorra
