#pragma once
#include <optional>

#include "engine/time/Tween.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// A motion described in a scene: a swing that swings, a lid that lifts, a sign that grows and shrinks.
class TweenAnimation : public Component {
  DESCRIBED(TweenAnimation, Component, "QX.Vesk.Core.TweenAnimation")
 public:
  enum class Kind { Move, Turn, Scale };
  friend const EnumInfo& EnumOf(Kind);

  Ref<SceneObject> target;        ///< empty: its own object
  Kind kind = Kind::Move;
  Vec3 to;                        ///< below the parent; a turn in degrees about each axis
  bool relative = false;          ///< `to` is added to where it was; else a turn takes the near way
  float seconds = 1, delay = 0;
  Ease ease = Ease::Default;
  int loops = 1;                  ///< -1: for ever
  bool thereAndBack = false;      ///< each way is one loop
  bool playOnStart = false;

  void Play();                    ///< goes on from where it was paused; else begins
  void Pause() { tween.Pause(); }
  void Restart();                 ///< from where the target was before the first time
  void Kill() { tween.Kill(); }   ///< it stays where it is
  bool IsPlaying() const { return tween.IsPlaying(); }

  void Start() override;
  void OnDestroy() override { Kill(); }

 private:
  struct Placement {
    Vec3 position, scale;
    Quaternion rotation;
  };
  std::optional<Placement> first;  // of the target before the first time
  Tween tween;
};

}  // namespace QX::Vesk::Core
