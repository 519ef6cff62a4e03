#pragma once
#include <optional>
#include <string>

namespace engine {

/// Keeps the game from running twice, even in two editions. A second start calls the first one to the front, tells it which edition
/// to play, and ends.
class SingleInstance {
 public:
  struct Call {
    std::string edition;  ///< empty: the one that is being played
    std::string ticket;   ///< token with which the desktop lets the window come to the front; may be empty
  };
  enum class Answer { Came, Ended, None };

  explicit SingleInstance(std::string folder) : folder(std::move(folder)) {}
  SingleInstance(const SingleInstance&) = delete;
  ~SingleInstance();
  /// Takes the lock that keeps the game from running twice. Returns false if the game is already running. A crash releases the
  /// lock.
  bool Take();
  /// Asks the running game to come to the front, and waits for up to `seconds` until it has noticed. If it ends meanwhile, takes
  /// its lock.
  Answer CallOther(const Call& call, double seconds);
  std::optional<Call> TakeCall() const;  ///< returns the last call, if there is one, and forgets it

 private:
  std::string CallFile() const { return folder + "call"; }
  std::string folder;      // ends with a slash
  int lock = -1;
};

}  // namespace engine
