#pragma once
#include <memory>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/drawing/Picture.h"
#include "game/content/Prelude.h"
#include "game/core/items/WrapEffectType.h"

namespace QX::Vesk::Quorra {

/// The pictures of all types of wrapping paper. Loaded from assets/data/Managers/WrappingPaperManager.json.
class WrappingPaperManager : public DataAsset {
  DESCRIBED(WrappingPaperManager, DataAsset, "QX.Vesk.Quorra.WrappingPaperManager")
 public:
  static constexpr const char* location = "Managers/WrappingPaperManager";
  struct WrappingPaperData {
    WrapEffectType paperType{};
    std::shared_ptr<Picture> wallPaperSvg, tablePaperSvg;  ///< pictures of a sheet, and of the paper on the table
    void Describe(Description& d);
  };
  std::vector<WrappingPaperData> listWrappingPaperData;

  static WrappingPaperData GetWrappingPaperData(WrapEffectType type);  ///< returns an empty entry if the type isn't listed
};

}  // namespace QX::Vesk::Quorra
