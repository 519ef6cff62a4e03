#include "game/content/Ostrel/School/Plaster.h"

#include "game/core/items/RecordOf.h"
#include "game/core/scenes/save/SavedIndex.h"

namespace QX::Vesk::Ostrel {

void PlasterSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("paint", paint);
}

void SchoolPlaster::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("colors", colors)("figure", figure)("paint", paint);
}

void SchoolPlaster::ShowColour() {
  const bool isPainted = paint >= 0 && static_cast<size_t>(paint) < colors.size();
  if (figure) figure->color = isPainted ? colors[static_cast<size_t>(paint)] : engine::White;
}

void SchoolPlaster::Paint(int tin) {
  paint = tin;
  ShowColour();
}

void SchoolPlaster::Initialize() {
  ItemDraggable::Initialize();
  ShowColour();
}

void SchoolPlaster::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PlasterSaveData>("a plaster figure", *this, data);
  ItemDraggable::ApplySaveData(data);
  Paint(record->paint < 0 ? White : SavedIndex(record->paint, colors.size(), *this, White));
}

std::shared_ptr<SaveData> SchoolPlaster::GetSaveData() {
  auto record = Extend<PlasterSaveData>(ItemDraggable::GetSaveData());
  record->paint = paint;
  return record;
}

}  // namespace QX::Vesk::Ostrel
