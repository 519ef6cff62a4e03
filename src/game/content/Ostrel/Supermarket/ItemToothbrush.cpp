/*
 * Keeps a toothbrush packed until a tap opens it, and blocks such taps while it stands in a
 * watched holder. AnswerTap leads to SetToClicked, which sets isClicked; that flag is also what
 * IsReady returns, so it unlocks the brushing in Toothbrush. ToothbrushWatcher switches
 * isClickable as brushes enter and leave its areas. Only isClicked is saved; isClickable is worked
 * out again from the holders.
 */
#include "game/content/Ostrel/Supermarket/ItemToothbrush.h"

#include <algorithm>

#include "common/sound/SoundInfo.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

constexpr float LongestTap = 0.2f;

}  // namespace

void ToothbrushSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("isClicked", isClicked);
}

void ItemToothbrush::Describe(Description& d) {
  Toothbrush::Describe(d);
  d("svgClicked", svgClicked)("simpleParticlePlayer", simpleParticlePlayer)("isClicked", isClicked)("isClickable", isClickable);
}

void ItemToothbrush::Initialize() {
  Toothbrush::Initialize();
  UpdateVisual();
}

// Unpacking

void ItemToothbrush::AnswerTap() { SetToClicked(); }

void ItemToothbrush::SetToClicked() {
  // Unpacking happens once: a second tap, or a tap in a holder, plays no particles or sound.
  if (isClicked || !isClickable) return;
  isClicked = true;
  UpdateVisual();
  if (simpleParticlePlayer) simpleParticlePlayer->Play();
  auto* sounds = ItemSoundManager::Instance();
  // The first custom sound is the one for unpacking; a brush without it unpacks silently.
  if (sounds && !customSounds.empty() && customSounds[0])
    sounds->PlayCustomItemSound(customSounds[0]->Name(), &Owner(), true);
}

// The packed look is made of the sorted renderers, the unpacked look of svgClicked alone.
// svgClicked is set last, so its own state wins if it is also among the sorted renderers.
void ItemToothbrush::UpdateVisual() {
  if (sortedRendererController)
    for (auto& part : sortedRendererController->Renderers())
      if (part) part->Owner().SetActive(!isClicked);
  if (svgClicked) svgClicked->Owner().SetActive(isClicked);
}

// Saving

void ItemToothbrush::ApplySaveData(std::shared_ptr<SaveData> data) {
  // The record is fetched as a ToothbrushSaveData first, since isClicked is read from it once the
  // base class has applied its part. The pictures are then updated without the particles and sound
  // of a tap.
  const auto record = RecordOf<ToothbrushSaveData>("a toothbrush", *this, data);
  Toothbrush::ApplySaveData(data);
  isClicked = record->isClicked;
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemToothbrush::GetSaveData() {
  auto record = Extend<ToothbrushSaveData>(Toothbrush::GetSaveData());
  record->isClicked = isClicked;
  return record;
}

// Toothbrushes in a holder

void ToothbrushWatcher::Describe(Description& d) {
  Component::Describe(d);
  d("actionAreas", actionAreas);
}

void ToothbrushWatcher::Initialize() {
  for (auto& area : actionAreas) {
    if (!area) continue;
    area->OnItemAttached.AddOnce(this, &ToothbrushWatcher::OnItemAttached);
    area->OnItemDetached.AddOnce(this, &ToothbrushWatcher::OnItemDetached);
    // Brushes that are already in the holder are locked here, as the handlers above only hear of
    // later changes.
    for (auto* object : area->PossessedObjects())
      if (auto* brush = ThingAs<ItemToothbrush>(object)) brush->SetClickable(false);
  }
}

void ToothbrushWatcher::OnItemAttached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* brush = ThingAs<ItemToothbrush>(item)) brush->SetClickable(false);
}

// The brush is locked again at once on attaching, but unlocked late.
void ToothbrushWatcher::OnItemDetached(ActionAreaAttach*, ItemDraggable* item) {
  auto* brush = dynamic_cast<ItemToothbrush*>(item);
  if (!brush) return;
  // Lets taps unpack the toothbrush once it has left the holder. As a tap may take it out for a moment, this waits for LongestTap.
  InvokeExtensions::Invoke(this, [this, brush = Ref(brush)] {
    // Where the brush is now decides, not where it was when it left. If it leaves at 0 s and is
    // back in any watched area at 0.1 s, the check at 0.2 s finds that area and leaves it locked.
    // The Ref is tested because the brush may be gone by then.
    if (brush && std::ranges::find(actionAreas, brush->HoldingArea(), &Ref<ActionAreaAttach>::Get) == actionAreas.end()) brush->SetClickable(true);
  }, LongestTap);
}

}  // namespace QX::Vesk::Ostrel
