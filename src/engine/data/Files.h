#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Files that must not be lost. A write goes to a temporary file, is synced and takes the old one's place
/// in one step: after a crash there is the old file or the new one, never half of one.
class Files {
 public:
  static std::optional<std::string> Read(const std::string& file);
  /// Makes the folder if need be. False, with a log line: the old file is untouched.
  static bool Write(const std::string& file, std::string_view content);
  static bool Exists(const std::string& file);
  static bool Delete(const std::string& file);
  static bool MakeFolder(const std::string& folder);
  static std::vector<std::string> List(const std::string& folder, std::string_view ending = {});  ///< names, sorted
};

}  // namespace engine
