#pragma once
#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"

namespace QX::Vesk::Core {

/// Moves a thing that floats in water. Its owner calls `Update` in each step.
struct IFloatingBehaviour {
  virtual ~IFloatingBehaviour() = default;
  virtual void SetTransform(SceneObject* to) = 0;  ///< sets the object to move; it floats around its present position
  virtual void Update() = 0;
  virtual void Reset() = 0;                        ///< moves the object back to where SetTransform found it
};

/// Moves a thing up and down, on waves that run sideways.
class WaveBehaviour : public IFloatingBehaviour {
 public:
  void SetTransform(SceneObject* to) override;
  void Update() override;
  void Reset() override;

 protected:
  WaveBehaviour(float length, float height) : WAVE_LENGTH(length), WAVE_HEIGHT(height) {}

 private:
  static constexpr float WAVE_CYCLE = 1.4f;  ///< seconds in which the wave advances by 1 radian
  const float WAVE_LENGTH, WAVE_HEIGHT;      ///< a wave is 2π * WAVE_LENGTH units long and 2 * WAVE_HEIGHT units high
  Ref<SceneObject> myTransform;
  Vec3 originalPosition;
};

/// Long, high waves, for deep water.
struct DiveBehaviour : WaveBehaviour {
  DiveBehaviour() : WaveBehaviour(3, 0.5f) {}
};

/// Waves that are hardly noticeable.
struct FloatBehaviour : WaveBehaviour {
  FloatBehaviour() : WaveBehaviour(1, 0.1f) {}
};

}  // namespace QX::Vesk::Core
