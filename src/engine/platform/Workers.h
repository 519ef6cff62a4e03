#pragma once
#include <functional>
#include <string>
#include <vector>

namespace engine {

/// Does independent work in processes of its own, as many at a time as there are processors.
class Workers {
 public:
  /// May use the engine as it likes, with a new, empty folder for the device's files. Its lines are what it has to tell.
  struct Job {
    std::string name;
    std::function<std::vector<std::string>(const std::string& folder)> work;
  };
  /// What all had to tell, in the order of the jobs. Of one that breaks down there is a line that says so.
  static std::vector<std::string> Run(const std::vector<Job>& jobs);
};

}  // namespace engine
