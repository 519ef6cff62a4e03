#pragma once
#include <string>
#include <vector>

namespace engine {

/// Who called whom, the innermost first. Names cost time, so they are looked up when somebody reads them.
struct CallStack {
  std::vector<void*> calls;
  static CallStack Take(int without = 0);  ///< so many of the innermost left out
  std::string Text() const;                ///< a line for each
};

}  // namespace engine
