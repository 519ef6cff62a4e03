/*
 * Turns a prefixed id into a normal one by cutting out its first two characters.
 */
#include "game/core/scenes/ids/SaveDataHelper.h"

namespace QX::Vesk::Core {

std::string SaveDataHelper::CreateNormalID(const std::string& specialid) {
  if (IsNormalID(specialid)) return specialid;
  const std::string prefix = specialid.substr(0, 2);
  std::string id = specialid;
  // Later occurrences go too: "S-AS-B" becomes "AB".
  for (size_t at = 0; (at = id.find(prefix, at)) != id.npos;) id.erase(at, prefix.size());
  return id;
}

}  // namespace QX::Vesk::Core
