#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Named stopwatches whose times go to the log.
class TimeRecorder {
 public:
  struct TimeLabel {
    std::string Name;
    double StartTime = 0;  ///< real seconds since the program's start
  };
  static int StartRecord(const std::string& name);  ///< 0 to 9999
  static void StopRecord(int id);                   ///< logs the time; nothing for an unknown id
  static double GetCurrentTime();
  static void ResetStatics();

 private:
  static std::map<int, TimeLabel> timeLableDictionary;
};

}  // namespace QX::Vesk::Core
