#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/objects/ClassInfo.h"

namespace engine {

/// Data that is loaded by name from the assets folder, such as a picture. All its users share one object.
class Asset : public Described {
  NAMED(Asset, Described, "Asset")
 public:
  const std::string& Name() const { return name; }  ///< the name that Load was called with, such as "house/wall"

 private:
  friend class Resources;
  std::string name;
};

/// An asset with described fields, read from a JSON file in assets/data: {"type": "SoundInfo", ...}.
class DataAsset : public Asset {
  NAMED(DataAsset, Asset, "DataAsset")
};

/// Loads assets by names such as "house/wall". A missing or broken asset is logged once. Load then returns a placeholder for a
/// Picture or SoundClip, and null for all other kinds.
class Resources {
 public:
  template <class T> static std::shared_ptr<T> Load(std::string_view name) {
    return std::dynamic_pointer_cast<T>(Load(T::Info(), name));
  }
  /// If the asset can't be loaded, `problem` receives an error message. If `problem` is null, the message is logged.
  static std::shared_ptr<Asset> Load(const ClassInfo& kind, std::string_view name, std::string* problem = nullptr);
  /// True if there is a file for the asset. Doesn't load it.
  static bool Exists(const ClassInfo& kind, std::string_view name);
  /// Frees the assets that are unused now and were already unused at the last call. Assets that are soon needed again thus stay
  /// loaded.
  static void Trim();
  static void Clear();

  /// Tells how assets of the class `kind` and its subclasses are loaded. `read` returns null if the file is broken. `standIn` makes
  /// the placeholder for a missing or broken file; it may be null. A kind with several file endings has several loaders.
  struct Loader {
    const ClassInfo* kind;
    std::string folder, ending;
    std::shared_ptr<Asset> (*read)(const std::string& file);
    std::shared_ptr<Asset> (*standIn)();
  };
  static void AddLoader(Loader loader);
  static const std::vector<Loader>& Loaders();
  static std::string Folder();  ///< the assets folder, with a slash at the end
  static void SetFolder(std::string folder);
  static std::string ProjectFolder();  ///< the game's own assets folder, even if SetFolder chose another
  /// Returns a file's name for log messages, such as "assets/data/fruit.json".
  static std::string ShownName(const std::string& file);
};

/// The unchanged content of a text file in assets/texts.
class TextAsset : public Asset {
  NAMED(TextAsset, Asset, "TextAsset")
 public:
  std::string text;
};

}  // namespace engine
