#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Measures how long something takes, and logs it.
class TimeRecorder {
 public:
  struct TimeLabel {
    std::string Name;
    double StartTime = 0;  ///< real seconds since the program's start
  };
  static int StartRecord(const std::string& name);  ///< returns an id for StopRecord()
  static void StopRecord(int id);
  static double GetCurrentTime();
  static void ResetStatics();

 private:
  static std::map<int, TimeLabel> timeLableDictionary;
};

}  // namespace QX::Vesk::Core
