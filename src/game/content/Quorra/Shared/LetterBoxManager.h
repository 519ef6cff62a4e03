#pragma once
#include "engine/data/Asset.h"
#include "game/content/Prelude.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Quorra {

/// The pictures of the letter cubes, indexed by LetterID. Loaded from assets/data/Managers/LetterBoxManager.json.
class LetterBoxManager : public DataAsset {
  DESCRIBED(LetterBoxManager, DataAsset, "QX.Vesk.Quorra.LetterBoxManager")
 public:
  static constexpr const char* location = "Managers/LetterBoxManager";
  std::vector<LatePicture> boxSVGs;

  static LetterBoxManager& Instance();  ///< has no pictures if the file is missing
  static LatePicture GetVisual(int id);  ///< returns an empty picture if the id is unknown
};

}  // namespace QX::Vesk::Quorra
