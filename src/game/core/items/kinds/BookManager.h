#pragma once
#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "game/core/items/BookItemTypes.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core {

/// The pictures of all books, closed and open, from assets/data/Managers/BookManager.json. Of several entries for a kind, the first
/// one counts.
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

  static BookManager& Instance();  ///< returns an empty catalogue if the file is missing
  /// Returns an entry without pictures if the kind isn't listed.
  static BookItemData GetBookItemData(BookItemTypes bookType);
};

}  // namespace QX::Vesk::Core
