/*
 * Lists the saved fields of both records, in each case after those of the base.
 */
#include "game/content/Belvane/Mountain/SaveRecords.h"

namespace QX::Vesk::Belvane {

void SnowManScarfSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("isWeared", isWeared);
}

void IceCubeSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("isBroken", isBroken);
}

}  // namespace QX::Vesk::Belvane
