#pragma once
#include <vector>

#include "engine/drawing/Renderer.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/DataStatistics.h"

namespace QX::Vesk::Core {

/// One wheel of a vehicle.
class VeskVehicleTyre {
 public:
  explicit VeskVehicleTyre(Renderer* renderer);
  void SetRadius(const Renderer* tyreRender);  ///< the whole width of its picture, which makes it roll calmly
  void Roll(float linearVelocity);             ///< units a second; to the right: clockwise
  float AngularVelocity() const { return angularVelocity; }

 private:
  Ref<SceneObject> myTransform;
  float radius = 0;
  float angularVelocity = 0;                   // degrees a second
};

/// Turns the wheels of whatever moves, no matter who moves it: a finger, a tween or a clip.
class VeskVehicle : public Component, public IInitializeable {
  DESCRIBED(VeskVehicle, Component, "QX.Vesk.Core.VeskVehicle")
 public:
  bool autoStart = false;            ///< else its owner calls Initialize and ToggleDrive
  std::vector<Ref<Renderer>> tyres;

  void Start() override;
  void Initialize() override;
  void SetVehicleTransform(SceneObject* vehicle);  ///< whose way counts; at first its own object's
  void ToggleDrive(bool on) { driving = on; }
  void LateUpdate() override;

 private:
  void CheckSpeed();
  void ApplySpeedForTyres(float speed);
  bool initialized = false, driving = false;
  std::vector<VeskVehicleTyre> tyreList;
  DataStatistics speedData{3};
  Ref<SceneObject> vehicleTransform;
  Vec3 previousPosition, deltaPosition;
};

}  // namespace QX::Vesk::Core
