#pragma once
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Vesk::Core {

/// What the numbers in saves stand for: assets/data/AreaNumbers.json. They were given once, in the order that the areas had
/// then, and stay theirs for good. Whatever came later is in saves by its name; see docs/saves.md.
class AreaNumbers : public DataAsset {
  DESCRIBED(AreaNumbers, DataAsset, "QX.Vesk.Core.AreaNumbers")
 public:
  static constexpr const char* location = "AreaNumbers";
  using Names = std::vector<std::string>;  ///< of one owner's areas, by number; an empty one is gone for good
  struct Piece {
    std::string name;  ///< for readers: its path below the place
    Names areas;
    void Describe(Description& d);
  };

  std::map<std::string, Names> things;                          ///< by template, without "GameItems/"
  std::map<std::string, std::map<std::string, Piece>> places;   ///< by the place's name and the piece's id

  /// Null where there is none.
  static std::shared_ptr<AreaNumbers> Load();

  /// Which of the names in use a saved one means: itself or, once it was put below something else, the one most like it.
  /// -1 when it is gone, or when several could be meant.
  static int Find(const Names& inUse, const std::string& saved);
};

}  // namespace QX::Vesk::Core
