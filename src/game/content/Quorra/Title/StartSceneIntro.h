#pragma once
#include <functional>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/world/AnimationEventRecevier.h"

namespace engine {
class Camera;
class ClipPlayer;
}  // namespace engine
namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

class StartSceneAnimal;

/// The intro of the title screen: the camera moves down, the shopping centre's door opens, and three friends walk out.
class StartSceneIntro : public Component, public IAnimationEventListener {
  DESCRIBED(StartSceneIntro, Component, "QX.Vesk.Quorra.StartSceneIntro")
 public:
  enum class IntroState { Ready = 0, MovingCamera = 1, AnimatingAnimal = 2, Finished = 3 };
  using Action = std::function<void()>;

  Action OnIntroCompleted;
  Ref<Camera> introCamera;
  Ref<SceneObject> cameraStartPoint, cameraEndPoint;
  float cameraTransitionTime = 1;
  Ref<StartSceneAnimal> brollo, grumbo, girl;
  Ref<OstrelSVGAnimator> door;
  Ref<ClipPlayer> animalAnimation;  ///< needs an AnimationEventRecevier on the same object

  void Play(Action completeDelegate);
  void Skip(bool sendCompleteEvent);  ///< jumps to the end; if `sendCompleteEvent` is false, `OnIntroCompleted` isn't called
  bool IsPlaying() const { return currentState != IntroState::Finished; }
  IntroState State() const { return currentState; }

  // The clip that moves the friends calls the first two functions.
  void OnBrolloMoveInFinish();
  void OnAnimalMoveInFinish();
  void PlayDoorAnimation();
  void NotifyIntroCompleted();

  void Awake() override { SetUp(); }
  void Update() override;
  void OnDestroy() override { cameraTween.Kill(); }

 private:
  void SetUp();
  void WalkIn();

  IntroState currentState = IntroState::Ready;
  Tween cameraTween;
  bool canPlayDoorAnimation = true, isPlayingAnimation = false, isSetUp = false;
};

}  // namespace QX::Vesk::Quorra
