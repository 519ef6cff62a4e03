/*
 * Stores settings as one JSON object in the platform's shared folder. Each access reads the file
 * again, so a choice made by another game is seen without a restart. Changes read the whole
 * object, alter one key and write everything back, which keeps the other keys.
 */
#include "QXBase/data/FamilySettings.h"

#include <sys/stat.h>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

std::string File() { return Platform::Current().SharedFolder() + "settings.json"; }

Json All() {
  const auto file = File();
  if (!Files::Exists(file)) return Json::Object();
  // This text serves for JSON that can be read but isn't an object, such as a list.
  std::string error = file + ": the file contains no JSON object";
  if (auto json = Json::ReadFile(file, &error); json && json->IsObject()) return std::move(*json);
  engine::Log::Once(engine::Log::Level::Error, error);
  return Json::Object();
}

}  // namespace

Json FamilySettings::Get(const std::string& key) { return All()[key]; }

void FamilySettings::Set(const std::string& key, Json value) {
  auto all = All();
  all.Set(key, std::move(value));
  Files::Write(File(), all.Write());
}

void FamilySettings::Remove(const std::string& key) {
  auto all = All();
  // Leaving early avoids a needless write, which would change Version although no setting has
  // changed.
  if (!all.Has(key)) return;
  all.Remove(key);
  Files::Write(File(), all.Write());
}

// Joins the file's inode number and its modification time in seconds and nanoseconds, such as "812
// 1700 25". The inode also reveals a file that was replaced by another one. The text is empty
// while the file can't be examined, for instance before the first setting is saved.
std::string FamilySettings::Version() {
  struct stat info;
  if (stat(File().c_str(), &info) != 0) return "";
  return std::to_string(info.st_ino) + " " + std::to_string(info.st_mtim.tv_sec) + " " + std::to_string(info.st_mtim.tv_nsec);
}

}  // namespace QX::Base
