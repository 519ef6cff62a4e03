/*
 * Finds, reads and caches assets. Load turns the wanted class into a loader's kind and looks up
 * the name in that kind's cache. For a new name, it picks the loader whose file exists, reads the
 * file, and stores the asset or the problem. Later loads are answered from this entry, even after
 * a failure, until Trim or Clear removes it.
 */
#include "engine/data/Asset.h"

#include <algorithm>
#include <unordered_map>

#include "engine/data/AssetReaders.h"
#include "engine/data/Describe.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/objects/Registry.h"

namespace engine {
namespace {

struct Entry {
  std::shared_ptr<Asset> asset;
  std::string problem;
  bool loading = false;
  bool wasUnused = false;  // unused at the last Trim, and not requested since
};
struct State {
  std::vector<Resources::Loader> loaders;
  std::unordered_map<const ClassInfo*, std::unordered_map<std::string, Entry>> loaded;  // by Loader::kind and the asset's name
  std::string folder = VESK_ASSETS;
};
State& S() {
  static State& state = *new State;  // on the heap, so that no destructors run at the end of the program
  return state;
}

// Climbs from the class to its bases, so the nearest one with a loader wins. Subclasses without a
// loader of their own thus share their base's cache.
const ClassInfo* LoaderKind(const ClassInfo& kind) {
  for (auto* k = &kind; k; k = k->parent)
    for (auto& l : S().loaders) if (l.kind == k) return k;
  return nullptr;
}

std::string FileOf(const Resources::Loader& loader, std::string_view name) {
  return S().folder + loader.folder + "/" + std::string(name) + loader.ending;
}

/// Returns the loader that fits the asset's file. If there is no file, returns the kind's first loader and sets `found` to false.
const Resources::Loader* FindLoader(const ClassInfo* kind, std::string_view name, bool& found) {
  const Resources::Loader* first = nullptr;
  // If files with the same name but different endings exist, the loader added first wins.
  for (auto& l : S().loaders) {
    if (l.kind != kind) continue;
    if ((found = Files::Exists(FileOf(l, name)))) return &l;
    if (!first) first = &l;
  }
  return first;
}

}  // namespace

std::shared_ptr<Asset> Resources::Load(const ClassInfo& wanted, std::string_view name, std::string* problem) {
  auto report = [&](const std::string& what) {
    if (problem) *problem = what;
    else Log::Once(Log::Level::Error, what);
  };
  const ClassInfo* kind = LoaderKind(wanted);
  if (!kind) return report("there is no loader for assets of the class " + std::string(wanted.ShortName())), nullptr;

  auto& cache = S().loaded[kind];
  auto [at, isNew] = cache.try_emplace(std::string(name));
  Entry& entry = at->second;  // stays valid when reading the asset adds other entries
  entry.wasUnused = false;
  // The flag is set while `read` runs. If a refers to b and b to a, the inner load of a ends here
  // instead of recursing forever.
  if (entry.loading) return report(std::string(name) + " refers to itself"), nullptr;
  if (isNew) {
    bool found = false;
    // FindLoader can't return null here, as LoaderKind has found a loader of this kind. The copy
    // stays valid even if reading adds loaders and the vector moves.
    const Loader loader = *FindLoader(kind, name, found);
    const std::string file = FileOf(loader, name);
    if (found) {
      entry.loading = true;
      auto asset = loader.read(file);
      entry.loading = false;
      entry.asset = std::move(asset);
      if (!entry.asset) entry.problem = ShownName(file) + " is broken";
    } else {
      entry.problem = ShownName(file) + " is missing";
    }
    if (!entry.asset && loader.standIn) entry.asset = loader.standIn();
    if (entry.asset) entry.asset->name = name;
  }
  // A stored problem is reported at each load, so a caller that passes `problem` also learns of a
  // failure that happened earlier.
  if (!entry.problem.empty()) report(entry.problem);
  // Classes of one kind share a cache, so the name may belong to a sibling of the wanted class.
  // The entry stays, as the asset can still suit other callers.
  if (entry.asset && !entry.asset->GetClass().IsKindOf(wanted)) {
    report(std::string(name) + " is a " + std::string(entry.asset->GetClass().ShortName()) + ", not a " +
           std::string(wanted.ShortName()));
    return nullptr;
  }
  return entry.asset;
}

bool Resources::Exists(const ClassInfo& kind, std::string_view name) {
  bool found = false;
  if (auto* k = LoaderKind(kind)) FindLoader(k, name, found);
  return found;
}

// Say only the cache holds A, and A holds B. One Trim marks A. The next frees A in its first
// round, which leaves B unused, and B goes in the second round.
void Resources::Trim() {
  // The first round frees assets that were already unused at the last Trim. Further rounds free what only these assets had used.
  std::vector<std::shared_ptr<Asset>> unused;  // destroyed after each round, as their destructors may change `loaded`
  bool first = true;
  do {
    unused.clear();
    for (auto& [kind, cache] : S().loaded)
      for (auto at = cache.begin(); at != cache.end();) {
        Entry& entry = at->second;
        // An entry without an asset has a use count of 0, so failures are dropped too and their
        // files can be tried again. An entry that is loading must stay, as Load holds a reference
        // to it.
        if (entry.loading || entry.asset.use_count() > 1) {
          ++at;
        } else if (entry.wasUnused == first) {
          unused.push_back(std::move(entry.asset));
          at = cache.erase(at);
        } else {
          entry.wasUnused = true;
          ++at;
        }
      }
    // From now on, the test above picks unmarked entries, which still had a user in the first
    // round. Those marked in this call stay until the next Trim.
    first = false;
  } while (!unused.empty());
}

// The cache is already empty when the old assets are destroyed, so their destructors can use it.
void Resources::Clear() { const auto old = std::exchange(S().loaded, {}); }

void Resources::AddLoader(Loader loader) { S().loaders.push_back(std::move(loader)); }
const std::vector<Resources::Loader>& Resources::Loaders() { return S().loaders; }
std::string Resources::Folder() { return S().folder; }
std::string Resources::ProjectFolder() { return VESK_ASSETS; }

void Resources::SetFolder(std::string folder) {
  if (!folder.ends_with('/')) folder += '/';
  if (folder == S().folder) return;
  // Entries are known by name alone, so they would otherwise keep standing for files of the old
  // folder.
  Clear();
  S().folder = std::move(folder);
}

std::string Resources::ShownName(const std::string& file) {
  return file.starts_with(S().folder) ? "assets/" + file.substr(S().folder.size()) : file;
}

std::shared_ptr<Asset> ReadDataAsset(const std::string& file) {
  const std::string shown = Resources::ShownName(file);
  std::string error;
  const auto json = Json::ReadFile(file, &error);
  if (!json) return Log::Error(Resources::ShownName(error)), nullptr;
  const std::string type = (*json)["type"].Text();
  const ClassInfo* info = Registry::Find(type);
  // The name may be unknown, or its class may have no create function. The last test is what makes
  // the static_cast below valid.
  if (!info || !info->create || !info->IsKindOf(DataAsset::Info())) {
    Log::Error(shown + ":" + std::to_string((*json)["type"].Line()) + ": \"type\" must be the name of a data asset's class, not \"" + type + "\"");
    return nullptr;
  }
  std::shared_ptr<Asset> asset(static_cast<Asset*>(info->create()));
  FromJson(*asset, *json, [&](int line, const std::string& what) {
    Log::Error(shown + ":" + std::to_string(line) + ": " + what);
  });
  return asset;
}

std::shared_ptr<Asset> ReadTextAsset(const std::string& file) {
  auto text = Files::Read(file);
  if (!text) return nullptr;
  auto asset = std::make_shared<TextAsset>();
  asset->text = std::move(*text);
  return asset;
}

}  // namespace engine
