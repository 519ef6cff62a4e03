#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/save/ObjectRecords.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Quorra {

NAMED_ENUM(JigsawTypeEnum, RedDinosaur, GreenDinosaur, GrumboFlyer)

class JigsawBoardSaveData : public ObjectRecord {
  DESCRIBED(JigsawBoardSaveData, SaveData, "QX.Vesk.Core.JigsawBoardSaveData")
 public:
  JigsawTypeEnum JigsawType{};
  JigsawBoardSaveData() = default;
  explicit JigsawBoardSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// How a piece of the jigsaw looks when the jigsaw shows the picture `jigsawType`.
struct JigsawItemType {
  JigsawTypeEnum jigsawType{};
  LatePicture jigsawSVG;
  void Describe(Description& d);
};

/// The saved state of a jigsaw piece. `RightPosition`: the piece is in its own slot.
class JigsawSaveData : public ItemSaveData {
  DESCRIBED(JigsawSaveData, ItemSaveData, "QX.Vesk.Quorra.JigsawSaveData")
 public:
  JigsawTypeEnum JigsawType{};
  int JigsawIndex = 0;
  bool RightPosition = false;
};

}  // namespace QX::Vesk::Quorra
