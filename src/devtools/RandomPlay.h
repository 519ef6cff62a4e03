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

/// The random player for scripts and tests: it plays for a while, through doors too, lets all come to rest and
/// tells what is wrong then.
class RandomPlay {
 public:
  struct Options {
    float seconds = 60;
    int seed = 1, fingers = 1;
    float speed = 8;     ///< world units a second
    std::string folder;  ///< for what it writes about errors; empty: the working folder
  };
  explicit RandomPlay(const Options& options);
  ~RandomPlay();
  /// Before each step of the game; true when it is over.
  bool Step();
  /// Every error of the log, and what the inspector finds. Empty: all is well.
  const std::vector<std::string>& Faults() const { return faults; }

  /// Play scripts know it as "random 60 seed 3 fingers 2".
  static void AddToScripts();

 private:
  void KeepPlaying();
  void TapFurniture();  ///< the player itself moves and taps things only
  void LiftTap();
  void ReturnHome();  ///< from a scene that is no place, after a moment
  Options options;
  Complaints errors{Log::Level::Error};
  Ref<QATest> player;
  std::string home;  // where it began
  std::shared_ptr<QXTouch> tap;
  int stepsLeft, stepsOfRest, stepsLost = 0, stepsToTap = 0;
  std::vector<std::string> faults;
};

}  // namespace QX::Vesk::Core
