/*
 * Holds a photo board that reacts to things being hung up and taken off, and a photo booth that
 * steps through backgrounds. The board blocks wrapping when a thing is in position and allows it
 * again when the thing leaves. It waits for the scene's initialization before it plays effects.
 * The booth sends both taps and loaded saves through SetBackground, so the index and the visible
 * background change together.
 */
#include "game/content/Quorra/Floor3/QuorraFloor3PhotoCorner.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float EffectHeight = 0.75f;  // units above the new thing on the board

// Things without an effect manager are left as they are.
void SetCanWrap(const ItemDraggable& item, bool can) {
  if (auto* effects = item.EffectManager()) effects->SetCanWrap(can);
}

}  // namespace

// The photo board

void QuorraFloor3PhotoBoardArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("effect", effect);
}

void QuorraFloor3PhotoBoardArea::Initialize() {
  ActionAreaAttach::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &QuorraFloor3PhotoBoardArea::OnSceneInitialized);
}

void QuorraFloor3PhotoBoardArea::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.Remove(this, &QuorraFloor3PhotoBoardArea::OnSceneInitialized);
  // From here on, a newly positioned thing gets the effect. Those positioned earlier, while the
  // scene was being set up, don't.
  isInit = true;
}

void QuorraFloor3PhotoBoardArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  if (item->IsBlot()) return;
  // Comes before the isInit check, because things positioned during the setup must not be wrapped
  // either.
  SetCanWrap(*item, false);
  if (!isInit || !effect) return;
  // A thing at y = 2 gets its effect at y = 2.75.
  effect->Owner().SetPosition({item->Position().x, item->Position().y + EffectHeight, 0});
  effect->Play(0);
}

void QuorraFloor3PhotoBoardArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  if (!item->IsBlot()) SetCanWrap(*item, true);
}

// The photo booth

void PhotoboothData::Describe(Description& d) {
  SaveData::Describe(d);
  d("index", index);
}

void QuorraFloor3Photobooth::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("backgrounds", backgrounds)("OnTouch", &QuorraFloor3Photobooth::OnTouch);
}

// The index is stored even if it matches no background, and the next tap continues from it.
void QuorraFloor3Photobooth::SetBackground(int index) {
  currentIndex = index;
  for (int i = 0; i < static_cast<int>(backgrounds.size()); ++i)
    if (backgrounds[i]) backgrounds[i]->SetActive(i == index);
  PlaceSounds::Play("General_Lever_On", Owner());
}

void QuorraFloor3Photobooth::OnTouch() {
  const int next = currentIndex + 1;
  // Goes back to 0 after the last background: with three of them, 2 is followed by 0. A negative
  // index also leads to 0.
  SetBackground(next > 0 && next < static_cast<int>(backgrounds.size()) ? next : 0);
}

void QuorraFloor3Photobooth::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PhotoboothData>("a photo booth", *this, data);
  SaveableObjectStatic::ApplySaveData(data);
  SetBackground(SavedIndex(record->index, backgrounds.size(), *this));
}

std::shared_ptr<SaveData> QuorraFloor3Photobooth::GetSaveData() {
  // Copies the base class's data into the larger record, then adds the index.
  auto record = std::make_shared<PhotoboothData>(*SaveableObjectStatic::GetSaveData());
  record->index = currentIndex;
  return record;
}

}  // namespace QX::Vesk::Quorra
