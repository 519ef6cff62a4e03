#include "game/core/scenes/save/AreaNumbers.h"

#include <algorithm>

#include "engine/objects/Description.h"

namespace QX::Vesk::Core {
namespace {

/// Returns how many names two paths have in common, in the same order. 0 if their last names differ.
int Likeness(std::string_view path, std::string_view saved) {
  const auto takeLast = [](std::string_view& from) {
    const size_t slash = from.rfind('/');
    const auto last = from.substr(slash + 1);  // the whole path if it has no slash
    from = slash == from.npos ? "" : from.substr(0, slash);
    return last;
  };
  if (takeLast(path) != takeLast(saved)) return 0;
  int alike = 1;
  while (!saved.empty()) {
    const auto wanted = takeLast(saved);
    for (auto rest = path; !rest.empty();)
      if (takeLast(rest) == wanted) {
        path = rest;
        ++alike;
        break;
      }
  }
  return alike;
}

}  // namespace

void AreaNumbers::Piece::Describe(Description& d) { d("name", name)("areas", areas); }

void AreaNumbers::Describe(Description& d) {
  DataAsset::Describe(d);
  d("things", things)("places", places);
}

std::shared_ptr<AreaNumbers> AreaNumbers::Load() {
  // Receives the error message if the file is missing, as in assets for tests. The message isn't logged then.
  std::string isMissing;
  return std::dynamic_pointer_cast<AreaNumbers>(Resources::Load(Info(), location, &isMissing));
}

int AreaNumbers::Find(const Names& inUse, const std::string& saved) {
  if (saved.empty()) return -1;
  if (const auto same = std::ranges::find(inUse, saved); same != inUse.end()) return static_cast<int>(same - inUse.begin());
  int found = -1, best = 0;
  for (size_t i = 0; i < inUse.size(); ++i) {
    const int alike = Likeness(inUse[i], saved);
    if (alike == 0 || alike < best) continue;
    found = alike > best ? static_cast<int>(i) : -1;
    best = alike;
  }
  return found;
}

}  // namespace QX::Vesk::Core
