#pragma once
#include <optional>
#include <stdexcept>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Complaints.h"
#include "engine/play/Script.h"
#include "engine/play/ScriptWords.h"

namespace QX::Vesk::Core {

/// What random fingers do for scripts and tests: one round after the other, each a way of one finger and a look at
/// what came of it. Whoever ends up in another place begins the next round at home again.
class RandomRounds {
 public:
  struct Options {
    float seconds = 60;  ///< of the game; the last round is played to its end
    int seed = 1;
  };
  explicit RandomRounds(const Options& options);
  virtual ~RandomRounds() = default;
  /// Before each step of the game; true when it is over.
  bool Step();
  /// What went wrong, one line each, and every error of the log. Empty: all is well.
  const std::vector<std::string>& Faults() const { return faults; }

  /// Scripts know it by this name: "swipes 60 seed 3".
  template <class Rounds> static void AddToScripts(std::string name) {
    Script::AddCommand(std::move(name), [](ScriptWords& words) -> ScriptDeed {
      return [options = ReadOptions(words), play = std::shared_ptr<RandomRounds>()]() mutable {
        if (!play) play = std::make_shared<Rounds>(options);
        if (!play->Step()) return false;
        if (!play->Faults().empty()) throw std::runtime_error(Told(play->Faults()));
        return true;
      };
    });
  }
  /// As a script's complaint: the first faults, and how many there are.
  static std::string Told(const std::vector<std::string>& faults);

 protected:
  struct Way {
    Vec2 from, to;   ///< pixels
    int steps = 3;   ///< from the one to the other
    int hold = 0;    ///< so many steps there, so that nothing is thrown
    int taps = 1;    ///< so often the same, five times a second
    int rest = 60;   ///< steps after it is lifted, before the look
  };
  /// Remembers how things are, and says where the finger goes. Nothing: it asks again in the next step.
  virtual std::optional<Way> Begin() = 0;
  /// Compares, and complains.
  virtual void End() = 0;
  /// Else it waits a little longer.
  virtual bool IsOver() { return true; }
  void Complain(std::string fault);  ///< with the place's name, and where the finger went
  bool HasLeft() const;              ///< another place is there, or on its way

 private:
  static Options ReadOptions(ScriptWords& words);
  bool IsReady();
  void Follow();
  Complaints errors;
  std::string home;  // where it began
  int homeId;        // 0 in a scene to try things in
  std::optional<Way> way;
  int stepsLeft, stepsOfWay = 0, stepsReady = 0, stepsLost = 0;
  std::vector<std::string> faults;
};

}  // namespace QX::Vesk::Core
