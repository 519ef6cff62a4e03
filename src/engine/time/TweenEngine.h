#pragma once
#include "engine/time/TweenState.h"

namespace engine {

/// The internals of Tween: stores and advances all tweens.
class TweenEngine {
 public:
  /// Which callbacks are called when a tween moves to another time.
  enum class Hear {
    All,
    Once,        ///< callbacks are only called for the last of several rounds
    TweensOnly,  ///< like `Once`, but without the callbacks that were added to sequences
    Nothing,
  };
  /// How much of a tween or sequence belongs to a target. `None`: it has other targets. `Free`: it has no target.
  enum class Share { Free, None, Some, All };

  static Tween Add(double seconds, std::unique_ptr<Motion> motion, Ease ease = Ease::Default);
  static const std::shared_ptr<TweenState>& StateOf(const Tween& t) { return t.state; }
  static std::vector<std::shared_ptr<TweenState>> Running();
  static void Update();
  static void Reset();

  /// Moves a tween to a time, in seconds from the beginning of its delay. Callbacks may change or end the tween meanwhile.
  static void MoveTo(TweenState& t, double time, Hear hear);
  /// Goes back to the start without callbacks. In an incremental sequence, `first` selects the start of the first round instead of
  /// the current one.
  static void Rewind(TweenState& t, bool first);
  static void Complete(TweenState& t, Hear hear);
  /// Ends a tween where it is. If it was the last one of its sequence, the sequence ends, too.
  static void End(TweenState& t, bool callKill);
  static Share ShareOf(const TweenState& t, const void* target);

 private:
  // A result of false means that a callback or an exception has ended or moved the tween.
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

/// Logs the exception that is being handled. `where` names the callback.
void LogTweenException(const TweenState& t, const char* where);

}  // namespace engine
