#pragma once
#include <array>
#include <functional>
#include <memory>
#include <vector>

#include "engine/objects/SceneObject.h"
#include "engine/time/Tween.h"

namespace engine {

/// What a tween changes. `way` runs from 0 to 1, already eased; back and elastic eases leave that range.
class Motion {
 public:
  virtual ~Motion() = default;
  /// Reads where the thing is. Called when time first reaches the tween.
  virtual void Begin(bool relative) = 0;
  /// `rounds` counts the finished rounds that this one builds on.
  virtual void Apply(float way, int rounds) = 0;
  /// The same way once more, from where the thing is now.
  virtual void GoOn() {}
  /// Forgets all GoOns.
  virtual void Restore() {}
  virtual int Waypoint() const { return -1; }  ///< the last one reached
  Ref<SceneObject> object;
};

struct TweenCalls {
  enum Kind { Start, Update, StepComplete, Complete, Kill, Count };
  std::array<std::function<void()>, Count> on;
  std::function<void(int)> waypoint;
  unsigned changes = 0;
};

/// What is in a sequence, by time. A part is a tween or a callback.
struct Timeline {
  struct Part {
    double at = 0;
    std::shared_ptr<TweenState> tween;
    std::function<void()> call;
    bool passed = false;  // for parts that take no time

    double Length() const;
  };
  std::vector<Part> parts;
  double now = 0;
  double joinAt = 0;  // where the last appended tween starts
};

struct TweenState {
  double duration = 0;  // of one round
  double delay = 0;
  int loops = 1;
  LoopKind loopKind = LoopKind::Restart;
  Ease ease = Ease::Default;
  bool relative = false, from = false, realTime = false, paused = false;

  double time = 0;  // from the beginning of the delay
  int round = 0;    // finished ones
  int waypoint = -1;
  bool begun = false;     // the starting value is read
  bool started = false;   // the delay is over
  bool turns = false;     // a round is over and the next one has not begun
  bool goesOn = false;    // in the next round of an incremental sequence
  bool complete = false;
  bool over = false;
  unsigned moves = 0;     // tells a move that a callback has begun another one, or ended the tween

  std::unique_ptr<Motion> motion;      // none in sequences and mere delays
  std::unique_ptr<Timeline> timeline;  // of a sequence
  std::unique_ptr<TweenCalls> calls;
  std::unique_ptr<Curve> curve;        // instead of the ease
  TweenState* sequence = nullptr;      // that it is in
  Ref<Object> target;
  const void* address = nullptr;       // of the target
  const void* id = nullptr;

  bool Endless() const { return loops < 0; }
  /// Endless rounds take some time, or there would be no end of them within a step.
  double Round() const { return Endless() && duration < 0.001 ? 0.001 : duration; }
  double Length() const { return delay + duration * loops; }  // of a finite one
  bool Gone() const { return target.Lost() || (motion && motion->object.Lost()); }
  bool Freed() const { return target.Freed() || (motion && motion->object.Freed()); }
  void SetTarget(Object* o) { target = o; address = o ? dynamic_cast<const void*>(o) : nullptr; }
  TweenState& Root() { return sequence ? sequence->Root() : *this; }
};

inline double Timeline::Part::Length() const { return tween ? tween->Length() : 0; }

}  // namespace engine
