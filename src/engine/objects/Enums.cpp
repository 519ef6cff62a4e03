/*
 * Searches the members in the order of definition, so if two share a number, the name of the first
 * is returned.
 */
#include "engine/objects/Enums.h"

#include <algorithm>
#include <cctype>

namespace engine {

std::string EnumInfo::NameOf(int value) const {
  for (auto& m : members) if (m.value == value) return std::string(m.name);
  return std::to_string(value);
}

std::optional<int> EnumInfo::ValueOf(std::string_view member, bool ignoreCase) const {
  // std::tolower is undefined for negative values, hence the casts to unsigned char.
  auto same = [&](char a, char b) { return a == b || (ignoreCase && std::tolower((unsigned char)a) == std::tolower((unsigned char)b)); };
  for (auto& m : members) if (std::ranges::equal(m.name, member, same)) return m.value;
  return std::nullopt;
}

bool EnumInfo::Has(int value) const {
  return std::ranges::any_of(members, [&](auto& m) { return m.value == value; });
}

}  // namespace engine
