/*
 * Loads a module's translations on another thread and delivers them on the game's side through a
 * callback. ReadLanguageFile starts one routine for each module key and keeps it in
 * readTasksLookup. The routine works out four paths, lets ReadTables read and parse them in the
 * background, and waits frame by frame for the result. ReadTables works on its own copy of the
 * paths and touches no state of the reader, so it needs no lock.
 */
#include "QXBase/language/QXBaseLanguageFileReader.h"

#include <array>
#include <chrono>
#include <future>

#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "QXBase/language/CatalogueText.h"
#include "QXBase/threads/QXBaseTask.h"
#include "QXBase/utilities/IsBlank.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/time/Clock.h"

namespace QX::Base {
namespace {

using Reader = QXBaseLanguageFileReader;
// Paths of four translations: the module's, the module's for this platform, the game's, the game's for this platform.
using Files4 = std::array<std::string, 4>;

// Only the module's general file is required. The other three count as empty if they can't be
// read.
std::optional<Reader::Tables> ReadTables(Files4 files) {
  const auto normal = Files::Read(files[0]);
  if (!normal) return std::nullopt;
  Reader::Tables tables;
  Reader::ParsePlatformAndGlobalLanguageText(Files::Read(files[1]).value_or(""), *normal, tables.normal);
  Reader::ParsePlatformAndGlobalLanguageText(Files::Read(files[3]).value_or(""), Files::Read(files[2]).value_or(""), tables.custom);
  return tables;
}

}  // namespace

Reader::QXBaseLanguageFileReader() = default;
Reader::~QXBaseLanguageFileReader() {
  // The routines use this reader's members, so they must not go on after it is gone.
  for (auto& [key, task] : readTasksLookup) task->Stop();
}

std::string Reader::GetLanguageFilePath(const std::string& moduleKey, QXBaseLanguage language, bool isCustom, bool isPlatformSpecific) {
  std::string path = moduleKey + "/" + (isCustom ? LanguageFileCustomDirectory : LanguageFileDirectory);
  if (isPlatformSpecific)
    path += std::string(LanguageFilePlatformSpecificDirectory) + "/" + QXBaseRuntimePlatformHelper::GetTargetPlatformString() + "/";
  return path + NameOf(language) + LanguageFileExtension;
}

void Reader::ReadLanguageFile(const std::string& moduleKey, QXBaseLanguage language, OnComplete onComplete) {
  // There is one entry for each module, whatever the language. A new request for the same module
  // takes the place of the earlier one.
  readTasksLookup[moduleKey] = std::make_unique<QXBaseTask>(Read(moduleKey, language, std::move(onComplete)));
}

// The parameters are values, since the routine goes on after its caller has returned and
// references could dangle.
Routine Reader::Read(std::string moduleKey, QXBaseLanguage language, OnComplete onComplete) {
  Files4 files;
  // The index gives the order of Files4: 2 and 3 are the game's own files, and 1 and 3 are those
  // for the platform.
  for (int i = 0; i < 4; ++i) files[i] = Resources::Folder() + "texts/" + GetLanguageFilePath(moduleKey, language, i >= 2, i % 2);
  auto reading = std::async(std::launch::async, &ReadTables, files);
  // Waits for 3 steps, or longer if the disk is slow. Play scripts always wait for 3 steps, so that they run the same each time.
  co_await Frames(3);
  while (!Clock::UsesStepTime() && reading.wait_for(std::chrono::seconds(0)) != std::future_status::ready) co_await NextFrame();
  auto tables = reading.get();
  // The local variable keeps the task alive while the callback runs. The entry goes first, so that
  // the callback can start another read of the same module without replacing this task.
  const auto task = std::move(readTasksLookup[moduleKey]);
  readTasksLookup.erase(moduleKey);
  onComplete(moduleKey, language, std::move(tables));
}

// Blank translations aren't stored, so they leave the key free for a later one.
void Reader::ParseLanguageText(const std::string& languageText, Table& table) {
  for (auto& [key, value] : ReadCatalogue(languageText)) {
    if (table.contains(key))
      QXLogger::LogError("QXBaseLanguageFileReader", "The msgid \"" + key + "\" already exists with a value of \"" + value + "\"");
    else if (!IsBlank(value)) table[key] = value;
  }
}

void Reader::ParsePlatformAndGlobalLanguageText(const std::string& platformText, const std::string& globalText, Table& table) {
  ParseLanguageText(platformText, table);
  // A table of its own keeps a text that is in both catalogues from being logged as a duplicate.
  // The merge then adds only keys that are still missing: with "OK" in both and "Back" only in the
  // general one, "OK" stays the platform's and "Back" is added.
  Table global;
  ParseLanguageText(globalText, global);
  table.merge(global);
}

}  // namespace QX::Base
