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
  void Roll(float linearVelocity);  ///< called in each step; the speed is in units per second, above 0 to the right

 private:
  float Radius();
  std::optional<float> radius;      // half the width of the tyre's picture; empty until it is measured
  float angularVelocity = 0;        // degrees per second
};

/// Drives to the left or right, with rolling tyres. Speeds up and brakes at a constant rate.
class QuorraVehicle : public Component {
  DESCRIBED(QuorraVehicle, Component, "QX.Vesk.Quorra.QuorraVehicle")
 public:
  void StartDrive(bool left);  ///< a moving vehicle changes its direction immediately, but keeps its speed
  void StopDrive();
  bool Driving() const { return driving; }
  float StoppingDistance() const;
  void Update() override;

 private:
  void Move(float velocity);

  float maxSpeed = 0, acceleration = 0;  ///< units per second, and units per second squared; braking uses `acceleration`, too
  std::vector<Ref<QuorraVehicleTyre>> tyres;
  bool driving = false;
  float currentSpeed = 0, direction = 0;
};

}  // namespace QX::Vesk::Quorra
