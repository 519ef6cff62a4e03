/*
 * Adds the statue, slot, puzzle and throne classes of Atlantis to the registry, and with them the
 * three records that hold their saved state.
 */
#include "engine/objects/Registry.h"
#include "game/content/Belvane/Atlantis/AtlantisThings.h"
#include "game/content/Belvane/Atlantis/AtlantisThrone.h"
#include "game/content/Belvane/Atlantis/SaveRecords.h"
#include "game/content/Belvane/Atlantis/StatuePuzzle.h"

namespace QX::Vesk::Belvane {

void RegisterAtlantis() {
  Registry::Add<AtlantisStatueItem, ActionAreaAttachSlotOneTimeUse, AtlantisStatueSlot, AtlantisStatuePuzzle, AtlantisThrone>();
  Registry::Add<StatueSaveData, AtlantisThroneSaveData, StatuePuzzleSaveData>();
}

}  // namespace QX::Vesk::Belvane
