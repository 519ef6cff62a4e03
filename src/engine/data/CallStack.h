#pragma once
#include <string>
#include <vector>

namespace engine {

/// The function calls that led to Take(), the innermost first. Text() looks up their names, which takes time.
struct CallStack {
  std::vector<void*> calls;
  static CallStack Take(int without = 0);  ///< leaves out the `without` innermost calls
  std::string Text() const;                ///< one line for each call
};

}  // namespace engine
