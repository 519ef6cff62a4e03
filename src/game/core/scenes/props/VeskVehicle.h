#pragma once
#include <vector>

#include "engine/drawing/Renderer.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/DataStatistics.h"

namespace QX::Vesk::Core {

class VeskVehicleTyre {
 public:
  explicit VeskVehicleTyre(Renderer* renderer);
  /// Uses the full width of the picture as the radius. The wheel then turns calmly, at half its natural speed.
  void SetRadius(const Renderer* tyreRender);
  /// Turns the wheel for one step. `linearVelocity` is in units per second, to the right.
  void Roll(float linearVelocity);
  float AngularVelocity() const { return angularVelocity; }

 private:
  Ref<SceneObject> myTransform;
  float radius = 0;
  float angularVelocity = 0;                   // degrees per second
};

/// Turns the wheels of an object while it moves, whatever moves it.
class VeskVehicle : public Component, public IInitializeable {
  DESCRIBED(VeskVehicle, Component, "QX.Vesk.Core.VeskVehicle")
 public:
  bool autoStart = false;            ///< false: the owner must call Initialize and ToggleDrive
  std::vector<Ref<Renderer>> tyres;

  void Start() override;
  void Initialize() override;
  /// Sets the object whose movement turns the wheels. By default, it is this component's own.
  void SetVehicleTransform(SceneObject* vehicle);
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
