/*
 * Swaps the picture of a book when it enters or leaves a friend's hand. The hand callbacks go
 * through SetInHand, which stores the state, then picks the picture for it from the catalogue and
 * plays the matching sound. The kind comes from the save record.
 */
#include "game/core/items/kinds/ItemBook.h"

#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/kinds/BookManager.h"
#include "game/core/items/kinds/PictureBox.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Core {
namespace {

// Magazines and newspapers sound the same both ways; only the other kinds tell opening from
// closing.
std::string PageSound(BookItemTypes type, bool opens) {
  switch (type) {
    case BookItemTypes::Magazine01:
    case BookItemTypes::Magazine02:
    case BookItemTypes::Magazine03: return "Magazine";
    case BookItemTypes::Newspaper01: return "Newspaper";
    default: return opens ? "BookOpen" : "BookClose";
  }
}

}  // namespace

void ItemBook::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("bookType", bookType)("visual", visual);
}

void ItemBook::Reset() {
  ItemDraggable::Reset();
  isInHand = false;
}

void ItemBook::UpdateVisual() {
  const auto look = BookManager::GetBookItemData(bookType);
  const auto picture = (isInHand ? look.svgInHand : look.svgNormal).Get();
  // Without a picture the old one stays, along with its touch boxes.
  if (!picture || !visual) return;
  visual->picture = picture;
  // The open and closed pictures can differ in size, so the boxes are fitted after each change.
  FitBoxes(*this, picture->Size());
}

void ItemBook::SetInHand(bool inHand) {
  isInHand = inHand;
  UpdateVisual();
  PlayOpenCloseSound(inHand);
}

void ItemBook::HandleOnAttachedToAnimalHand(Animal*) { SetInHand(true); }
void ItemBook::HandleOnDetachedFromAnimalHand() { SetInHand(false); }

void ItemBook::PlayOpenCloseSound(bool isOpen) {
  // Keeps books silent that are put into hands while a place loads.
  if (VeskLoader::IsLoading()) return;
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayCustomItemSound(PageSound(bookType, isOpen), &Owner(), true);
}

void ItemBook::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<BookSaveData>("a book", *this, data);
  ItemDraggable::ApplySaveData(data);
  bookType = record->bookType;
  // Needed after the kind is set, as a picture chosen earlier belongs to the old kind.
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemBook::GetSaveData() {
  auto record = Extend<BookSaveData>(ItemDraggable::GetSaveData());
  record->bookType = bookType;
  return record;
}

}  // namespace QX::Vesk::Core
