#pragma once
#include <functional>
#include <memory>
#include <vector>

#include "engine/math/Color.h"
#include "engine/math/Curve.h"
#include "engine/math/Vec.h"
#include "engine/objects/SceneObject.h"
#include "engine/time/Ease.h"

namespace engine {

struct TweenState;

enum class LoopKind {
  Restart,      ///< every round begins where the first one did
  Yoyo,         ///< there and back; each way is a round
  Incremental,  ///< every round goes on from where the last one ended
};
enum class TurnKind {
  Shortest,  ///< the near way to the given angle
  Full,      ///< to the given number as it stands, so 720 turns twice
  Relative,  ///< by the given degrees
};

/// A change over time. This is a light handle: everything on it is harmless once the tween is over.
/// A tween starts by itself in the next tween phase and reads its starting value then. A tween whose
/// target is gone ends without a call; within the frame of the destruction it can still be completed. It
/// runs on while its target is inactive.
///
///     tween::Move(lid, {0, 2}, 0.3f).SetEase(Ease::OutBack).OnComplete([=] { ... });
///
/// Callbacks may kill, complete or start any tween, their own included; a tween is already over when its
/// OnComplete runs. A callback that throws is logged with the target's path and the tween goes on as if
/// it had returned. A value's getter or setter that throws is logged too, but ends the tween: it would
/// fail again in every step.
class Tween {
 public:
  Tween() = default;
  Tween SetEase(Ease ease);
  Tween SetEase(Curve curve);
  Tween SetDelay(float seconds);             ///< before the first round only
  Tween SetLoops(int count, LoopKind kind = LoopKind::Restart);  ///< -1: for ever
  Tween SetRelative();                       ///< the goal is added to the start
  /// Jumps to the goal, in the next tween phase whatever the delay, and comes back to where it was.
  Tween SetFrom();
  Tween SetRealTime();                       ///< ignores the time scale
  /// The object that Kill, Complete and Pause by target go by; move, turn and scale set their own.
  Tween SetTarget(Object* target);
  Tween SetId(const void* id);               ///< any address, as a second target

  // Each replaces the earlier one of its kind.
  Tween OnStart(std::function<void()> f);         ///< after the delay
  Tween OnUpdate(std::function<void()> f);
  Tween OnStepComplete(std::function<void()> f);  ///< after each round
  Tween OnComplete(std::function<void()> f);
  Tween OnKill(std::function<void()> f);          ///< last of all, after OnComplete or when killed
  Tween OnWaypoint(std::function<void(int)> f);   ///< a path reached the point of that number, from 0

  void Play();
  void Pause();
  void Restart();                  ///< from the old starting value, delay included
  /// Jumps to the end and calls OnComplete; in a sequence, all callbacks still to come, each once.
  /// Endless ones go on.
  void Complete();
  void Kill(bool complete = false);///< stays where it is and calls nothing but OnKill
  void GoTo(float seconds, bool play = false);  ///< seconds as in Elapsed
  bool IsActive() const;           ///< not yet over, even if paused
  bool IsPlaying() const;
  bool IsComplete() const;         ///< came to its end, and was not killed before
  float Duration() const;          ///< of one round
  bool operator==(const Tween& o) const { return state == o.state; }  ///< the same tween, not an equal one

 protected:
  friend class TweenEngine;
  explicit Tween(std::shared_ptr<TweenState> state) : state(std::move(state)) {}
  std::shared_ptr<TweenState> state;
};

/// Tweens one after another and side by side. A tween put in one no longer runs by itself, but killing
/// or completing by its target still reaches it. A sequence whose tweens all belong to the target counts
/// as the target's own; from one shared with other targets, only the target's tweens leave. A sequence
/// that has lost all its tweens ends. Pausing a tween of it pauses the whole.
///
/// Set delays and loops of a tween before it goes in. When a sequence loops, its tweens begin and complete
/// anew in every round; on the way back of a yoyo only the callbacks put in by themselves are called.
class Sequence : public Tween {
 public:
  Sequence() = default;
  static Sequence Create();
  Sequence Append(Tween t);
  Sequence Join(Tween t);                    ///< starts with the last appended one
  Sequence Prepend(Tween t);
  Sequence Insert(float at, Tween t);
  Sequence AppendInterval(float seconds);    ///< a pause
  Sequence PrependInterval(float seconds);
  Sequence AppendCallback(std::function<void()> f);
  Sequence InsertCallback(float at, std::function<void()> f);

 private:
  explicit Sequence(std::shared_ptr<TweenState> state) : Tween(std::move(state)) {}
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
Tween MoveLocalBy(SceneObject* o, Vec3 by, float seconds);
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
/// From where the object is through all points, at an even pace. `lookAhead` above 0 turns its right side
/// towards the point that lies so far ahead, as a part of the whole path: 0.01.
Tween Path(SceneObject* o, std::vector<Vec3> points, float seconds, PathKind kind = PathKind::Straight,
           float lookAhead = 0);
Tween PathLocal(SceneObject* o, std::vector<Vec3> points, float seconds, PathKind kind = PathKind::Straight);

/// Knocks it in a direction, from which it swings back like on a spring, `vibrato` times a second. With
/// elasticity 0 it never swings to the other side. It ends exactly where it began, as do the shakes.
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
/// Jumps to every end. Callbacks put into sequences are passed over; endless tweens stay as they are.
int CompleteAll();

}  // namespace tween
}  // namespace engine
