/*
 * Keeps one index into a list of colours and derives the look from it. Taps, loading and
 * subclasses go through ShowColor, which stores the index and then refreshes the tinted picture
 * and the scent together. Saves hold the index, not the colour, so the order of the list matters
 * to them.
 */
#include "game/content/Belvane/Spa/ColorfulThings.h"

#include "game/core/items/RecordOf.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Belvane {

void SpaColorSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("colorIndex", colorIndex);
}

void SpaColorItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("colors", colors)("colorIndex", colorIndex)("tinted", tinted)("scent", scent)("tapSound", tapSound);
}

Color SpaColorItem::CurrentColor() const {
  // The cast turns a negative index into a huge number, so this one comparison catches both ends.
  // An index outside the list gives Clear, which UpdateVisual shows as "off".
  return static_cast<size_t>(colorIndex) < colors.size() ? colors[static_cast<size_t>(colorIndex)] : Clear;
}

void SpaColorItem::ShowColor(int index) {
  colorIndex = index;
  UpdateVisual();
}

void SpaColorItem::UpdateVisual() {
  const Color color = CurrentColor();
  const bool seen = color.a > 0;
  if (tinted) {
    tinted->color = color;
    tinted->Owner().SetActive(seen);
  }
  if (!scent) return;
  if (seen) scent->Play(color, 0);
  else scent->Stop();
}

void SpaColorItem::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void SpaColorItem::AnswerTap() {
  if (colors.empty()) return;
  // Wraps around: with three colours, index 2 is followed by 0.
  ShowColor((colorIndex + 1) % static_cast<int>(colors.size()));
  PlayTapSound();
}

void SpaColorItem::PlayTapSound() { ThingSounds::Play(tapSound, Owner()); }

void SpaColorItem::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<SpaColorSaveData>("a thing with colours", *this, data);
  ItemDraggable::ApplySaveData(data);
  ShowColor(SavedIndex(record->colorIndex, colors.size(), *this));
}

std::shared_ptr<SaveData> SpaColorItem::GetSaveData() {
  auto record = Extend<SpaColorSaveData>(ItemDraggable::GetSaveData());
  record->colorIndex = colorIndex;
  return record;
}

}  // namespace QX::Vesk::Belvane
