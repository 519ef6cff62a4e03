/*
 * Passes log lines to one shared handler if a shared flag is set or the line is an error. Enable
 * and Disable keep a list of owner types, and the flag stays set while the list has entries. The
 * flag starts set although the list is empty, so lines are written until a Disable leaves no
 * owner.
 */
#include "common/logging/QXLogger.h"

#include <algorithm>

namespace {
constexpr std::string_view OwnTag = "<color=green>QXLogger</color>";
bool IsError(LogType type) { return type != LogType::Log && type != LogType::Warning; }
// Without a dot, rfind returns npos and adding 1 wraps to 0, which keeps the whole name.
std::string ShortName(std::string_view type) { return std::string(type.substr(type.rfind('.') + 1)); }
}  // namespace

void QXLogger::Enable(std::string_view ownerType) {
  if (ownerType.empty()) return;
  // An owner is listed once, so a single Disable undoes repeated calls of Enable.
  if (std::ranges::find(activeOwnerTypes, ownerType) == activeOwnerTypes.end()) activeOwnerTypes.emplace_back(ownerType);
  enabled = true;
  Log(OwnTag, "Logger enabled by " + ShortName(ownerType));
}

void QXLogger::Disable(std::string_view ownerType) {
  std::erase(activeOwnerTypes, ownerType);
  std::string remaining;
  for (auto& type : activeOwnerTypes) remaining += ShortName(type) + ", ";
  // Logged before the flag changes, or the last owner's message would be dropped.
  Log(OwnTag, "Logger disabled by " + ShortName(ownerType) + ", remaining owners: " + remaining);
  enabled = !activeOwnerTypes.empty();
}

void QXLogger::Log(LogType logType, std::string_view message, const Object* context) {
  if (enabled || IsError(logType)) handler.LogFormat(logType, context, message);
}

void QXLogger::Log(LogType logType, std::string_view tag, std::string_view message, const Object* context) {
  if (enabled || IsError(logType)) handler.LogFormat(logType, context, std::string(tag) + ": " + std::string(message));
}

void QXLogger::ResetStatics() {
  activeOwnerTypes.clear();
  enabled = true;
}

void QXLogger::LogException(const std::exception& exception, const Object* context) {
  handler.LogException(exception, context);
}
