/*
 * Sets each listed tree swinging between two mirrored angles with an endless tween. Start does so
 * if playOnStart is set, otherwise a call of PlayIdleAnimation does, and activeTweeners keeps the
 * handles for OnDestroy.
 */
#include "game/core/scenes/props/TreeAnimation.h"

#include "engine/math/Random.h"

namespace QX::Vesk::Core {

void TreeAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("trees", trees)("highTrees", highTrees)("treeRotation", treeRotation)("highTreeRotation", highTreeRotation)("playOnStart", playOnStart);
  d("PlayIdleAnimation", &TreeAnimation::PlayIdleAnimation);
}

void TreeAnimation::Start() {
  if (playOnStart) PlayIdleAnimation();
}

void TreeAnimation::PlayIdleAnimation() {
  for (auto& tree : trees) if (tree) StartWaveTween(tree, treeRotation);
  for (auto& tree : highTrees) if (tree) StartWaveTween(tree, highTreeRotation);
}

void TreeAnimation::StartWaveTween(SceneObject* model, float rotation) {
  const float side = Random::Range(0.0f, 1.0f) > 0.5f ? 1 : -1;
  // The tree starts at one end of its swing: with rotation 5, side 1 and a factor of 1.2, it is
  // set to 6 degrees and then sways to -6 and back.
  const float angle = side * Random::Range(0.8f, 1.2f) * rotation;
  const float seconds = Random::Range(3.0f, 4.0f), delay = Random::Range(0.0f, 0.5f);
  model->SetLocalAngle(angle);
  activeTweeners.push_back(tween::RotateLocal(model, {0, 0, -angle}, seconds)
                               .SetEase(Ease::InOutQuad)
                               .SetLoops(-1, LoopKind::Yoyo)
                               .SetDelay(delay));
}

void TreeAnimation::OnDestroy() {
  for (auto& tween : activeTweeners) tween.Kill();
}

}  // namespace QX::Vesk::Core
