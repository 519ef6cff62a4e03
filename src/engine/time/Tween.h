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
  Restart,      ///< each round begins at the same value as the first
  Yoyo,         ///< back and forth; each direction counts as one round
  Incremental,  ///< each round begins where the last one ended
};
enum class TurnKind {
  Shortest,  ///< turns to the given angle in the shorter direction
  Full,      ///< turns as far as the numbers say: from 0 to 720 means two full turns
  Relative,  ///< turns by the given degrees
};

/// An animation of a value, such as an object's position. This is only a handle; all calls are harmless once the tween is over.
///
/// A tween starts by itself in the next tween phase of the loop. It reads its starting value then, or after its delay. It also runs
/// while its target is inactive. If the target is destroyed, the tween ends without callbacks, but can still be completed until the
/// end of that step.
///
///     tween::Move(lid, {0, 2}, 0.3f).SetEase(Ease::OutBack).OnComplete([=] { ... });
///
/// Callbacks may end, complete or start any tween, even their own. A tween is already over when its OnComplete is called.
/// Exceptions are logged with the target's path. After one in a callback, the tween goes on. One in a value's getter or setter ends
/// the tween, as it would come again in every step.
class Tween {
 public:
  Tween() = default;
  Tween SetEase(Ease ease);
  Tween SetEase(Curve curve);
  Tween SetDelay(float seconds);             ///< seconds before the first round; later rounds have no delay
  Tween SetLoops(int count, LoopKind kind = LoopKind::Restart);  ///< number of rounds; -1: endless
  Tween SetRelative();                       ///< the goal is added to the starting value
  /// Swaps start and goal: the value first jumps to the goal, and after the delay, moves back to where it was.
  Tween SetReversed();
  Tween SetRealTime();                       ///< ignores the time scale
  /// Sets the object by which tween::Kill, Complete and Pause find this tween. Tweens such as tween::Move do this themselves.
  Tween SetTarget(Object* target);
  Tween SetId(const void* id);               ///< any address by which tween::Kill and the like find this tween, too

  // Each call replaces the earlier callback of the same kind.
  Tween OnStart(std::function<void()> f);         ///< called after the delay
  Tween OnUpdate(std::function<void()> f);
  Tween OnStepComplete(std::function<void()> f);  ///< called after each round
  Tween OnComplete(std::function<void()> f);
  Tween OnKill(std::function<void()> f);          ///< called last, after OnComplete or when the tween is killed
  Tween OnWaypoint(std::function<void(int)> f);   ///< called when a path reaches one of its points, with the point's index

  void Play();
  void Pause();
  void Restart();                  ///< goes back to the first starting value and repeats the delay
  /// Jumps to the end and calls OnComplete. A sequence also calls all callbacks that are still to come, each once. Endless tweens
  /// go on.
  void Complete();
  /// Ends the tween at its present value and calls OnKill. With `complete`, calls Complete() first.
  void Kill(bool complete = false);
  /// Jumps to a time, in seconds from the end of the delay. Pauses there unless `play` is true.
  void GoTo(float seconds, bool play = false);
  bool IsActive() const;           ///< true until the tween is over, even while it is paused
  bool IsPlaying() const;
  bool IsComplete() const;         ///< true if it has reached its end, false if it was killed before
  float Duration() const;          ///< seconds of one round
  bool operator==(const Tween& o) const { return state == o.state; }

 protected:
  friend class TweenEngine;
  explicit Tween(std::shared_ptr<TweenState> state) : state(std::move(state)) {}
  std::shared_ptr<TweenState> state;
};

/// Plays several tweens one after another or at the same time. Pausing one of them pauses the whole sequence. The sequence ends when
/// all of them are killed, or lose their targets before they end.
///
/// Set a tween's delay and loops before you add it. When a sequence loops, its tweens call their callbacks in each round. On the
/// way back of a yoyo, they only call OnUpdate, but the sequence's own callbacks are called.
class Sequence : public Tween {
 public:
  Sequence() = default;
  static Sequence Create();
  Sequence Append(Tween t);
  Sequence Join(Tween t);                    ///< starts together with the last appended tween
  Sequence Prepend(Tween t);
  Sequence Insert(float at, Tween t);
  Sequence AppendInterval(float seconds);    ///< adds a pause at the end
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
/// Adds to the object's current position, so that several of these tweens can run at once.
Tween MoveBy(SceneObject* o, Vec3 by, float seconds);
Tween MoveLocalBy(SceneObject* o, Vec3 by, float seconds);
Tween Turn(SceneObject* o, float degrees, float seconds, TurnKind kind = TurnKind::Shortest);
Tween TurnLocal(SceneObject* o, float degrees, float seconds, TurnKind kind = TurnKind::Shortest);
Tween Rotate(SceneObject* o, Vec3 euler, float seconds, TurnKind kind = TurnKind::Shortest);
Tween RotateLocal(SceneObject* o, Vec3 euler, float seconds, TurnKind kind = TurnKind::Shortest);
Tween Scale(SceneObject* o, Vec3 to, float seconds);
Tween Scale(SceneObject* o, float to, float seconds);

/// Moves the object to a point in several hops of the same height.
Sequence Jump(SceneObject* o, Vec3 to, float height, int hops, float seconds);
Sequence JumpLocal(SceneObject* o, Vec3 to, float height, int hops, float seconds);

enum class PathKind { Straight, Curved };  ///< `Curved` is a smooth line through all points, a Catmull-Rom spline
/// Moves the object from its position through all points. The distances between them don't change its speed. If `lookAhead` isn't
/// 0, the object's right side points to a spot ahead on the path: 0.01 is a hundredth of the path.
Tween Path(SceneObject* o, std::vector<Vec3> points, float seconds, PathKind kind = PathKind::Straight,
           float lookAhead = 0);
Tween PathLocal(SceneObject* o, std::vector<Vec3> points, float seconds, PathKind kind = PathKind::Straight);

/// Pushes the object, which then swings back and forth, less and less. `vibrato`: swings per second; back and forth are two. With
/// elasticity 0, the object only swings in the direction of the push. Punches and shakes end exactly where they began.
Tween PunchPosition(SceneObject* o, Vec3 by, float seconds, int vibrato = 10, float elasticity = 1);
Tween PunchTurn(SceneObject* o, Vec3 euler, float seconds, int vibrato = 10, float elasticity = 1);
Tween PunchScale(SceneObject* o, Vec3 by, float seconds, int vibrato = 10, float elasticity = 1);
Tween ShakePosition(SceneObject* o, Vec3 strength, float seconds, int vibrato = 10, float randomness = 90);
Tween ShakeTurn(SceneObject* o, Vec3 euler, float seconds, int vibrato = 10, float randomness = 90);

/// Calls `f` after some seconds. This can be paused or killed like any tween.
Tween Delayed(float seconds, std::function<void()> f);

// Functions for all tweens of a target, also within sequences. An int result is the number of these tweens. A sequence without other
// targets counts as one.
int Kill(const void* target, bool complete = false);
int Complete(const void* target);
int Pause(const void* target);
int Play(const void* target);
bool IsTweening(const void* target);
int KillAll(bool complete = false);
/// Completes all tweens except endless ones. Callbacks that were added to sequences aren't called.
int CompleteAll();

}  // namespace tween
}  // namespace engine
