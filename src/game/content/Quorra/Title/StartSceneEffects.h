#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/title/StartSceneFlash.h"

namespace engine { class SortingGroup; }

namespace QX::Vesk::Quorra {

/// The white flash behind which the title jumps to its end.
class StartSceneFlash : public Core::StartSceneFlash {
  NAMED(StartSceneFlash, Core::StartSceneFlash, "QX.Vesk.Quorra.StartSceneFlash")
};

/// A searchlight that swings to an angle and back for ever.
class StartSceneRotatingLamp : public Component {
  DESCRIBED(StartSceneRotatingLamp, Component, "QX.Vesk.Quorra.StartSceneRotatingLamp")
 public:
  static constexpr float duration = 2;
  float targetAngle = 0;
  void Start() override;
  void OnDestroy() override { tween::Kill(&Owner()); }
};

/// Keeps a figure behind the door until it has come out of it, which is when it stands lower than the reference.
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
