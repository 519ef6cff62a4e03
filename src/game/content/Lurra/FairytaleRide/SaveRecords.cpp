/*
 * Adds one named flag to each of two save records, after the fields that SaveData describes
 * itself.
 */
#include "game/content/Lurra/FairytaleRide/SaveRecords.h"

namespace QX::Vesk::Lurra {

void BeanstalkSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("isFirstCut", isFirstCut);
}

void GiantEatCakeSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("isFirstEatCake", isFirstEatCake);
}

}  // namespace QX::Vesk::Lurra
