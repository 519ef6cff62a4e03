#pragma once
#include <array>
#include <functional>
#include <memory>
#include <vector>

#include "engine/objects/SceneObject.h"
#include "engine/time/Tween.h"

namespace engine {

/// Changes a value for a tween. `way` is 0 at the start and 1 at the goal. Back and elastic eases leave this range.
class Motion {
 public:
  virtual ~Motion() = default;
  /// Reads the starting value. Called once, before the first Apply.
  virtual void Begin(bool relative) = 0;
  /// `rounds`: the number of finished rounds in an incremental loop, otherwise 0.
  virtual void Apply(float way, int rounds) = 0;
  /// Starts the same change again from the current value.
  virtual void StartFromCurrent() {}
  /// Undoes all calls of StartFromCurrent: the next Apply starts from the first starting value again.
  virtual void Restore() {}
  virtual int Waypoint() const { return -1; }  ///< index of the last point of a path that was reached; -1: none
  Ref<SceneObject> object;
};

struct TweenCalls {
  enum Kind { Start, Update, StepComplete, Complete, Kill, Count };
  std::array<std::function<void()>, Count> on;
  std::function<void(int)> waypoint;
  unsigned changes = 0;
};

/// The contents of a sequence, sorted by time. Each part is either a tween or a callback.
struct Timeline {
  struct Part {
    double at = 0;
    std::shared_ptr<TweenState> tween;
    std::function<void()> call;
    bool passed = false;  // for callbacks and tweens without duration: true once they were played

    double Length() const;
  };
  std::vector<Part> parts;
  double now = 0;
  double joinAt = 0;  // start time of the last appended tween
};

struct TweenState {
  double duration = 0;  // seconds of one round
  double delay = 0;
  int loops = 1;
  LoopKind loopKind = LoopKind::Restart;
  Ease ease = Ease::Default;
  bool relative = false, from = false, realTime = false, paused = false;

  double time = 0;  // seconds since the beginning of the delay
  int round = 0;    // number of finished rounds
  int waypoint = -1;
  bool begun = false;     // true once the starting value was read
  bool started = false;   // true once the delay is over
  bool turns = false;     // true between two rounds: one is over, but the next hasn't begun
  bool startsFromCurrent = false;  // true if the next round of an incremental sequence starts from the current value
  bool complete = false;
  bool over = false;
  unsigned moves = 0;     // rises when `time` is set or the tween ends; compared before and after each callback

  std::unique_ptr<Motion> motion;      // null for a sequence or a mere delay
  std::unique_ptr<Timeline> timeline;  // null unless this is a sequence
  std::unique_ptr<TweenCalls> calls;
  std::unique_ptr<Curve> curve;        // replaces the ease if set
  TweenState* sequence = nullptr;
  Ref<Object> target;
  const void* address = nullptr;       // address of `target`, kept after its destruction
  const void* id = nullptr;

  bool Endless() const { return loops < 0; }
  /// Returns the seconds of one round. Endless rounds take at least a millisecond, or a step would never end.
  double Round() const { return Endless() && duration < 0.001 ? 0.001 : duration; }
  double Length() const { return delay + duration * loops; }  // in seconds; not for endless tweens
  bool Gone() const { return target.Lost() || (motion && motion->object.Lost()); }
  bool Freed() const { return target.Freed() || (motion && motion->object.Freed()); }
  void SetTarget(Object* o) { target = o; address = o ? dynamic_cast<const void*>(o) : nullptr; }
  TweenState& Root() { return sequence ? sequence->Root() : *this; }
};

inline double Timeline::Part::Length() const { return tween ? tween->Length() : 0; }

}  // namespace engine
