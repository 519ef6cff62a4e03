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
  /// Equal to `timeStamp`, unless an old edition wrote the file last: old editions change only `timeStamp`.
  std::string giftsCounted;

  /// False if an old edition wrote the file last. Old editions don't note when the child gives clothes to a friend.
  bool MarksDressedFriends() const { return !timeStamp.empty() && giftsCounted == timeStamp; }
  /// Returns false if the pack has no version above 0.
  bool TryGetGameDataVersion(Games game, int& gameDataVersion) const;
  /// Copies all fields of `signature` except `giftsCounted`. If `gameDataVersionDictionary` already has a value, only the version
  /// of `signature.game` is copied to it.
  void ApplySignature(const SaveDataSignature& signature);
  SaveDataSignature Clone() const { return *this; }
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
