#pragma once
#include <map>
#include <optional>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Description.h"
#include "game/core/scenes/ids/Games.h"

namespace QX::Vesk::Core {

/// Who wrote a save file, when, and with which versions.
struct SaveDataSignature {
  Games game = Games::Shared;
  std::string modifier;    ///< name of the user who wrote the file
  std::string timeStamp;   ///< "MM-dd-HH:mm:ss.fff", local time
  int dataVersionNo = 0;   ///< version of the file's layout
  /// Version of each pack's data when that pack last wrote the file.
  std::optional<std::map<Games, int>> gameDataVersionDictionary;
  /// A copy of `timeStamp` that old editions don't update. If the two differ, an old edition wrote the file last.
  std::string giftsCounted;

  /// True if the save marks friends to whom the child has given clothes. Old editions don't mark them.
  bool MarksDressedFriends() const { return !timeStamp.empty() && giftsCounted == timeStamp; }
  /// Returns false if no version above 0 is known for the game.
  bool TryGetGameDataVersion(Games game, int& gameDataVersion) const;
  /// Copies all fields of `signature` except `giftsCounted`. If this object already has a `gameDataVersionDictionary`, only the
  /// entry of `signature.game` changes there.
  void ApplySignature(const SaveDataSignature& signature);
  SaveDataSignature Clone() const { return *this; }
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
