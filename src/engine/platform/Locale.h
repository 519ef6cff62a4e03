#pragma once
#include <string>
#include <string_view>

namespace engine {

/// The language and country that the device's user chose, from the usual environment variables.
struct Locale {
  std::string language = "en";  ///< ISO code, with the script where a language has several: "zh-Hans"
  std::string country;          ///< "DE"; empty when unknown

  /// Where the user lists several languages, it is the first that the program speaks.
  static Locale OfUser();
  static inline bool (*isSpoken)(const std::string& language) = nullptr;  ///< without it all are
  static Locale Parse(std::string_view name);  ///< "zh_TW.UTF-8", "sr_RS@latin"
};

}  // namespace engine
