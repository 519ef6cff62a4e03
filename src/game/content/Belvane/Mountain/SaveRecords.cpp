#include "game/content/Belvane/Mountain/SaveRecords.h"

namespace QX::Vesk::Belvane {

void SnowManScarfSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("isWeared", isWeared);
}

}  // namespace QX::Vesk::Belvane
