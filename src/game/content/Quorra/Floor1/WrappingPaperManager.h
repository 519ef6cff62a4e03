#pragma once
#include <memory>
#include <vector>

#include "engine/data/Asset.h"
#include "engine/drawing/Picture.h"
#include "game/content/Prelude.h"
#include "game/core/items/WrapEffectType.h"

namespace QX::Vesk::Quorra {

/// What wrapping paper looks like, by its colour: assets/data/Managers/WrappingPaperManager.json.
class WrappingPaperManager : public DataAsset {
  DESCRIBED(WrappingPaperManager, DataAsset, "QX.Vesk.Quorra.WrappingPaperManager")
 public:
  static constexpr const char* location = "Managers/WrappingPaperManager";
  struct WrappingPaperData {
    WrapEffectType paperType{};
    std::shared_ptr<Picture> wallPaperSvg, tablePaperSvg;  ///< a sheet; the paper that lies on the table
    void Describe(Description& d);
  };
  std::vector<WrappingPaperData> listWrappingPaperData;

  static WrappingPaperData GetWrappingPaperData(WrapEffectType type);  ///< an empty entry when there is none
};

}  // namespace QX::Vesk::Quorra
