#include "game/core/scenes/save/NewerNames.h"

#include <algorithm>
#include <mutex>
#include <vector>

namespace QX::Vesk::Core {
namespace {

constexpr int FirstNewer = 1'000'000;  // unknown names get numbers from here on; known enum members are smaller
std::mutex newerGuard;                 // guards newerNames, as saves are written on another thread
std::vector<std::string> newerNames;

}  // namespace

int NewerNames::Keep(const std::string& name) {
  const std::lock_guard lock(newerGuard);
  const auto known = std::ranges::find(newerNames, name);
  const auto index = known - newerNames.begin();
  if (known == newerNames.end()) newerNames.push_back(name);
  return FirstNewer + static_cast<int>(index);
}

std::optional<std::string> NewerNames::Find(int number) {
  const std::lock_guard lock(newerGuard);
  const int index = number - FirstNewer;
  if (index < 0 || index >= static_cast<int>(newerNames.size())) return {};
  return newerNames[static_cast<size_t>(index)];
}

}  // namespace QX::Vesk::Core
