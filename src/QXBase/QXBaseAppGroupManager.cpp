/*
 * Keeps a JSON list of the maker's installed games in the folder that they share, and a copy of
 * its bundle IDs in memory. Initialize reads the list, drops the games whose data folder is gone,
 * adds the running game and writes the list back. Only then does it fill installedApps, which
 * GetInstalledAppsList hands out, so that list is empty until Initialize has run.
 */
#include "QXBase/QXBaseAppGroupManager.h"

#include <algorithm>

#include "QXBase/Single.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Describe.h"
#include "engine/data/Files.h"
#include "engine/objects/Description.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

using Apps = std::vector<QXBaseIOSAppData>;

void LogLine(const std::string& message) { QXLogger::Log("<color=orange>QXBaseAppGroupManager</color>", message); }
void LogError(const std::string& message) { QXLogger::Log("<color=red>QXBaseAppGroupManager</color>", message); }

/// The content of the file in which the maker's games list themselves.
struct QXBaseAppGroupJSONData : Described {
  Apps appDatas;
  void Describe(Description& d) override { d("appDatas", appDatas); }
};

// A missing file and an unreadable one both give an empty list, so Initialize then writes a new
// file with just this game. The text preset in `error` is for JSON that parses but isn't an
// object, such as a list.
QXBaseAppGroupJSONData ReadApps(const std::string& file) {
  QXBaseAppGroupJSONData data;
  std::string error = "the file contains no JSON object";
  if (Files::Exists(file)) {
    const std::string text = Files::Read(file).value_or("");
    LogLine("Loading App Groups Data: " + text);
    if (const auto json = Json::Parse(text, &error); json && json->IsObject()) {
      FromJson(data, *json, [](int line, const std::string& what) { LogError("line " + std::to_string(line) + ": " + what); });
      return data;
    }
    LogError("There was a problem loading App Groups Data: " + error);
  }
  LogLine("App Groups Data was null, creating new data.");
  return data;
}

void DropStale(Apps& apps) {
  // Runs from the back, because erasing moves only entries that are already checked. The test
  // comes before the decrement, so the unsigned index stops at 0 instead of wrapping round.
  for (size_t i = apps.size(); i-- > 0;) {
    if (!apps[i].dataPath.empty() && Files::Exists(apps[i].dataPath)) continue;
    LogLine("Removed " + apps[i].bundleID + " from " + QXBaseAppGroupManager::JSONFileName);
    apps.erase(apps.begin() + i);
  }
}

void AddThisApp(Apps& apps) {
  const std::string own = Platform::Current().AppId();
  // A game that is already listed keeps its entry and path. DropStale has to run first: an entry
  // whose folder is gone is then removed there and added here with the current folder.
  if (std::ranges::find(apps, own, &QXBaseIOSAppData::bundleID) != apps.end()) return;
  apps.push_back({own, Platform::Current().DataFolder()});
  LogLine("Added App Data for " + own + " into App Group Data.");
}

}  // namespace

void QXBaseIOSAppData::Describe(Description& d) { d("bundleID", bundleID)("dataPath", dataPath); }

QXBaseAppGroupManager& QXBaseAppGroupManager::Instance() { return Single<QXBaseAppGroupManager>::Get(); }
std::string QXBaseAppGroupManager::GetSharedFolderPath() { return Platform::Current().AppGroupFolder(); }

void QXBaseAppGroupManager::Initialize() {
  // Cleared before the early returns, so that a repeated call neither lists games twice nor keeps
  // an old list.
  installedApps.clear();
  Platform& device = Platform::Current();
  if (device.System() != OperatingSystem::IOS && device.InstallationKind() != Installation::Editor) return;
  const std::string folder = GetSharedFolderPath();
  if (folder.empty()) return LogLine(std::string("Shared folder path is null. App is not part of the group: ") + AppGroupName);

  const std::string file = folder + "/" + JSONFileName;
  auto data = ReadApps(file);
  DropStale(data.appDatas);
  AddThisApp(data.appDatas);
  // A failed write is only logged. The list in memory is still filled for this session.
  if (!Files::Write(file, ToJson(data).Write())) LogError("Failed to save App Groups Data: " + file + " can't be written");
  std::string list = "Apps in App Group:\n";
  for (auto& app : data.appDatas) {
    installedApps.push_back(app.bundleID);
    list += std::to_string(installedApps.size()) + ". " + app.bundleID + "\n";
  }
  LogLine(list);
}

}  // namespace QX::Base
