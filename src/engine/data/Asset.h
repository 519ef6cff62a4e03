#pragma once
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/objects/ClassInfo.h"

namespace engine {

/// Something loaded by name from the assets folder and shared by all who use it.
class Asset : public Described {
  NAMED(Asset, Described, "Asset")
 public:
  const std::string& Name() const { return name; }  ///< as it was asked for: "house/wall"

 private:
  friend class Resources;
  std::string name;
};

/// An asset made of described fields, one JSON file in assets/data: {"type": "SoundInfo", ...}.
class DataAsset : public Asset {
  NAMED(DataAsset, Asset, "DataAsset")
};

/// Finds assets by name, without folder kind and ending. What is missing is logged once; pictures and
/// sounds then come as a plain, visible or silent stand-in, everything else as null.
class Resources {
 public:
  template <class T> static std::shared_ptr<T> Load(std::string_view name) {
    return std::dynamic_pointer_cast<T>(Load(T::Info(), name));
  }
  /// With `problem` given, what is wrong with the name goes there and not into the log.
  static std::shared_ptr<Asset> Load(const ClassInfo& kind, std::string_view name, std::string* problem = nullptr);
  /// Loads nothing and logs nothing.
  static bool Exists(const ClassInfo& kind, std::string_view name);
  /// Drops what nobody has used since the Trim before: whoever goes back where he came from finds all at hand.
  static void Trim();
  static void Clear();

  /// A kind of asset: where its files lie and how one is read. Null from `read` means broken, and
  /// `standIn` may then help out. A loader serves subclasses of its kind too. Where a kind's files may have
  /// several endings, add a loader for each.
  struct Loader {
    const ClassInfo* kind;
    std::string folder, ending;
    std::shared_ptr<Asset> (*read)(const std::string& file);
    std::shared_ptr<Asset> (*standIn)();
  };
  static void AddLoader(Loader loader);
  static const std::vector<Loader>& Loaders();
  static std::string Folder();  ///< the assets folder, with a slash behind
  static void SetFolder(std::string folder);
  static std::string ProjectFolder();  ///< the game's own assets, whichever folder is in use
  /// How log lines name a file: "assets/data/fruit.json".
  static std::string ShownName(const std::string& file);
};

/// A text file in assets/texts, as it stands.
class TextAsset : public Asset {
  NAMED(TextAsset, Asset, "TextAsset")
 public:
  std::string text;
};

}  // namespace engine
