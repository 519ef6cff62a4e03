#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/data/Log.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// Calls listeners with each line that the main thread logs, and the call stack.
class LogFeed {
 public:
  /// Parameters: the line, the call stack with one call in each line, and the level.
  using Lines = Event<const std::string&, const std::string&, Log::Level>;
  template <class T, class M> static void Add(T* object, M method) {
    Open();
    lines.AddOnce(object, method);
  }
  template <class T, class M> static void Remove(T* object, M method) {
    lines.Remove(object, method);
    if (lines.Empty()) Close();
  }

 private:
  static void Open();
  static void Close();
  static void HandleLine(Log::Level level, std::string_view line);
  static inline Lines lines;
};

}  // namespace QXCommon
