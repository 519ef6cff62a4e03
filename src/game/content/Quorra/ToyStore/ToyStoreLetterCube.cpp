/*
 * Shows a letter on a cube, saves it, and checks the whole pile for a name when the cube is
 * attached somewhere or something is taken off it. The check goes down to the lowest cube, reads
 * the letters upwards and compares the text with a fixed list in both directions. On a match, the
 * animals among the place's active items smile for a while and a sound plays.
 */
#include "game/content/Quorra/ToyStore/ToyStoreLetterCube.h"

#include <algorithm>
#include <array>

#include "engine/data/Log.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/content/Quorra/Shared/LetterBoxManager.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalFaceType.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float SmileTime = 2;
// Words that make all friends smile when a pile of cubes spells them. The toy store only has the letters M A X L O V E S N T I R.
constexpr std::array<std::string_view, 24> Names{"MAX",  "MIA",  "SAM",  "LEO",  "EVA", "TOM",  "ALEX", "NORA",  "LENA", "LISA", "ROSA",   "ELSA",
                                                 "EMIL", "VERA", "IVAN", "MILA", "AMIR", "OMAR", "NILS", "LARS", "SIMON", "MARTIN", "LOVE", "STAR"};

}  // namespace

void LetterBoxSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("letterID", letterID);
}

void ToyStoreLetterCube::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgRenderer", svgRenderer)("letter", letter);
}

// The whole text must match, so MAXI is no name although it begins with MAX. XAM counts, since
// reversed it is MAX. An empty text doesn't count.
bool ToyStoreLetterCube::IsName(const std::string& combo) {
  const std::string reversed(combo.rbegin(), combo.rend());
  return std::ranges::count(Names, combo) || std::ranges::count(Names, reversed);
}

void ToyStoreLetterCube::Initialize() {
  ItemDraggable::Initialize();
  ShowLetter();
}

void ToyStoreLetterCube::ShowLetter() {
  if (svgRenderer) svgRenderer->picture = LetterBoxManager::GetVisual(static_cast<int>(letter));
}

void ToyStoreLetterCube::ApplySaveData(std::shared_ptr<SaveData> data) {
  const int saved = RecordOf<LetterBoxSaveData>("a letter cube", *this, data)->letterID;
  ItemDraggable::ApplySaveData(data);
  // The number comes from a save and may not fit a letter, so it goes through SavedIndex with the
  // number of letters before the cast.
  letter = static_cast<LetterID>(SavedIndex(saved, EnumOf(letter).members.size(), *this, static_cast<int>(letter)));
  // Initialize shows the letter the cube had at that time, so the picture must be set again after
  // a change.
  ShowLetter();
}

std::shared_ptr<SaveData> ToyStoreLetterCube::GetSaveData() {
  auto record = Extend<LetterBoxSaveData>(ItemDraggable::GetSaveData());
  record->letterID = static_cast<int>(letter);
  return record;
}

void ToyStoreLetterCube::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  CheckForFamousName();
}

void ToyStoreLetterCube::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  CheckForFamousName();
}

ToyStoreLetterCube* ToyStoreLetterCube::CubeOnTop() {
  const auto areas = GetSaveableAreas();
  // Only the first area counts as the top of the cube. A cube without areas ends the pile.
  return areas.empty() ? nullptr : FirstHeld<ToyStoreLetterCube>(areas.front());
}

void ToyStoreLetterCube::CheckForFamousName() {
  if (IsPlaceOpening()) return;  // the pile was built during an earlier visit: no fanfare
  // Reading starts at the lowest cube, found through the parents, so the text doesn't depend on
  // which cube triggered the check. With M at the bottom, then A and X, it is MAX for all three.
  auto* cube = this;
  while (auto* below = dynamic_cast<ToyStoreLetterCube*>(cube->Parent())) cube = below;
  std::string text;
  for (; cube; cube = cube->CubeOnTop()) text += NameOf(cube->letter);
  if (!IsName(text)) return;
  Log::Info("FAME!!!");
  if (auto* place = LocalSceneManager::Find())
    for (ItemBase* item : place->ActiveItems())
      if (auto* animal = dynamic_cast<Animal*>(item); animal && animal->AnimalVisual()) animal->AnimalVisual()->SetFace(AnimalFaceType::Happy, SmileTime);
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayCustomItemSound("Fame", &Component::Owner(), true);
}

}  // namespace QX::Vesk::Quorra
