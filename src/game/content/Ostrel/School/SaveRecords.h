/*
 * Extends an item's save record with the index of an exam paper, which is -1 until set.
 */
#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Ostrel {

class ExamPaperSaveData : public ItemSaveData {
  DESCRIBED(ExamPaperSaveData, ItemSaveData, "QX.Vesk.Core.ExamPaperSaveData")
 public:
  int paperIndex = -1;
};

}  // namespace QX::Vesk::Ostrel
