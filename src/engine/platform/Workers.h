#pragma once
#include <functional>
#include <string>
#include <vector>

namespace engine {

/// Runs independent jobs in separate processes, as many at a time as there are processors.
class Workers {
 public:
  /// `work` runs in its own process. It gets a new, empty folder for files, and returns the lines of its report.
  struct Job {
    std::string name;
    std::function<std::vector<std::string>(const std::string& folder)> work;
  };
  /// Returns the reports of all jobs in their order. If a job crashes, its report says so.
  static std::vector<std::string> Run(const std::vector<Job>& jobs);
};

}  // namespace engine
