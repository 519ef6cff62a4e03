#pragma once
#include "engine/data/Asset.h"
#include "game/content/Prelude.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Quorra {

/// What the letter cubes look like, by their ids: assets/data/Managers/LetterBoxManager.json.
class LetterBoxManager : public DataAsset {
  DESCRIBED(LetterBoxManager, DataAsset, "QX.Vesk.Quorra.LetterBoxManager")
 public:
  static constexpr const char* location = "Managers/LetterBoxManager";
  std::vector<LatePicture> boxSVGs;

  static LetterBoxManager& Instance();  ///< empty when the asset is missing
  static LatePicture GetVisual(int id);  ///< no picture for an id that isn't there
};

}  // namespace QX::Vesk::Quorra
