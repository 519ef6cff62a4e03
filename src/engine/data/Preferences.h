#pragma once
#include <string>
#include <string_view>

namespace engine {

/// Small settings in a JSON file. Each edition of the game, such as "ostrel", has its own.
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
  /// Saves changed settings. The engine does this when the game is paused or ends. False if the file can't be written.
  static bool Flush();
  static void Unload();  ///< drops unsaved changes; the next call reads the file again
};

}  // namespace engine
