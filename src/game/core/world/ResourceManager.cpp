/*
 * Loads assets by path and keeps them in a cache, where shared pointers hold them until
 * ClearLoadedAssets(). Failed loads aren't stored, so the next request tries again.
 */
#include "game/core/world/ResourceManager.h"

#include "engine/data/Log.h"

namespace QX::Vesk::Core {

std::shared_ptr<Asset> ResourceManager::Get(const ClassInfo& kind, const std::string& path) {
  // The key is the path alone, so a cached asset is returned whatever `kind` says. GetObject()
  // therefore checks the type itself.
  const auto cached = _loadedObjects.find(path);
  return cached != _loadedObjects.end() ? cached->second : Load(kind, path);
}

std::shared_ptr<Asset> ResourceManager::Load(const ClassInfo& kind, const std::string& path) {
  std::string problem;
  auto asset = Resources::Load(kind, defaultSearchPath + path, &problem);
  if (!asset) {
    Log::Warning(path + " could not be found. Loading failed. (ResourceManager)");
    return nullptr;
  }
  _loadedObjects.try_emplace(path, asset);
  return asset;
}

std::shared_ptr<Template> ResourceManager::GetObject(const std::string& path) {
  const auto asset = Get(Template::Info(), path);
  auto original = std::dynamic_pointer_cast<Template>(asset);
  if (asset && !original) Log::Error(path + " is no template for scene objects. (ResourceManager)");
  return original;
}

void ResourceManager::ClearLoadedAssets() {
  // Must come before Trim(), as the cache's pointers still keep the assets in use.
  _loadedObjects.clear();
  Resources::Trim();
}

}  // namespace QX::Vesk::Core
