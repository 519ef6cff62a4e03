#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

/// Tells which area each number in a save stands for. Loaded from assets/data/AreaNumbers.json. The numbers never change. Areas
/// that were added later have none: saves contain their paths instead; see docs/saves.md.
class AreaNumbers : public DataAsset {
  DESCRIBED(AreaNumbers, DataAsset, "QX.Vesk.Core.AreaNumbers")
 public:
  static constexpr const char* location = "AreaNumbers";
  /// Paths of an object's areas, in the order of their numbers. The path of a removed area is empty.
  using Names = std::vector<std::string>;
  struct Piece {
    std::string name;  ///< path of the piece in its place, for messages of `vesk check`
    Names areas;
    void Describe(Description& d);
  };

  /// Areas of things, by template, such as "Belvane/Beach/SurfBoard".
  std::map<std::string, Names> things;
  /// places["House1"] contains the place's furniture by id. The place itself is one of the pieces.
  std::map<std::string, std::map<std::string, Piece>> places;

  /// Returns null if the file is missing.
  static std::shared_ptr<AreaNumbers> Load();

  /// Finds the path `saved` in `inUse` and returns its index. If the area was moved in the tree, finds the most similar path.
  /// Returns -1 if there is none, or if several are equally similar.
  static int Find(const Names& inUse, const std::string& saved);
};

}  // namespace QX::Vesk::Core
