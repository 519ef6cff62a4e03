#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

/// Lets trees sway in the wind, each at its own pace.
class TreeAnimation : public Component {
  DESCRIBED(TreeAnimation, Component, "QX.Vesk.Core.TreeAnimation")
 public:
  std::vector<Ref<SceneObject>> trees, highTrees;
  float treeRotation = 5, highTreeRotation = 2;  ///< degrees to each side
  bool playOnStart = false;                   ///< false: PlayIdleAnimation must be called
  void PlayIdleAnimation();
  void StartWaveTween(SceneObject* model, float rotation);
  void Start() override;
  void OnDestroy() override;

 private:
  std::vector<Tween> activeTweeners;
};

}  // namespace QX::Vesk::Core
