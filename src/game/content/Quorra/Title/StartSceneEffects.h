#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/title/StartSceneFlash.h"

namespace engine { class SortingGroup; }

namespace QX::Vesk::Quorra {

/// A white flash that covers the title screen when its intro is skipped.
class StartSceneFlash : public Core::StartSceneFlash {
  NAMED(StartSceneFlash, Core::StartSceneFlash, "QX.Vesk.Quorra.StartSceneFlash")
};

/// A searchlight that swings to `targetAngle` and back forever.
class StartSceneRotatingLamp : public Component {
  DESCRIBED(StartSceneRotatingLamp, Component, "QX.Vesk.Quorra.StartSceneRotatingLamp")
 public:
  static constexpr float duration = 2;
  float targetAngle = 0;
  void Start() override;
  void OnDestroy() override { tween::Kill(&Owner()); }
};

/// Draws a friend behind the door until he has come out and is lower on the screen than `changeReference`.
class StartSceneAnimalSortingHelper : public Component {
  DESCRIBED(StartSceneAnimalSortingHelper, Component, "QX.Vesk.Quorra.StartSceneAnimalSortingHelper")
 public:
  Ref<SceneObject> changeReference;
  int updatedOrder = 0;
  void Start() override;
  void Update() override;

 private:
  bool updated = false;
};

}  // namespace QX::Vesk::Quorra
