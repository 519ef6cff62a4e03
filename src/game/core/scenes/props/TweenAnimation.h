#pragma once
#include <optional>

#include "engine/time/Tween.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Moves, turns or scales an object as described in a scene file.
class TweenAnimation : public Component {
  DESCRIBED(TweenAnimation, Component, "QX.Vesk.Core.TweenAnimation")
 public:
  enum class Kind { Move, Turn, Scale };
  friend const EnumInfo& EnumOf(Kind);

  Ref<SceneObject> target;        ///< null: this component's object
  Kind kind = Kind::Move;
  Vec3 to;                        ///< the goal, relative to the parent; for a turn, degrees about each axis
  /// True: `to` is added to the starting value. Turns that aren't relative take the shortest way.
  bool relative = false;
  float seconds = 1, delay = 0;
  Ease ease = Ease::Default;
  int loops = 1;                  ///< -1: for ever
  bool thereAndBack = false;      ///< true: every second loop runs backward
  bool playOnStart = false;

  void Play();                    ///< continues a paused animation, or starts a new one
  void Pause() { tween.Pause(); }
  void Restart();                 ///< begins with the target's original position, angle or scale
  void Kill() { tween.Kill(); }   ///< the target stays where it is
  bool IsPlaying() const { return tween.IsPlaying(); }

  void Start() override;
  void OnDestroy() override { Kill(); }

 private:
  struct Placement {
    Vec3 position, scale;
    Quaternion rotation;
  };
  std::optional<Placement> first;  // state of the target before the first animation
  Tween tween;
};

}  // namespace QX::Vesk::Core
