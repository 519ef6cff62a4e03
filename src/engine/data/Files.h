#pragma once
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// Reads and writes files safely. New content goes to a temporary file, which then replaces the old file in one step. After a
/// crash, the file is either old or new, never half written.
class Files {
 public:
  static std::optional<std::string> Read(const std::string& file);
  /// Creates the folder if needed. On failure, logs an error, returns false and leaves the old file unchanged.
  static bool Write(const std::string& file, std::string_view content);
  static bool Exists(const std::string& file);
  static bool Delete(const std::string& file);
  static bool MakeFolder(const std::string& folder);
  /// Returns the sorted names of the folder's entries with this ending.
  static std::vector<std::string> List(const std::string& folder, std::string_view ending = {});
};

}  // namespace engine
