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
  SpaColorSaveData() = default;
  explicit SpaColorSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// Each tap gives it the next of its colours, and it stays so: a candle burns or doesn't, a lamp has another scent, a
/// bowl another cream. A colour that can't be seen is "off".
class SpaColorItem : public ItemDraggable {
  DESCRIBED(SpaColorItem, ItemDraggable, "QX.Vesk.Belvane.SpaColorItem")
 public:
  int ColorIndex() const { return colorIndex; }
  Color CurrentColor() const;
  void ShowColor(int index);

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void AnswerTap() override;

 protected:
  void PlayTapSound();

 private:
  void UpdateVisual();
  std::vector<Color> colors;
  int colorIndex = 0;
  Ref<PictureRenderer> tinted;   ///< there only while there is a colour to be seen
  Ref<EffectController> scent;   ///< rises meanwhile, in the same colour; may be missing
  std::string tapSound;          ///< one of its customSounds
};

}  // namespace QX::Vesk::Belvane
