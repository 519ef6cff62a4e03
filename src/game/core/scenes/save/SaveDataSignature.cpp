/*
 * Looks up, copies and lists the data that tells who wrote a save, where the dictionary of
 * versions may be missing altogether.
 */
#include "game/core/scenes/save/SaveDataSignature.h"

namespace QX::Vesk::Core {

bool SaveDataSignature::TryGetGameDataVersion(Games game, int& gameDataVersion) const {
  gameDataVersion = 0;
  if (!gameDataVersionDictionary) return false;
  const auto at = gameDataVersionDictionary->find(game);
  if (at != gameDataVersionDictionary->end()) gameDataVersion = at->second;
  return gameDataVersion > 0;
}

void SaveDataSignature::ApplySignature(const SaveDataSignature& signature) {
  // Must be set before the dictionary is handled, as the lookups below use the new `game`.
  game = signature.game;
  modifier = signature.modifier;
  timeStamp = signature.timeStamp;
  dataVersionNo = signature.dataVersionNo;
  if (!signature.gameDataVersionDictionary) return;
  if (!gameDataVersionDictionary) {
    gameDataVersionDictionary = signature.gameDataVersionDictionary;
  } else if (auto at = signature.gameDataVersionDictionary->find(game); at != signature.gameDataVersionDictionary->end()) {
    (*gameDataVersionDictionary)[game] = at->second;
  }
}

void SaveDataSignature::Describe(Description& d) {
  // SaveDataParseManager searches the raw text for "dataVersionNo", so this key must stay equal to
  // its versionDataTag.
  d("game", game)("modifier", modifier)("timeStamp", timeStamp)("dataVersionNo", dataVersionNo);
  d("gameDataVersionDictionary", gameDataVersionDictionary)("giftsCounted", giftsCounted);
}

}  // namespace QX::Vesk::Core
