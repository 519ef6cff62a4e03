#pragma once
#include <string>
#include <string_view>

namespace engine {

struct Locale {
  std::string language = "en";  ///< ISO code, followed by the script if the language has several: "zh-Hans"
  std::string country;          ///< ISO code, such as "DE"; empty if unknown

  /// Reads the user's language and country from the usual environment variables. Of several listed languages, takes the first one
  /// that the game supports.
  static Locale OfUser();
  /// Tells whether the game supports a language. Null: it supports all.
  static inline bool (*isSpoken)(const std::string& language) = nullptr;
  static Locale Parse(std::string_view name);  ///< reads names such as "zh_TW.UTF-8" or "sr_RS@latin"
};

}  // namespace engine
