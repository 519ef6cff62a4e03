#include "engine/data/ReadFrame.h"

namespace engine {

const Json* ReadFrame::Member(const char* name) {
  // First tries the member after the last one found, as most files list the members in the order of the class's fields.
  auto& members = json->Members();
  const int count = static_cast<int>(members.size());
  int at = next;
  if (at >= count || members[at].first != name)
    for (at = count - 1; at >= 0 && members[at].first != name;) --at;
  if (at < 0) return nullptr;
  next = at + 1;
  if (at < 64) used |= std::uint64_t(1) << at;
  return &members[at].second;
}

const char* KindName(const Json& json) {
  constexpr const char* names[] = {"null", "true or false", "a whole number", "a number", "a text", "a list", "an object"};
  return names[static_cast<int>(json.GetKind())];
}

}  // namespace engine
