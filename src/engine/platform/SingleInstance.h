#pragma once
#include <optional>
#include <string>

namespace engine {

/// Keeps the family's games in one program. Who starts another one calls the first one to the front instead, and tells
/// which game shall be played there.
class SingleInstance {
 public:
  struct Call {
    std::string edition;  ///< empty: whichever is open
    std::string ticket;   ///< by which the desktop lets the window come to the front; may be empty
  };
  enum class Answer { Came, Ended, None };

  explicit SingleInstance(std::string folder) : folder(std::move(folder)) {}
  SingleInstance(const SingleInstance&) = delete;
  ~SingleInstance();
  bool Take();             ///< false while another one has it; it is free again when that one ends, however it does
  /// Waits until the other one has heard it. If that ends instead, this one has taken its place.
  Answer CallOther(const Call& call, double seconds);
  std::optional<Call> Heard() const;  ///< once a call

 private:
  std::string CallFile() const { return folder + "call"; }
  std::string folder;      // with a slash behind
  int lock = -1;
};

}  // namespace engine
