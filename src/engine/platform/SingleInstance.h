#pragma once
#include <string>

namespace engine {

/// Keeps an edition from running twice over the same files. Who starts it a second time calls the first one to the
/// front instead.
class SingleInstance {
 public:
  explicit SingleInstance(std::string folder) : folder(std::move(folder)) {}
  SingleInstance(const SingleInstance&) = delete;
  ~SingleInstance();
  bool Take();           ///< false while another one has it; it is free again when that one ends, however it does
  void CallOther() const;
  bool WasCalled() const;  ///< once a call

 private:
  std::string folder;    // with a slash behind
  int lock = -1;
};

}  // namespace engine
