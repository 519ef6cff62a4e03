/*
 * Plays one tween on an object's position, rotation or scale, set up from the described fields.
 * Play resumes an active tween and otherwise calls Restart, which puts the target back to its
 * first placement and builds a new tween.
 */
#include "game/core/scenes/props/TweenAnimation.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(TweenAnimation::Kind) {
  static const EnumInfo info("Kind", {{"Move", 0}, {"Turn", 1}, {"Scale", 2}});
  return info;
}

void TweenAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("target", target)("kind", kind)("to", to)("relative", relative)("seconds", seconds)("delay", delay)("ease", ease);
  d("loops", loops)("thereAndBack", thereAndBack)("playOnStart", playOnStart);
  d("Play", &TweenAnimation::Play)("Pause", &TweenAnimation::Pause)("Restart", &TweenAnimation::Restart)("Kill", &TweenAnimation::Kill);
}

void TweenAnimation::Start() {
  if (playOnStart) Play();
}

void TweenAnimation::Play() {
  if (tween.IsActive()) tween.Play();
  else Restart();
}

void TweenAnimation::Restart() {
  tween.Kill();
  SceneObject* moved = target ? target.Get() : &Owner();
  // Stored only once, so that a restart halfway doesn't take the current placement as the
  // beginning. With a relative move of 2 from x = 1, each run goes from 1 to 3.
  if (!first) first = {moved->LocalPosition(), moved->LocalScale(), moved->LocalRotation()};
  switch (kind) {
    case Kind::Move:
      moved->SetLocalPosition(first->position);
      tween = tween::MoveLocal(moved, to, seconds);
      break;
    case Kind::Turn:
      moved->SetLocalRotation(first->rotation);
      tween = tween::RotateLocal(moved, to, seconds, relative ? TurnKind::Relative : TurnKind::Shortest);
      break;
    case Kind::Scale:
      moved->SetLocalScale(first->scale);
      tween = tween::Scale(moved, to, seconds);
      break;
  }
  // A turn already got its relative mode as a TurnKind above.
  if (relative && kind != Kind::Turn) tween.SetRelative();
  tween.SetEase(ease).SetDelay(delay).SetLoops(loops, thereAndBack ? LoopKind::Yoyo : LoopKind::Restart);
}

}  // namespace QX::Vesk::Core
