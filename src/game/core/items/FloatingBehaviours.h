#pragma once
#include "common/Prelude.h"
#include "engine/objects/SceneObject.h"

namespace QX::Vesk::Core {

/// How a thing moves that lies in water. Whoever holds it calls Update each step.
struct IFloatingBehaviour {
  virtual ~IFloatingBehaviour() = default;
  virtual void SetTransform(SceneObject* to) = 0;  ///< from where it is now
  virtual void Update() = 0;
  virtual void Reset() = 0;                        ///< back to there
};

/// Bobs on waves that run along x.
class WaveBehaviour : public IFloatingBehaviour {
 public:
  void SetTransform(SceneObject* to) override;
  void Update() override;
  void Reset() override;

 protected:
  WaveBehaviour(float length, float height) : WAVE_LENGTH(length), WAVE_HEIGHT(height) {}

 private:
  static constexpr float WAVE_CYCLE = 1.4f;  ///< seconds
  const float WAVE_LENGTH, WAVE_HEIGHT;      ///< units; half the way from top to bottom
  Ref<SceneObject> myTransform;
  Vec3 originalPosition;
};

/// Slow and high, in deep water.
struct DiveBehaviour : WaveBehaviour {
  DiveBehaviour() : WaveBehaviour(3, 0.5f) {}
};

/// Hardly noticeable.
struct FloatBehaviour : WaveBehaviour {
  FloatBehaviour() : WaveBehaviour(1, 0.1f) {}
};

}  // namespace QX::Vesk::Core
