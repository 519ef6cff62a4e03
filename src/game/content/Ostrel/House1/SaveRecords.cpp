/*
 * Names the fields of the three furniture records for a Description, in each case after the fields
 * of the SaveData base.
 */
#include "game/content/Ostrel/House1/SaveRecords.h"

namespace QX::Vesk::Ostrel {

void RadioSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("isOn", isOn);
}
void OstrelHouse1SofaSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("isOpen", isOpen);
}
void OstrelHouse1WashingMachineData::Describe(Description& d) {
  SaveData::Describe(d);
  d("isOpen", isOpen)("washedItemDic", washedItemDic);
}

}  // namespace QX::Vesk::Ostrel
