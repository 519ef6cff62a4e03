#include "engine/objects/Registry.h"
#include "game/content/Belvane/Atlantis/AtlantisThings.h"
#include "game/content/Belvane/Atlantis/SaveRecords.h"

namespace QX::Vesk::Belvane {

void RegisterAtlantis() {
  Registry::Add<AtlantisStatueItem, ActionAreaAttachSlotOneTimeUse>();
  Registry::Add<StatueSaveData, AtlantisThroneSaveData, StatuePuzzleSaveData>();
}

}  // namespace QX::Vesk::Belvane
