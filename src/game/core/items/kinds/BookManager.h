#pragma once
#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "game/core/items/BookItemTypes.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

/// What books look like, shut and open: assets/data/Managers/BookManager.json. Of several entries for a kind the
/// first counts.
class BookManager : public DataAsset {
  DESCRIBED(BookManager, DataAsset, "QX.Vesk.Core.BookManager")
 public:
  static constexpr const char* location = "Managers/BookManager";
  struct BookItemData {
    BookItemTypes bookType{};
    LatePicture svgNormal, svgInHand;
    void Describe(Description& d);
  };
  std::vector<BookItemData> listBookItemData;

  static BookManager& Instance();  ///< empty when the asset is missing
  /// Without pictures when it isn't there.
  static BookItemData GetBookItemData(BookItemTypes bookType);
};

}  // namespace QX::Vesk::Core
