#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/CallStack.h"
#include "engine/data/Log.h"

namespace QX::Base {

/// Keeps the latest log lines of all threads for the developers' console.
class LogHistory {
 public:
  static constexpr int MaxLines = 600;
  struct Line { Log::Level level; std::string text; engine::CallStack calls; };
  static void Listen();          ///< starts keeping lines
  static std::vector<Line> Latest(int count);  ///< the oldest line first
  static long long Count();      ///< number of lines so far, including those no longer kept
  static std::string Text();      ///< all kept lines, each followed by its call stack
};

}  // namespace QX::Base
