#pragma once
#include <string>

namespace engine {

/// Keeps an edition from running twice over the same files. Who starts it a second time calls the first one to the
/// front instead.
class SingleInstance {
 public:
  enum class Answer { Came, Ended, None };

  explicit SingleInstance(std::string folder) : folder(std::move(folder)) {}
  SingleInstance(const SingleInstance&) = delete;
  ~SingleInstance();
  bool Take();             ///< false while another one has it; it is free again when that one ends, however it does
  /// Waits until the other one has heard it. If that ends instead, this one has taken its place.
  Answer CallOther(double seconds);
  bool WasCalled() const;  ///< once a call

 private:
  std::string CallFile() const { return folder + "call"; }
  std::string folder;      // with a slash behind
  int lock = -1;
};

}  // namespace engine
