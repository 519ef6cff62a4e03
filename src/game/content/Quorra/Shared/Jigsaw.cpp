/*
 * Names the fields of the jigsaw's saved records and picture entries for reading and writing,
 * after those of their base classes.
 */
#include "game/content/Quorra/Shared/Jigsaw.h"

namespace QX::Vesk::Quorra {

void JigsawBoardSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("JigsawType", JigsawType);
}

// This key starts with a small letter, unlike "JigsawType" in the saved records.
void JigsawItemType::Describe(Description& d) { d("jigsawType", jigsawType)("jigsawSVG", jigsawSVG); }

void JigsawSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("JigsawType", JigsawType)("JigsawIndex", JigsawIndex)("RightPosition", RightPosition);
}

}  // namespace QX::Vesk::Quorra
