#pragma once
#include <string>
#include <string_view>

namespace engine {

/// The language and country that the device's user chose, from the usual environment variables.
struct Locale {
  std::string language = "en";  ///< ISO code, with the script where a language has several: "zh-Hans"
  std::string country;          ///< "DE"; empty when unknown

  static Locale OfUser();
  static Locale Parse(std::string_view name);  ///< "zh_TW.UTF-8", "sr_RS@latin"
};

}  // namespace engine
