#pragma once
#include <functional>
#include <vector>

#include "engine/math/Color.h"
#include "engine/math/Curve.h"
#include "engine/math/Vec.h"
#include "engine/objects/SceneObject.h"
#include "engine/time/Ease.h"

namespace engine {

enum class LoopKind { Restart, Yoyo, Incremental };
enum class TurnKind {
  Shortest,  ///< the near way to the given angle
  Full,      ///< to the given number as it stands, so 720 turns twice
  Relative,  ///< by the given degrees
};

/// A change over time. This is a light handle: everything on it is harmless once the tween is over.
/// A tween starts by itself in the next tween phase and reads its starting value then. A tween whose
/// target is gone ends without a call. It runs on while its target is inactive.
///
///     tween::Move(lid, {0, 2}, 0.3f).SetEase(Ease::OutBack).OnComplete([=] { ... });
///
/// Callbacks may kill, complete or start any tween, their own included.
class Tween {
 public:
  Tween() = default;
  Tween SetEase(Ease ease);
  Tween SetEase(Curve curve);
  Tween SetOvershoot(float overshoot);       ///< of the back eases
  Tween SetDelay(float seconds);             ///< before the first round only
  Tween SetLoops(int count, LoopKind kind = LoopKind::Restart);  ///< -1: for ever
  Tween SetRelative();                       ///< the goal is added to the start
  Tween SetFrom();                           ///< jumps to the goal and comes back to where it was
  Tween SetRealTime();                       ///< ignores the time scale
  /// The object that Kill, Complete and Pause by target go by; move, turn and scale set their own.
  Tween SetTarget(Object* target);
  Tween SetId(const void* id);               ///< any address, as a second target

  // Each replaces the earlier one of its kind.
  Tween OnStart(std::function<void()> f);
  Tween OnUpdate(std::function<void()> f);
  Tween OnStepComplete(std::function<void()> f);  ///< after each round
  Tween OnComplete(std::function<void()> f);
  Tween OnKill(std::function<void()> f);
  Tween OnWaypoint(std::function<void(int)> f);   ///< of a path

  void Play();
  void Pause();
  void Restart();
  void Complete();                 ///< jumps to the end and calls OnComplete; endless ones go on
  void Kill(bool complete = false);///< stays where it is and calls nothing but OnKill
  void GoTo(float seconds, bool play = false);
  bool IsActive() const;           ///< not yet over, even if paused
  bool IsPlaying() const;
  bool IsComplete() const;
  float Elapsed() const;
  float Duration() const;          ///< of one round

 protected:
  friend class TweenEngine;
  explicit Tween(unsigned id) : id(id) {}
  unsigned id = 0;
};

/// Tweens one after another and side by side. A tween put in one no longer runs by itself, but killing
/// by its target still reaches it: what belongs to the target leaves the sequence.
class Sequence : public Tween {
 public:
  static Sequence Create();
  Sequence Append(Tween t);
  Sequence Join(Tween t);                    ///< starts with the last appended one
  Sequence Prepend(Tween t);
  Sequence Insert(float at, Tween t);
  Sequence AppendInterval(float seconds);
  Sequence PrependInterval(float seconds);
  Sequence AppendCallback(std::function<void()> f);
  Sequence InsertCallback(float at, std::function<void()> f);

 private:
  using Tween::Tween;
  friend class TweenEngine;
};

namespace tween {

Tween Value(std::function<float()> get, std::function<void(float)> set, float to, float seconds);
Tween Value(std::function<Vec3()> get, std::function<void(Vec3)> set, Vec3 to, float seconds);
Tween Value(std::function<Color()> get, std::function<void(Color)> set, Color to, float seconds);

Tween Move(SceneObject* o, Vec3 to, float seconds);
Tween MoveX(SceneObject* o, float to, float seconds);
Tween MoveY(SceneObject* o, float to, float seconds);
Tween MoveLocal(SceneObject* o, Vec3 to, float seconds);
Tween MoveLocalX(SceneObject* o, float to, float seconds);
Tween MoveLocalY(SceneObject* o, float to, float seconds);
/// Adds its way to wherever the object is, so that several can run at once.
Tween MoveBy(SceneObject* o, Vec3 by, float seconds);
Tween Turn(SceneObject* o, float degrees, float seconds, TurnKind kind = TurnKind::Shortest);
Tween TurnLocal(SceneObject* o, float degrees, float seconds, TurnKind kind = TurnKind::Shortest);
Tween Rotate(SceneObject* o, Vec3 euler, float seconds, TurnKind kind = TurnKind::Shortest);
Tween RotateLocal(SceneObject* o, Vec3 euler, float seconds, TurnKind kind = TurnKind::Shortest);
Tween Scale(SceneObject* o, Vec3 to, float seconds);
Tween Scale(SceneObject* o, float to, float seconds);

/// To a place in hops: straight along, and in each hop a parabola up and down.
Sequence Jump(SceneObject* o, Vec3 to, float height, int hops, float seconds);
Sequence JumpLocal(SceneObject* o, Vec3 to, float height, int hops, float seconds);

enum class PathKind { Straight, Curved };  ///< curved: Catmull-Rom through all points
/// From where the object is through all points. `lookAhead` above 0 turns it towards the way ahead.
Tween Path(SceneObject* o, std::vector<Vec3> points, float seconds, PathKind kind = PathKind::Straight, float lookAhead = 0);
Tween PathLocal(SceneObject* o, std::vector<Vec3> points, float seconds, PathKind kind = PathKind::Straight);

/// Knocks it in a direction, from which it swings back like on a spring.
Tween PunchPosition(SceneObject* o, Vec3 by, float seconds, int vibrato = 10, float elasticity = 1);
Tween PunchTurn(SceneObject* o, Vec3 euler, float seconds, int vibrato = 10, float elasticity = 1);
Tween PunchScale(SceneObject* o, Vec3 by, float seconds, int vibrato = 10, float elasticity = 1);
Tween ShakePosition(SceneObject* o, Vec3 strength, float seconds, int vibrato = 10, float randomness = 90);
Tween ShakeTurn(SceneObject* o, Vec3 euler, float seconds, int vibrato = 10, float randomness = 90);

/// A callback after a while, which lives and dies like a tween.
Tween Delayed(float seconds, std::function<void()> f);

// By target, within sequences as well. Each gives the number of tweens it met.
int Kill(const void* target, bool complete = false);
int Complete(const void* target);
int Pause(const void* target);
int Play(const void* target);
bool IsTweening(const void* target);
int KillAll(bool complete = false);
/// Jumps to every end. Callbacks inside sequences are passed over; endless tweens stay as they are.
int CompleteAll();

}  // namespace tween
}  // namespace engine
