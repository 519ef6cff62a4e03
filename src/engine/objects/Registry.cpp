/*
 * Finds classes by full name first, then by short name. Only pointers and views are stored, so
 * each ClassInfo must outlive the tables.
 */
#include "engine/objects/Registry.h"

#include <algorithm>
#include <unordered_map>

namespace engine {
namespace {
struct Tables {
  std::vector<const ClassInfo*> all;
  std::unordered_map<std::string_view, const ClassInfo*> byName;
  std::unordered_map<std::string_view, const ClassInfo*> byShortName;  // null if several classes have the name
};
Tables& Get() {
  static Tables tables;
  return tables;
}
}  // namespace

void Registry::Add(const ClassInfo& info) {
  auto& t = Get();
  // Without this return, a class added twice would clash with its own short name.
  if (!t.byName.emplace(info.name, &info).second) return;
  t.all.push_back(&info);
  auto [at, added] = t.byShortName.emplace(info.ShortName(), &info);
  // The null entry stays, as otherwise a third class could claim the ambiguous name.
  if (!added) at->second = nullptr;
}

const ClassInfo* Registry::Find(std::string_view name) {
  auto& t = Get();
  if (auto at = t.byName.find(name); at != t.byName.end()) return at->second;
  auto at = t.byShortName.find(name);
  return at != t.byShortName.end() ? at->second : nullptr;
}

const std::vector<const ClassInfo*>& Registry::All() { return Get().all; }

}  // namespace engine
