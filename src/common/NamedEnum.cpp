#include "common/NamedEnum.h"

#include <charconv>
#include <stdexcept>

namespace QXCommon {

engine::EnumInfo ReadEnumMembers(std::string_view name, std::string_view members) {
  engine::EnumInfo info(name, {});
  for (int value = 0; !members.empty(); ++value) {
    const std::string_view member = members.substr(0, members.find(','));
    members.remove_prefix(std::min(members.size(), member.size() + 2));
    if (const auto equals = member.find(" = "); equals != member.npos)
      std::from_chars(member.data() + equals + 3, member.data() + member.size(), value);
    if (info.Has(value))  // two members with the same number, perhaps after a merge: a save couldn't tell them apart
      throw std::logic_error(std::string(name) + ": " + std::string(member) + " has the same number as " + info.NameOf(value));
    info.members.push_back({member.substr(0, member.find(' ')), value});
  }
  return info;
}

}  // namespace QXCommon
