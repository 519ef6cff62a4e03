/*
 * Keeps downloaded files on disk in one folder per cache key, and relies on the registry to know
 * when each was last used. The first call of Instance brings folder and registry in line with each
 * other. Calls that take an encoded file name decode it once, then use the decoded name for both
 * the path and the registry entry. Writing or reading a file renews its entry. The registry
 * changes only in memory until the program pauses or quits, when it is saved if needed.
 */
#include "QXBase/caching/QXBaseCacher.h"

#include <chrono>
#include <filesystem>
#include <future>

#include "QXBase/Single.h"
#include "QXBase/caching/QXBaseCacherLogHelper.h"
#include "QXBase/threads/QXBaseThreadManager.h"
#include "QXBase/utilities/QXBaseCryptoHelper.h"
#include "QXBase/web/UrlText.h"
#include "engine/data/Files.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

using Logger = QXBaseCacherLogHelper;
QXBaseCacherRegistry& Registry() { return QXBaseCacherRegistry::Instance(); }

/// True if the text is a plain name, which can't lead out of the cache's folder.
bool IsPlainName(const std::string& name) {
  // The length 3 is given because the third forbidden character is a zero, at which a plain C
  // string would end.
  return !name.empty() && name != "." && name != ".." && name.find_first_of(std::string_view("/\\\0", 3)) == name.npos;
}

}  // namespace

QXBaseCacher& QXBaseCacher::Instance() {
  if (instance) return *instance;
  SingleComponent(instance).Initialize();
  return *instance;
}

std::string QXBaseCacher::FileNameFor(const std::string& url) { return QXBaseCryptoHelper::MD5Hash(url); }

std::string QXBaseCacher::GetCacheRootPath() { return Platform::Current().DataFolder() + CacherName; }
std::string QXBaseCacher::GetCachePath(const std::string& cacheKey) {
  return IsPlainName(cacheKey) ? GetCacheRootPath() + "/" + cacheKey : "";
}
// Both parts are checked after decoding, so "a%2Fb", which decodes to "a/b", is refused. An empty
// result means refused, and callers must test for it before they touch the disk.
std::string QXBaseCacher::PathOf(const std::string& cacheKey, const std::string& decodedName) {
  const std::string folder = GetCachePath(cacheKey);
  return folder.empty() || !IsPlainName(decodedName) ? "" : folder + "/" + decodedName + CacheFileExtension;
}
std::string QXBaseCacher::GetCacheFilePath(const std::string& cacheKey, const std::string& fileName) {
  return PathOf(cacheKey, FormDecoded(fileName));
}

// Without a readable registry, the files found on disk are all registered as used just now, so
// their 14 days start again. The cleanup is skipped then, as there are no older times to judge by.
void QXBaseCacher::Initialize() {
  Logger::Log("Initializing");
  if (Registry().LoadRegistry()) return CleanUp();
  Logger::Log("Rebuilding registry");
  Registry().UpdateEntry(ReadCacheContent());
}

// Outdated files must be deleted before the folder is read. Otherwise they would be found without
// an entry and registered again as new. A file that can't be deleted does come back this way, with
// a fresh time.
void QXBaseCacher::CleanUp() {
  Logger::Log("Cleaning up and sanity check");
  Logger::Log("Removing outdated files");
  QXBaseCacherRegistry::Content outdated, missing;
  Registry().ClearOutdatedEntries(outdated);
  for (auto& [key, names] : outdated) for (auto& name : names) RemoveFileFromCache(key, name);

  const auto content = ReadCacheContent();
  Logger::Log("Removing dirty registry entries");
  // Entries whose file is gone from the disk, for example because the system or the user deleted
  // it.
  QXBaseCacherRegistry::Content dirty;
  for (auto& key : Registry().GetRegisteredCacheKeys())
    for (auto& name : Registry().GetRegisteredFileNames(key)) {
      const auto files = content.find(key);
      if (files == content.end() || std::ranges::find(files->second, name) == files->second.end()) dirty[key].push_back(name);
    }
  Logger::Log("Registry dirty entries", dirty);
  Registry().RemoveEntry(dirty);
  // The opposite case: files on disk without an entry, such as those written after the registry
  // was last saved. They count as used now.
  if (Registry().IsEntryRegistered(content, missing)) return;
  Logger::Log("Registering missing entries", missing);
  Registry().UpdateEntry(missing);
}

QXBaseCacherRegistry::Content QXBaseCacher::ReadCacheContent() {
  Logger::Log("Reading cache content");
  QXBaseCacherRegistry::Content content;
  std::error_code error;
  // With an error code, a missing root folder gives an empty loop instead of an exception, so the
  // content is simply empty.
  for (auto& folder : std::filesystem::directory_iterator(GetCacheRootPath(), error)) {
    if (!folder.is_directory(error)) continue;
    const std::string key = folder.path().filename();
    // Cuts off the extension, since the registry holds names without it: "icon.png.qxc" becomes
    // "icon.png".
    for (auto& file : Files::List(folder.path(), CacheFileExtension))
      content[key].push_back(file.substr(0, file.size() - std::string_view(CacheFileExtension).size()));
    // The key exists only if the folder held at least one cache file.
    if (content.contains(key)) continue;
    if (!std::filesystem::remove(folder, error))  // deletes the folder only if it is empty
      Logger::Log("Unable to remove an empty directory from the cache content. Directory name: " + key);
  }
  Logger::Log("Following cache content was found", content);
  return content;
}

// Registry and disk must agree. A file without an entry counts as not cached, and so does an entry
// whose file has vanished.
bool QXBaseCacher::IsCached(const std::string& cacheKey, const std::string& fileName) const {
  const std::string name = FormDecoded(fileName), path = PathOf(cacheKey, name);
  return !path.empty() && Registry().IsEntryRegistered(cacheKey, name) && Files::Exists(path);
}

bool QXBaseCacher::ReadFromCache(const std::string& cacheKey, const std::string& fileName, OnReadComplete onReadComplete) {
  Logger::Log(Logger::Told("Reading from cache", cacheKey, fileName));
  // IsCached decodes the name itself, so it must get the encoded one. Decoding twice would turn
  // "a%2520b" into "a b" instead of "a%20b".
  if (!IsCached(cacheKey, fileName)) return false;
  const std::string name = FormDecoded(fileName);
  StartRoutine(ReadFile(PathOf(cacheKey, name), std::move(onReadComplete)));
  // Renews the entry as soon as the read is started, whether or not the read succeeds later.
  Registry().UpdateEntry(cacheKey, name);
  return true;
}

/// Reads the file on another thread, but calls `onReadComplete` on the main thread, where it may use scene objects.
Routine QXBaseCacher::ReadFile(std::string path, OnReadComplete onReadComplete) {
  auto reading = std::async(std::launch::async, &Files::Read, path);
  // Waits a frame before the first check, then polls without blocking the main thread. Thus `get`
  // below returns at once.
  do co_await NextFrame();
  while (reading.wait_for(std::chrono::seconds(0)) != std::future_status::ready);
  auto bytes = reading.get();
  if (bytes) Logger::Log("Returning a cached file.\n Bytes: " + std::to_string(bytes->size()) + "\n File path: " + path);
  else Logger::Log("Error occurred while reading a cached file.\n File path: " + path + "\n Error returned: the file can't be read");
  if (onReadComplete) onReadComplete(std::move(bytes));
}

bool QXBaseCacher::WriteToCache(const std::string& cacheKey, const std::string& fileName, const std::string& bytes) {
  const std::string size = "\n Bytes: " + std::to_string(bytes.size());
  Logger::Log(Logger::Told("Writing to cache", cacheKey, fileName) + size);
  const std::string name = FormDecoded(fileName), path = PathOf(cacheKey, name);
  // The entry follows only after a successful write, so a failed write adds nothing to the
  // registry.
  if (path.empty() || !Files::Write(path, bytes)) {
    Logger::Log(Logger::Told("Unable to write a file to cache", cacheKey, name) + size);
    return false;
  }
  Registry().UpdateEntry(cacheKey, name);
  return true;
}

void QXBaseCacher::WriteInBackground(const std::string& cacheKey, const std::string& fileName, const SharedBytes& bytes) {
  const std::string name = FormDecoded(fileName), path = PathOf(cacheKey, name);
  if (path.empty()) return Logger::Log(Logger::Told("Unable to write a file to cache", cacheKey, name));
  // Copies everything it captures, as the caller's references may be gone when the thread runs.
  // The registry has no lock, so its update is queued on the main thread, and until then IsCached
  // doesn't report a new file.
  QXBaseThreadManager::RunAsync([=] {
    if (Files::Write(path, bytes.Text())) QXBaseThreadManager::QueueOnMainThread([=] { Registry().UpdateEntry(cacheKey, name); });
  });
}

// Deletes only the file and leaves the registry entry to the caller. A file that doesn't exist
// counts as removed.
bool QXBaseCacher::RemoveFileFromCache(const std::string& cacheKey, const std::string& decodedName) {
  Logger::Log(Logger::Told("Removing a cached file", cacheKey, decodedName));
  const std::string path = PathOf(cacheKey, decodedName);
  if (path.empty()) return false;
  if (!Files::Exists(path) || Files::Delete(path)) return true;
  Logger::Log(Logger::Told("Unable to remove a cached file", cacheKey, decodedName));
  return false;
}

void QXBaseCacher::ClearCache(const std::string& cacheKey) {
  // Runs over a copy of the names. The entries are dropped together afterwards, even if some file
  // couldn't be deleted.
  for (auto& name : Registry().GetRegisteredFileNames(cacheKey)) RemoveFileFromCache(cacheKey, name);
  Registry().EraseRegistryKey(cacheKey);
}

// OnQuit also comes here with `paused` set. An unchanged registry isn't written again.
void QXBaseCacher::OnPause(bool paused) {
  if (!paused) return;
  Logger::Log("Application pause, trying to save registry.");
  if (!Registry().IsRegistrySaved()) Registry().SaveRegistry();
}

}  // namespace QX::Base
