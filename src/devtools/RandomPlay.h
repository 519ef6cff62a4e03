#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Complaints.h"
#include "engine/objects/Ref.h"

namespace QXCommon { class QXTouch; }

namespace QX::Vesk::Core {

class QATest;

/// Lets the simulated fingers of QATest play at random, even if they open other places. At the end, waits until everything rests,
/// and checks the open place.
class RandomPlay {
 public:
  struct Options {
    float seconds = 60;
    int seed = 1, fingers = 1;
    float speed = 8;     ///< speed of a drag, in units per second
    std::string folder;  ///< folder for logs and screenshots of errors; empty: the working folder
  };
  explicit RandomPlay(const Options& options);
  ~RandomPlay();
  /// Call this before each step of the game until it returns true.
  bool Step();
  /// Returns all errors in the log, and the faults that PlaceInspector found at the end.
  const std::vector<std::string>& Faults() const { return faults; }

  /// Adds the command "random" to play scripts, as in "random 60 seed 3 fingers 2".
  static void AddToScripts();

 private:
  void KeepPlaying();
  void TapFurniture();  ///< taps random furniture, as QATest only taps things and friends
  void LiftTap();
  void ReturnHome();  ///< after 3 seconds in a scene that isn't a place, loads the first scene again
  Options options;
  Complaints errors{Log::Level::Error};
  Ref<QATest> player;
  std::string home;  // scene in which the play began
  std::shared_ptr<QXTouch> tap;
  int stepsLeft, stepsOfRest, stepsLost = 0, stepsToTap = 0;
  std::vector<std::string> faults;
};

}  // namespace QX::Vesk::Core
