#pragma once
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

class SpaColorSaveData : public ItemSaveData {
  DESCRIBED(SpaColorSaveData, ItemSaveData, "QX.Vesk.Belvane.SpaColorSaveData")
 public:
  int colorIndex = 0;
};

/// A thing that changes its colour at each tap: a candle burns or doesn't, a lamp has another scent, a bowl another cream. A
/// transparent colour means "off".
class SpaColorItem : public ItemDraggable {
  DESCRIBED(SpaColorItem, ItemDraggable, "QX.Vesk.Belvane.SpaColorItem")
 public:
  int ColorIndex() const { return colorIndex; }
  Color CurrentColor() const;
  void ShowColor(int index);

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void AnswerTap() override;

 protected:
  void PlayTapSound();

 private:
  void UpdateVisual();
  std::vector<Color> colors;
  int colorIndex = 0;
  Ref<PictureRenderer> tinted;   ///< shows the colour; hidden if the colour is transparent
  Ref<EffectController> scent;   ///< effect in the same colour; may be null
  std::string tapSound;          ///< one of `customSounds`
};

}  // namespace QX::Vesk::Belvane
