#include "game/core/scenes/AuthoredFiles.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <filesystem>

#include "engine/data/Asset.h"
#include "engine/data/Complaints.h"
#include "engine/data/Files.h"
#include "engine/objects/Template.h"
#include "engine/platform/HeadlessPlatform.h"
#include "engine/platform/Workers.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/DefaultDataAuthor.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/SceneUidHelper.h"
#include "game/core/scenes/portals/DoorAuthor.h"

namespace QX::Vesk::Core {
namespace {

namespace fs = std::filesystem;

/// Returns the path of the list of doors. This file is written last, so its date is that of all generated files.
std::string DoorsFile() { return Resources::Folder() + DoorAuthor::fileName; }

bool AreUpToDate() {
  std::error_code error;
  const auto made = fs::last_write_time(DoorsFile(), error), now = fs::file_time_type::clock::now();
  // Files with a date in the future don't count, or they would be newer at every start.
  const auto isNewer = [&](fs::file_time_type time) { return time > made && time <= now; };
  if (error || made > now || isNewer(fs::last_write_time("/proc/self/exe", error))) return false;
  for (auto* folder : {"data", "pictures", "scenes", "templates", "texts"}) {
    const fs::path path = Resources::Folder() + folder;
    if (isNewer(fs::last_write_time(path, error))) return false;
    // Folders count, too: their date changes when a file in them is deleted.
    for (auto& entry : fs::recursive_directory_iterator(path, fs::directory_options::follow_directory_symlink, error))
      if (isNewer(entry.last_write_time(error))) return false;
  }
  return true;
}

Workers::Job MakerOf(std::string name, void (*make)(const std::string& name)) {
  return {name, [name, make](const std::string& folder) {
    Platform::Use(std::make_unique<HeadlessPlatform>(DeviceChoices{.folder = folder}));
    Loop::Reset();
    Resources::Clear();
    Log::Forget();
    Log::SetQuiet(true);
    Complaints errors(Log::Level::Error);
    make(name);
    return errors.Take();
  }};
}

/// Holds a lock on the assets folder, as several games or checks may start at the same moment.
class OnlyOne {
 public:
  OnlyOne() : folder(open(Resources::Folder().c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC)) { if (folder >= 0) flock(folder, LOCK_EX); }
  OnlyOne(const OnlyOne&) = delete;
  ~OnlyOne() { if (folder >= 0) close(folder); }

 private:
  const int folder;
};

/// Writes an empty list of doors if the file is missing or broken, as no place opens without it. Otherwise, the file stays, as other
/// running games may be reading it.
void ProvideDoors() {
  std::string problem;
  const auto doors = std::dynamic_pointer_cast<Template>(Resources::Load(Template::Info(), "places/Doors", &problem));
  if (doors && doors->Get<SceneUidHelper>()) return;
  Files::Write(DoorsFile(), R"({"SceneUidHelper": {}})");
  std::error_code error;
  fs::last_write_time(DoorsFile(), fs::file_time_type(), error);  // a date that AreUpToDate() doesn't accept
}

std::vector<std::string> WriteAll() {
  Resources::Clear();
  ProvideDoors();
  std::vector<Workers::Job> jobs;
  for (auto& edition : EnumOf(Games{}).members)
    jobs.push_back(MakerOf(std::string(edition.name), [](const std::string& name) {
      if (VeskGameName::SelectEdition(name)) DefaultDataAuthor::WriteDefaultData();
    }));
  auto mistakes = Workers::Run(jobs);
  const auto more = Workers::Run({MakerOf(DoorAuthor::fileName, [](const std::string&) { Files::Write(DoorsFile(), DoorAuthor::MakeDoors()); })});
  mistakes.insert(mistakes.end(), more.begin(), more.end());
  std::error_code error;
  fs::last_write_time(DoorsFile(), fs::file_time_type::clock::now(), error);
  Resources::Clear();
  return mistakes;
}

}  // namespace

std::vector<std::string> AuthoredFiles::Write() {
  const OnlyOne lock;
  return WriteAll();
}

void AuthoredFiles::BringUpToDate() {
  if (access(Resources::Folder().c_str(), W_OK) != 0) return;  // read-only installation: the files were generated before
  const OnlyOne lock;
  if (AreUpToDate()) return;
  for (auto& mistake : WriteAll()) Log::Error(mistake);
}

}  // namespace QX::Vesk::Core
