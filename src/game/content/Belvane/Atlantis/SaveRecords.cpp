/*
 * Lists the saved fields of the three Atlantis records by name, each after those that the base
 * class describes.
 */
#include "game/content/Belvane/Atlantis/SaveRecords.h"

namespace QX::Vesk::Belvane {

void StatueSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("StatueIndex", StatueIndex);
}

void AtlantisThroneSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("ThroneType", ThroneType);
}

void StatuePuzzleSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("IsFirstlyFinish", IsFirstlyFinish);
}

}  // namespace QX::Vesk::Belvane
