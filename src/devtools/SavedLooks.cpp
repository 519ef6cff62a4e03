#include "devtools/SavedLooks.h"

#include <algorithm>

#include "engine/data/Asset.h"
#include "engine/data/Json.h"

namespace QX::Vesk::Core {
namespace {

/// Returns the first text at any depth, such as "hats/Cap" for an element of the list of hats.
std::string NameIn(const Json& json) {
  if (json.IsText()) return json.Text();
  for (auto& [_, member] : json.Members()) if (auto name = NameIn(member); !name.empty()) return name;
  for (auto& item : json.Items()) if (auto name = NameIn(item); !name.empty()) return name;
  return "";
}

/// Returns the first member with this name, at any depth, or the first object that begins with this name, such as
/// {"foodType": "Apple"}. Null if there is neither.
const Json* Find(const Json& json, const std::string& name) {
  if (const Json* member = json.Find(name)) return member;
  if (json.Count() && json.IsObject() && json.Members().front().second.Text() == name) return &json;
  for (auto& [_, member] : json.Members()) if (const Json* found = Find(member, name)) return found;
  for (auto& item : json.Items()) if (const Json* found = Find(item, name)) return found;
  return nullptr;
}

}  // namespace

std::string LooksIn(const std::string& list) {
  const size_t space = list.find(' ');
  const auto file = Json::ReadFile(Resources::Folder() + list.substr(0, space) + ".json");
  const Json* found = file ? Find(*file, list.substr(space + 1)) : nullptr;
  if (found && found->IsObject()) {  // the object contains the list
    const auto inside = std::ranges::find_if(found->Members(), [](auto& member) { return member.second.IsList(); });
    found = inside == found->Members().end() ? nullptr : &inside->second;
  }
  std::string names;
  if (found)
    for (auto& look : found->Items()) {
      std::string name = NameIn(look);
      std::ranges::replace(name, ' ', '_');
      names += (names.empty() ? "" : " ") + name;
    }
  return names;
}

}  // namespace QX::Vesk::Core
