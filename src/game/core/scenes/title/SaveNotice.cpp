/*
 * Explains why saving fails, and keeps the explanation current. ShowIfNeeded copies the notice
 * into the scene only if there is trouble. The copy then looks again every three seconds, rewrites
 * its words if the trouble has changed, and destroys its object when there is none left.
 */
#include "game/core/scenes/title/SaveNotice.h"

#include "engine/drawing/Camera.h"
#include "engine/objects/Template.h"
#include "engine/platform/Platform.h"
#include "engine/ui/Elements.h"
#include "game/core/scenes/VeskLocalizationHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveFile.h"
#include "game/core/scenes/save/SaveTrouble.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

constexpr float BetweenTries = 3;  // seconds between two checks whether saving works again

// The English sentence is the key of the translation, so changing one means changing the other.
// The folder is added after translating, as it differs between computers. Whatever is neither
// DiskFull nor OtherUser gets the last message.
std::string WordsFor(SaveTrouble trouble) {
  const auto localized = [](const char* english) { return VeskLocalizationHelper::GetLocalizedMessage("Vesk", english, false); };
  if (trouble == SaveTrouble::DiskFull)
    return localized("Nothing can be saved: the disk is full. Delete files that nobody needs, and the game saves again by itself.");
  const std::string folder = "\n" + Platform::Current().SharedFolder();
  if (trouble == SaveTrouble::OtherUser)
    return localized("Nothing can be saved: the saved games belong to another user of this computer. Play as that user, or make this folder your own:") + folder;
  return localized("Nothing can be saved: this folder can't be written to. Allow it, and the game saves again by itself:") + folder;
}

}  // namespace

void SaveNotice::Describe(Description& d) {
  Component::Describe(d);
  d("plate", plate)("words", words);
}

void SaveNotice::ShowIfNeeded() {
  if (SaveDataManager::FindTrouble() == SaveTrouble::None) return;
  if (const auto original = ResourceManager::GetObject(ResourceLocation)) Copy(*original);
}

std::string SaveNotice::Text() { return WordsFor(SaveFile::FindTrouble(true)); }

void SaveNotice::Start() {
  // Fills in the words at once, since the first repeated call comes only after BetweenTries.
  Refresh();
  CallLater(&SaveNotice::Refresh, BetweenTries, BetweenTries);
}

void SaveNotice::Refresh() {
  const auto trouble = SaveDataManager::FindTrouble();
  if (trouble == SaveTrouble::None) return Destroy(&Owner());
  words->text = WordsFor(trouble);
}

/// Puts the notice where there is room: below the play button, or in the sky of a portrait screen.
void SaveNotice::Place() {
  // Asked anew in each Update, so the plate moves when the screen is turned.
  const bool isPortrait = Screen::Height() > Screen::Width();
  constexpr float BelowButtons = 130, Margin = 16, ShareOfResetButton = 0.11f;
  const float edge = isPortrait ? 1 : 0;
  plate->anchorMin = {isPortrait ? 0 : ShareOfResetButton, edge};
  plate->anchorMax = {1, edge};
  plate->pivot = {0.5f, edge};
  // Leaves a margin on both sides of the span between the anchors. In landscape, with a parent
  // 1000 wide, the span is 110 to 1000, and the plate is 890 - 32 = 858 wide.
  plate->sizeDelta.x = -2 * Margin;
  plate->anchoredPosition = {0, isPortrait ? -BelowButtons : 8};
}

}  // namespace QX::Vesk::Core
