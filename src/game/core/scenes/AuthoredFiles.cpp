#include "game/core/scenes/AuthoredFiles.h"

#include "engine/data/Asset.h"
#include "engine/data/Complaints.h"
#include "engine/data/Files.h"
#include "engine/time/Loop.h"
#include "game/core/scenes/DefaultDataAuthor.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/portals/DoorAuthor.h"
#include "game/core/scenes/save/SaveDataManager.h"

namespace QX::Vesk::Core {

std::map<std::string, std::string> AuthoredFiles::Make() {
  std::map<std::string, std::string> files{{Resources::Folder() + DoorAuthor::fileName, DoorAuthor::MakeDoors()}};
  for (auto& edition : EnumOf(Games{}).members) {
    Loop::Reset();
    if (!VeskGameName::SelectEdition(edition.name)) continue;
    if (auto defaults = DefaultDataAuthor::MakeDefaultData())
      files[SaveDataManager::DefaultDataFile()] = SaveDataManager::DefaultDataText(*defaults);
  }
  Loop::Reset();
  return files;
}

bool AuthoredFiles::Write() {
  Complaints errors(Log::Level::Error);
  const auto files = Make();
  if (!errors.Take().empty()) return false;
  bool written = true;
  for (auto& [file, text] : files)
    if (Files::Read(file) != text) written = Files::Write(file, text) && written;
  Resources::Clear();
  return written;
}

std::vector<std::string> AuthoredFiles::OutOfDate() {
  std::vector<std::string> names;
  for (auto& [file, text] : Make())
    if (Files::Read(file) != text) names.push_back(Resources::ShownName(file));
  return names;
}

}  // namespace QX::Vesk::Core
