#pragma once
#include <string>
#include <vector>

#include "engine/data/Log.h"

namespace engine {

/// Collects the messages that any thread logs while this object exists. `from` is the lowest level that is collected.
class Complaints {
 public:
  explicit Complaints(Log::Level from = Log::Level::Warning);
  Complaints(const Complaints&) = delete;
  ~Complaints();
  std::vector<std::string> Take();  ///< returns the messages since the last call

 private:
  static void HandleLine(Log::Level level, std::string_view line);
  Log::Level from;
  std::vector<std::string> lines;
};

}  // namespace engine
