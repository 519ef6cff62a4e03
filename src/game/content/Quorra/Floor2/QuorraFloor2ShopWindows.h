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

/// A pet that sleeps in a window. A tap wakes it up, happy for two seconds.
class QuorraFloor2PetTap : public Component, public IInitializeable {
  DESCRIBED(QuorraFloor2PetTap, Component, "QX.Vesk.Quorra.QuorraFloor2PetTap")
 public:
  enum class petState { sleeping = 0, happy = 1 };

  Ref<PictureRenderer> faceToSwap;
  std::shared_ptr<Picture> happySVG, sleepSVG;
  Ref<EffectController> effect;  ///< while it sleeps
  std::string soundName;         ///< when it wakes up

  petState CurrentState() const { return currentState; }
  void ReceiveInput();           ///< a tap
  void StartSleep();
  void StartHappy();
  void Initialize() override;

 private:
  petState currentState = petState::sleeping;
  int soundID = -1;
};

/// A neon sign. Each tap stops it as it stands, or lets it go on.
class QuorraFloor2HairSalonNeon : public Component {
  DESCRIBED(QuorraFloor2HairSalonNeon, Component, "QX.Vesk.Quorra.QuorraFloor2HairSalonNeon")
 public:
  Ref<OstrelSVGAnimator> animator;
  void Toggle();
};

}  // namespace QX::Vesk::Quorra

namespace QX::Vesk::Core {

/// Now and then one of its birds comes out, stays for a while, and flies back.
class QuorraFloor2PetShopWindowBirds : public ObjectInitializer {
  DESCRIBED(QuorraFloor2PetShopWindowBirds, ObjectInitializer, "QX.Vesk.Core.QuorraFloor2PetShopWindowBirds")
 public:
  static constexpr float movingDelayTime = 0.5f, movingTime = 1, stayTime = 2, minDelay = 2, maxDelay = 5;
  std::vector<Ref<SceneObject>> birdList;
  std::vector<Ref<SceneObject>> startPoints, endPoints;  ///< one of each makes a route

  SceneObject* FlyingBird() const { return bird; }       ///< the last one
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
