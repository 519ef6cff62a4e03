/*
 * Keeps one JSON object of settings in memory and answers lookups by key from it. The first lookup
 * loads it through All() and Fetch(), and Unload() makes the next one load it again.
 */
#include "game/core/scenes/RemoteValues.h"

#include <optional>

#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "engine/platform/Platform.h"

namespace QX::Vesk::Core {
namespace {

std::optional<Json> values;

const Json& Find(std::string_view key) { return RemoteValues::All()[key]; }

}  // namespace

const Json& RemoteValues::All() {
  if (!values) Fetch();
  return *values;
}

void RemoteValues::Fetch(const UserAttributes&, const AppAttributes&) {
  // Starting with an empty object lets a missing or unreadable file give defaults, and keeps All()
  // from trying the file again at each lookup.
  values = Json::Object();
  const std::string file = Platform::Current().DataFolder() + "remote.json";
  if (Files::Exists(file)) {
    std::string error = file + ": the file contains no JSON object";
    auto read = Json::ReadFile(file, &error);
    if (read && read->IsObject()) values = std::move(read);
    else Log::Warning(error);
  }
  // Raised once the values are in place, even without a file, so listeners can read settings at
  // once.
  OnUpdated();
}

void RemoteValues::Unload() { values.reset(); }

std::string RemoteValues::GetText(std::string_view key, std::string_view fallback) { return Find(key).Text(fallback); }
int RemoteValues::GetInt(std::string_view key, int fallback) { return Find(key).Int(fallback); }
bool RemoteValues::GetBool(std::string_view key, bool fallback) { return Find(key).Bool(fallback); }

}  // namespace QX::Vesk::Core
