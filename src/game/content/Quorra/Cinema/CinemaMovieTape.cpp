#include "game/content/Quorra/Cinema/CinemaMovieTape.h"

#include <stdexcept>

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
  const auto record = std::dynamic_pointer_cast<CinemaMovieTapeSaveData>(data);
  if (!record) throw std::runtime_error(Path() + ": record " + (data ? data->UniqueId : "") + " is not that of a film");
  ItemDraggable::ApplySaveData(data);
  type = record->Type;
}

std::shared_ptr<SaveData> CinemaMovieTape::GetSaveData() {
  auto record = std::make_shared<CinemaMovieTapeSaveData>(static_cast<ItemSaveData&>(*ItemDraggable::GetSaveData()));
  record->Type = type;
  return record;
}

void CinemaMovieTape::UpdateVisual() {
  const int index = static_cast<int>(type);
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
