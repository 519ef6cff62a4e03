/*
 * Compares dotted version numbers. The public methods give Ask a test for the order they want, and
 * Ask calls Compare, which takes one part at a time from both versions with TakePart. Invalid text
 * travels up as an exception to Ask, which logs it and answers false.
 */
#include "QXBase/versions/QXBaseVersionChecker.h"

#include <algorithm>
#include <compare>
#include <stdexcept>
#include <string_view>

#include "common/logging/QXLogger.h"
#include "engine/data/Numbers.h"
#include "engine/platform/Platform.h"

namespace {

/// Removes the first part of the version and returns it. Returns 0 if there is none, so 2 equals 2.0.0.
int TakePart(std::string_view& version) {
  if (version.empty()) return 0;
  const auto part = version.substr(0, version.find('.'));
  // Removes the dot as well. The last part has no dot, so min keeps the length within the text:
  // "2.10" becomes "10", then "".
  version.remove_prefix(std::min(part.size() + 1, version.size()));
  if (const auto number = engine::Numbers::Read<int>(part)) return *number;
  throw std::invalid_argument("\"" + std::string(part) + "\" is no number");
}

/// Compares two versions up to the first difference. The parts after it aren't checked.
std::strong_ordering Compare(std::string_view current, std::string_view target) {
  // Checked before the loop, as TakePart would read an empty version as 0.
  if (current.empty() || target.empty()) throw std::invalid_argument("one of the versions is empty");
  // Runs until both are used up: for 2.1 and 2.1.3 it compares 2 with 2, 1 with 1 and 0 with 3, so
  // the first is lower.
  while (!current.empty() || !target.empty())
    if (const auto order = TakePart(current) <=> TakePart(target); order != 0) return order;
  return std::strong_ordering::equal;
}

template <class Answer> bool Ask(const std::string& current, const std::string& target, Answer answer) {
  try {
    // Identical texts count as equal without being read, so they raise no error even if they are
    // empty or no numbers.
    return answer(current == target ? std::strong_ordering::equal : Compare(current, target));
  } catch (const std::exception& e) {
    QXLogger::LogError("QXBaseVersionChecker", "Exception when comparing versions: Current: " + current + " Target: " + target + "\n" + e.what());
    return false;
  }
}

}  // namespace

bool QXBaseVersionChecker::IsVersionEqualOrHigher(const std::string& currentVersion, const std::string& targetVersion) {
  return Ask(currentVersion, targetVersion, [](auto order) { return order >= 0; });
}
bool QXBaseVersionChecker::IsVersionHigher(const std::string& currentVersion, const std::string& targetVersion) {
  return Ask(currentVersion, targetVersion, [](auto order) { return order > 0; });
}
bool QXBaseVersionChecker::IsEqualOrHigheriOSVersionThan(const std::string& targetVersion) {
  auto& device = engine::Platform::Current();
  return device.System() == engine::OperatingSystem::IOS && IsVersionEqualOrHigher(device.SystemVersion(), targetVersion);
}
