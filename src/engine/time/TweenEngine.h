#pragma once
#include "engine/time/TweenState.h"

namespace engine {

/// The inside of Tween: keeps the running ones and moves them.
class TweenEngine {
 public:
  /// Which callbacks a move calls.
  enum class Hear {
    All,
    Once,        ///< when it jumps over whole rounds, only those of the last one
    TweensOnly,  ///< the same without the callbacks put into sequences
    Nothing,
  };
  /// How much of a tween belongs to a target. Free: it has no target at all.
  enum class Share { Free, None, Some, All };

  static Tween Add(double seconds, std::unique_ptr<Motion> motion, Ease ease = Ease::Default);
  static const std::shared_ptr<TweenState>& StateOf(const Tween& t) { return t.state; }
  static std::vector<std::shared_ptr<TweenState>> Running();
  static void Update();  ///< the tween phase
  static void Reset();

  /// Moves it to a time since the beginning of its delay. Callbacks may do anything to it meanwhile.
  static void MoveTo(TweenState& t, double time, Hear hear);
  /// Back to the start without a call; to the very first one, or to that of an incremental round.
  static void Rewind(TweenState& t, bool first);
  static void Complete(TweenState& t, Hear hear);
  /// Ends it where it is. From a sequence it leaves; with the last of its tweens a sequence ends too.
  static void End(TweenState& t, bool callKill);
  static Share ShareOf(const TweenState& t, const void* target);

 private:
  // Those that answer false were stopped by a callback.
  static bool Place(TweenState& t, double within, Hear hear);
  static bool PlayParts(TweenState& t, double to, Hear hear);
  static bool PlayPartsBack(TweenState& t, double to, Hear hear);
  static void PassPart(TweenState& t, size_t index, Hear hear);
  static bool Begin(TweenState& t);
  static void NextRound(TweenState& t);
  static void StartAgain(TweenState& t);
  static void Finish(TweenState& t, Hear hear);
  static void Call(TweenState& t, TweenCalls::Kind kind, Hear hear);
  static void CallKill(TweenState& t, Hear hear);
  static void CallWaypoints(TweenState& t, Hear hear);
};

/// Writes down the exception that is being handled.
void LogTweenException(const TweenState& t, const char* where);

}  // namespace engine
