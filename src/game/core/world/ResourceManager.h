#pragma once
#include <map>
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/objects/Template.h"

namespace QX::Vesk::Core {

/// Loads the game's managers and catalogues by path, and keeps them in memory:
///
///     ResourceManager::GetObject<FoodManager>("Managers/FoodManager")               a data asset
///     ResourceManager::GetObject("Managers/ItemSoundManager")                       a template
///     ResourceManager::GetObject<ItemDraggableVisualEffects>("Managers/Effects")    a component on a template's root
///
/// Returns null if there is no such file, or if it contains something else.
class ResourceManager {
 public:
  static std::shared_ptr<Template> GetObject(const std::string& path);
  template <class T> static auto GetObject(const std::string& path) {
    if constexpr (std::is_convertible_v<T*, Asset*>) return std::dynamic_pointer_cast<T>(Get(T::Info(), path));
    else return FindOnTemplate<T>(Get(Template::Info(), path));
  }
  template <class T> static auto LoadObject(const std::string& path) {
    if constexpr (std::is_convertible_v<T*, Asset*>) return std::dynamic_pointer_cast<T>(Load(T::Info(), path));
    else return FindOnTemplate<T>(Load(Template::Info(), path));
  }
  /// Returns the data asset at the path T::location, or an empty one if it is missing.
  template <class T> static T& Catalogue() {
    static std::weak_ptr<T> known;  // weak, as the cache owns the asset
    if (const auto found = known.lock()) return *found;
    if (const auto loaded = GetObject<T>(T::location)) return known = loaded, *loaded;
    static T nothing;
    return nothing;
  }
  static void ClearLoadedAssets();

 private:
  template <class T> static const T* FindOnTemplate(const std::shared_ptr<Asset>& asset) {
    auto* t = dynamic_cast<Template*>(asset.get());
    return t ? t->Get<T>() : nullptr;  // stays valid, as the cache keeps the template
  }
  static std::shared_ptr<Asset> Get(const ClassInfo& kind, const std::string& path);
  static std::shared_ptr<Asset> Load(const ClassInfo& kind, const std::string& path);
  static inline std::string defaultSearchPath;
  static inline std::map<std::string, std::shared_ptr<Asset>> _loadedObjects;
};

}  // namespace QX::Vesk::Core
