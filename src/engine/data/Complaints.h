#pragma once
#include <string>
#include <vector>

#include "engine/data/Log.h"

namespace engine {

/// Collects what the log complains about, from whatever thread, as long as this lives.
class Complaints {
 public:
  explicit Complaints(Log::Level from = Log::Level::Warning);
  Complaints(const Complaints&) = delete;
  ~Complaints();
  std::vector<std::string> Take();  ///< all since the start or the last call

 private:
  static void Hear(Log::Level level, std::string_view line);
  Log::Level from;
  std::vector<std::string> lines;
};

}  // namespace engine
