#include "engine/platform/Locale.h"

#include <algorithm>
#include <cctype>
#include <cstdlib>

namespace engine {

Locale Locale::Parse(std::string_view name) {
  const std::string_view variant = name.find('@') == name.npos ? "" : name.substr(name.find('@') + 1);
  name = name.substr(0, name.find_first_of(".@"));
  const std::string_view language = name.substr(0, name.find('_'));
  const bool known = (language.size() == 2 || language.size() == 3) &&
                     std::ranges::all_of(language, [](unsigned char c) { return std::islower(c); });
  if (!known) return {};  // "C", "POSIX" or nonsense

  Locale locale{std::string(language), {}};
  if (name.size() == language.size() + 3) locale.country = name.substr(language.size() + 1);
  if (language == "zh") {
    const bool traditional = locale.country == "TW" || locale.country == "HK" || locale.country == "MO";
    locale.language = traditional ? "zh-Hant" : "zh-Hans";
  }
  if (language == "sr") locale.language = variant == "latin" ? "sr-Latn" : "sr-Cyrl";
  return locale;
}

Locale Locale::OfUser() {
  for (const char* variable : {"LC_ALL", "LC_MESSAGES", "LANG"})
    if (const char* value = std::getenv(variable); value && *value) return Parse(value);
  return {};
}

}  // namespace engine
