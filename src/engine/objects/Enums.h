#pragma once
#include <initializer_list>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

namespace engine {

/// The names and numbers of an enum, in the order of its definition. Numbers may have gaps. Next to the enum, declare
/// `const EnumInfo& EnumOf(Fruit);`, and define it in the source file:
///
///     const EnumInfo& EnumOf(Fruit) {
///       static const EnumInfo info("Fruit", {{"Apple", 0}, {"Pear", 10}});
///       return info;
///     }
class EnumInfo {
 public:
  struct Member { std::string_view name; int value; };
  EnumInfo(std::string_view name, std::initializer_list<Member> members) : name(name), members(members) {}

  /// Returns the number as text if the value has no name.
  std::string NameOf(int value) const;
  std::optional<int> ValueOf(std::string_view member, bool ignoreCase = false) const;
  bool Has(int value) const;

  std::string_view name;
  std::vector<Member> members;
};

template <class E> std::string NameOf(E value) { return EnumOf(value).NameOf(static_cast<int>(value)); }
template <class E> std::optional<E> ParseEnum(std::string_view text, bool ignoreCase = false) {
  auto v = EnumOf(E{}).ValueOf(text, ignoreCase);
  return v ? std::optional<E>(static_cast<E>(*v)) : std::nullopt;
}

}  // namespace engine
