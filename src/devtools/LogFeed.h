#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/data/Log.h"
#include "engine/objects/Event.h"

namespace QXCommon {

/// Every line that the main thread logs, with the calls that led there.
class LogFeed {
 public:
  using Lines = Event<const std::string&, const std::string&, Log::Level>;  ///< the line, a call in each line, how bad it is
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
  static void Hear(Log::Level level, std::string_view line);
  static inline Lines lines;
};

}  // namespace QXCommon
