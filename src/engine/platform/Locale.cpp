/*
 * Finds the user's language and country in the environment variables. OfUser picks the variable
 * and walks through the list of preferred languages, and Parse turns each name into a Locale.
 */
#include "engine/platform/Locale.h"

#include <algorithm>
#include <cctype>
#include <cstdlib>
#include <initializer_list>
#include <optional>

namespace engine {

Locale Locale::Parse(std::string_view name) {
  const std::string_view variant = name.find('@') == name.npos ? "" : name.substr(name.find('@') + 1);
  // Cuts off encoding and variant, so "zh_TW.UTF-8" becomes "zh_TW". The variant must be read
  // before this.
  name = name.substr(0, name.find_first_of(".@"));
  const std::string_view language = name.substr(0, name.find('_'));
  const bool known = (language.size() == 2 || language.size() == 3) &&
                     std::ranges::all_of(language, [](unsigned char c) { return std::islower(c); });
  if (!known) return {};  // "C", "POSIX" or an invalid name

  Locale locale{std::string(language), {}};
  // Only an underscore and two more characters count as a country: "de_DE" has 2 + 3 characters.
  // Otherwise it stays empty.
  if (name.size() == language.size() + 3) locale.country = name.substr(language.size() + 1);
  if (language == "zh") {
    const bool traditional = locale.country == "TW" || locale.country == "HK" || locale.country == "MO";
    locale.language = traditional ? "zh-Hant" : "zh-Hans";
  }
  if (language == "sr") locale.language = variant == "latin" ? "sr-Latn" : "sr-Cyrl";
  return locale;
}

Locale Locale::OfUser() {
  const auto chosen = [](std::initializer_list<const char*> variables) -> std::string_view {
    for (const char* variable : variables)
      if (const char* value = std::getenv(variable); value && *value) return value;
    return {};
  };
  const std::string_view locale = chosen({"LC_ALL", "LC_MESSAGES", "LANG"});
  if (locale.empty() || locale == "C" || locale == "POSIX" || locale.starts_with("C.")) return {};  // LANGUAGE is ignored then
  std::optional<Locale> first;
  for (std::string_view list = chosen({"LANGUAGE"}); !list.empty();) {
    const std::string_view name = list.substr(0, list.find(':'));
    // The last name has no colon after it, so the length is limited to what is left; removing more
    // would be undefined.
    list.remove_prefix(std::min(name.size() + 1, list.size()));
    if (name.empty()) continue;
    const Locale next = Parse(name);
    if (!isSpoken || isSpoken(next.language)) return next;
    if (!first) first = next;
  }
  // If the game speaks none of the listed languages, the user's first choice is returned. Without
  // a list, the locale itself decides.
  return first ? *first : Parse(locale);
}

}  // namespace engine
