/*
 * Shows a surprise ball's picture by its type and by whether it has been tapped. The pictures come
 * from the shared ToyBallManager, and UpdateVisual looks them up again after each change. A tap
 * goes through AnswerTap to SetClicked, and loading ends in SetClicked too, so the flag and the
 * picture change together. The type and the flag are both saved.
 */
#include "game/content/Ostrel/Supermarket/ItemToyBall.h"

#include <algorithm>

#include "common/sound/SoundInfo.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Ostrel {

void ToyBallManager::ToyBallSVG::Describe(Description& d) { d("toyBallType", toyBallType)("svg1", svg1)("svg2", svg2); }
void ToyBallManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("toyBallSVGs", toyBallSVGs);
}
ToyBallManager& ToyBallManager::Instance() { return ResourceManager::Catalogue<ToyBallManager>(); }

void ToyBallSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("toyBallType", toyBallType)("isClicked", isClicked);
}

void ItemToyBall::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("toyBallType", toyBallType)("visual", visual)("isClicked", isClicked);
  d("SetToClicked", &ItemToyBall::SetToClicked)("SetToUnClicked", &ItemToyBall::SetToUnClicked);
}

void ItemToyBall::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void ItemToyBall::UpdateVisual() {
  const auto& looks = ToyBallManager::Instance().toyBallSVGs;
  const auto look = std::ranges::find(looks, toyBallType, &ToyBallManager::ToyBallSVG::toyBallType);
  // A type without an entry gives an empty picture. For a cat ball, the cat entry's svg2 is shown
  // before the tap and its svg1 after it.
  if (visual) visual->picture = look == looks.end() ? nullptr : (isClicked ? look->svg1 : look->svg2).Get();
}

void ItemToyBall::SetClicked(bool clicked) {
  isClicked = clicked;
  UpdateVisual();
}

void ItemToyBall::AnswerTap() {
  auto* sounds = ItemSoundManager::Instance();
  // The sound must be decided before SetToClicked, which sets the flag tested here. Later taps are
  // silent unless SetToUnClicked has cleared it.
  if (!isClicked && sounds && !customSounds.empty() && customSounds[0]) sounds->PlayCustomItemSound(customSounds[0]->Name(), &Owner(), true);
  SetToClicked();
}

void ItemToyBall::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ToyBallSaveData>("a ball", *this, data);
  ItemDraggable::ApplySaveData(data);
  // The type has to be set before SetClicked, which redraws at once and would otherwise look up
  // the old type's pictures.
  toyBallType = record->toyBallType;
  SetClicked(record->isClicked);
}

std::shared_ptr<SaveData> ItemToyBall::GetSaveData() {
  auto record = Extend<ToyBallSaveData>(ItemDraggable::GetSaveData());
  record->toyBallType = toyBallType;
  record->isClicked = isClicked;
  return record;
}

}  // namespace QX::Vesk::Ostrel
