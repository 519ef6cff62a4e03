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

/// Base class for tests with a random finger. In each round it taps or drags, and then the result is checked. All rounds begin in
/// the same place.
class RandomRounds {
 public:
  struct Options {
    float seconds = 60;  ///< game time; a round that has begun is still finished
    int seed = 1;
  };
  explicit RandomRounds(const Options& options);
  virtual ~RandomRounds() = default;
  /// Call this before each step of the game until it returns true.
  bool Step();
  /// Returns a line for each fault, and each error in the log.
  const std::vector<std::string>& Faults() const { return faults; }

  /// Lets play scripts run this test under the given name, as in "swipes 60 seed 3".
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
  /// Returns a message with the number of faults and the first 20 of them.
  static std::string Told(const std::vector<std::string>& faults);

 protected:
  struct Way {
    Vec2 from, to;   ///< where the finger is put down and lifted, in pixels
    int steps = 3;   ///< duration of this movement, in steps of 1/60 second
    int hold = 0;    ///< steps of rest at `to`, so that nothing is thrown
    int taps = 1;    ///< number of times that the finger does this, about five a second
    int rest = 60;   ///< steps from lifting the finger to the check
  };
  /// Begins a round: notes how things are, and returns the finger's movement. If it returns nothing, it is called again in the next
  /// step.
  virtual std::optional<Way> Begin() = 0;
  /// Ends a round: checks the result, and calls Complain for a fault.
  virtual void End() = 0;
  /// False if it is too early for the check. The round then lasts up to 7 seconds longer.
  virtual bool IsOver() { return true; }
  void Complain(std::string fault);  ///< adds a fault, with the place's name and the finger's movement
  bool HasLeft() const;              ///< true if another scene is open or being loaded

 private:
  static Options ReadOptions(ScriptWords& words);
  bool TryGetReady();
  void ContinueRound();
  Complaints errors;
  std::string home;  // scene in which the test began
  int homeId;        // id of that scene, or 0 if it isn't a place
  std::optional<Way> way;
  int stepsLeft, stepsOfWay = 0, stepsReady = 0, stepsLost = 0;
  std::vector<std::string> faults;
};

}  // namespace QX::Vesk::Core
