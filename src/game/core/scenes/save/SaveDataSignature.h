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
  std::string modifier;    ///< user name
  std::string timeStamp;   ///< "MM-dd-HH:mm:ss.fff", local time
  int dataVersionNo = 0;   ///< of the file's layout
  std::optional<std::map<Games, int>> gameDataVersionDictionary;  ///< of each pack's data when it last wrote
  std::string giftsCounted;  ///< the time stamp once more; editions for which clothes are no gift leave it as they find it

  /// Whoever wrote it knew that clothes are a gift, see CountOldGifts.
  bool CountsGifts() const { return !timeStamp.empty() && giftsCounted == timeStamp; }
  /// False when the pack has no version above 0.
  bool TryGetGameDataVersion(Games game, int& gameDataVersion) const;
  /// Takes over everything but the versions of packs that did not write the other file.
  void ApplySignature(const SaveDataSignature& signature);
  SaveDataSignature Clone() const { return *this; }
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
