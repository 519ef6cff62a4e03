#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/CallStack.h"
#include "engine/data/Log.h"

namespace QX::Base {

/// The latest lines of the log, from all threads, for the console.
class LogHistory {
 public:
  static constexpr int MaxLines = 600;
  struct Line { Log::Level level; std::string text; engine::CallStack calls; };
  static void Listen();          ///< from now on; once is enough
  static std::vector<Line> Latest(int count);  ///< oldest first
  static long long Count();      ///< of all lines so far
  static std::string Text();      ///< each line with who wrote it
};

}  // namespace QX::Base
