/*
 * Carries a reel's film type through saving and loading by adding one field to the base item's
 * record, and picks the matching renderer from a list. The player class passes attached items on
 * to its base class.
 */
#include "game/content/Quorra/Cinema/CinemaMovieTape.h"

#include "game/core/items/RecordOf.h"

namespace QX::Vesk::Quorra {

void CinemaMovieTapeSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("Type", Type);
}

void CinemaMovieTape::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("type", type)("tapeSvg", tapeSvg)("svgs", svgs);
}

void CinemaMovieTape::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<CinemaMovieTapeSaveData>("a film", *this, data);
  ItemDraggable::ApplySaveData(data);
  type = record->Type;
}

std::shared_ptr<SaveData> CinemaMovieTape::GetSaveData() {
  auto record = Extend<CinemaMovieTapeSaveData>(ItemDraggable::GetSaveData());
  record->Type = type;
  return record;
}

void CinemaMovieTape::UpdateVisual() {
  const int index = static_cast<int>(type);
  // `None` (-1) and numbers past the end of the list leave the current renderer in place. With
  // four renderers, 0 to 3 are accepted.
  if (index >= 0 && index < static_cast<int>(svgs.size())) tapeSvg = svgs[index];
}

void CinemaMoviePlayer::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("currentMovieType", currentMovieType);
}

void CinemaMoviePlayer::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  SaveableObjectStatic::OnItemAttachedToOwnedArea(area, item);
}

}  // namespace QX::Vesk::Quorra
