/*
 * Adds the paper's index to the described fields of an item's record.
 */
#include "game/content/Ostrel/School/SaveRecords.h"

namespace QX::Vesk::Ostrel {

void ExamPaperSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("paperIndex", paperIndex);
}

}  // namespace QX::Vesk::Ostrel
