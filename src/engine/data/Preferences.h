#pragma once
#include <string>
#include <string_view>

namespace engine {

/// Small settings by key, kept for this edition of the game in its data folder.
class Preferences {
 public:
  static int GetInt(std::string_view key, int fallback = 0);
  static float GetFloat(std::string_view key, float fallback = 0);
  static std::string GetText(std::string_view key, std::string_view fallback = {});
  static void Set(std::string_view key, int value);
  static void Set(std::string_view key, float value);
  static void Set(std::string_view key, std::string_view value);
  static void Set(std::string_view key, const char* value) { Set(key, std::string_view(value)); }
  static bool Has(std::string_view key);
  static void Delete(std::string_view key);
  /// Writes the file if anything changed; done by itself on pause and at the end.
  static bool Flush();
  static void Forget();  ///< reads anew at the next call
};

}  // namespace engine
