// The catalogues of flowers and books.
#include <algorithm>

#include "game/core/items/kinds/BookManager.h"
#include "game/core/items/kinds/FlowerManager.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

// Scans from the front, so an earlier entry hides later ones with the same value. Without a match
// the result is a fresh T, whose kind is the zero value of its enum and not the one asked for.
// Returns a copy, so a caller can't change the catalogue through it.
template <class T, class V, class P> T First(const std::vector<T>& list, V value, P member) {
  const auto found = std::ranges::find(list, value, member);
  return found == list.end() ? T{} : *found;
}

}  // namespace

void FlowerManage::FlowerItemData::Describe(Description& d) { d("flowerType", flowerType)("svgNormal", svgNormal); }
void FlowerManage::Describe(Description& d) {
  DataAsset::Describe(d);
  d("listFlowerItemData", listFlowerItemData);
}
FlowerManage& FlowerManage::Instance() { return ResourceManager::Catalogue<FlowerManage>(); }
FlowerManage::FlowerItemData FlowerManage::GetFlowerItemData(FlowerTypeEnum flowerType) {
  // Only the kind is compared, through the member pointer.
  return First(Instance().listFlowerItemData, flowerType, &FlowerItemData::flowerType);
}

void BookManager::BookItemData::Describe(Description& d) {
  d("bookType", bookType)("svgNormal", svgNormal)("svgInHand", svgInHand);
}
void BookManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("listBookItemData", listBookItemData);
}
BookManager& BookManager::Instance() { return ResourceManager::Catalogue<BookManager>(); }
BookManager::BookItemData BookManager::GetBookItemData(BookItemTypes bookType) {
  // For an unlisted kind both pictures are empty, which makes ItemBook::UpdateVisual keep the
  // picture it has.
  return First(Instance().listBookItemData, bookType, &BookItemData::bookType);
}

}  // namespace QX::Vesk::Core
