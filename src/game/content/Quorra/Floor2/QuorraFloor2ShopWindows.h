#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/InvokeHelper.h"

namespace engine {
class Picture;
class PictureRenderer;
}  // namespace engine
namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// A pet that sleeps in a shop window. A tap wakes it up for two seconds.
class QuorraFloor2PetTap : public Component, public IInitializeable {
  DESCRIBED(QuorraFloor2PetTap, Component, "QX.Vesk.Quorra.QuorraFloor2PetTap")
 public:
  enum class petState { sleeping = 0, happy = 1 };

  Ref<PictureRenderer> faceToSwap;
  std::shared_ptr<Picture> happySVG, sleepSVG;
  Ref<EffectController> effect;  ///< plays while the pet sleeps
  std::string soundName;         ///< plays when the pet wakes up

  petState CurrentState() const { return currentState; }
  void ReceiveInput();           ///< called when the pet is tapped
  void StartSleep();
  void StartHappy();
  void Initialize() override;

 private:
  petState currentState = petState::sleeping;
  int soundID = -1;
};

/// A neon sign. A tap pauses its animation, and the next tap continues it.
class QuorraFloor2HairSalonNeon : public Component {
  DESCRIBED(QuorraFloor2HairSalonNeon, Component, "QX.Vesk.Quorra.QuorraFloor2HairSalonNeon")
 public:
  Ref<OstrelSVGAnimator> animator;
  void Toggle();
};

}  // namespace QX::Vesk::Quorra

namespace QX::Vesk::Core {

/// Birds in the pet shop's window. Every few seconds, one comes out for a while.
class QuorraFloor2PetShopWindowBirds : public ObjectInitializer {
  DESCRIBED(QuorraFloor2PetShopWindowBirds, ObjectInitializer, "QX.Vesk.Core.QuorraFloor2PetShopWindowBirds")
 public:
  static constexpr float movingDelayTime = 0.5f, movingTime = 1, stayTime = 2, minDelay = 2, maxDelay = 5;
  std::vector<Ref<SceneObject>> birdList;
  /// A bird flies from a start point to the end point with the same index, and back.
  std::vector<Ref<SceneObject>> startPoints, endPoints;

  SceneObject* FlyingBird() const { return bird; }       ///< the bird that came out last
  void DisplayBird();
  void DisplayOver();
  void Initialize() override;
  void OnDestroy() override;

 private:
  Sequence sequence;
  InvokeHelper::Handle currentInvoke;
  Ref<SceneObject> bird;
};

}  // namespace QX::Vesk::Core
