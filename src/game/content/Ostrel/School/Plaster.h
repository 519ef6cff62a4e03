#pragma once
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/IMudVisual.h"

namespace QXCommon { struct QXRaycastHit; }

namespace QX::Vesk::Ostrel {

class Mural;

class PlasterSaveData : public ItemSaveData {
  DESCRIBED(PlasterSaveData, ItemSaveData, "QX.Vesk.Ostrel.PlasterSaveData")
 public:
  int paint = -1;
};

/// A white figure. It takes the colour of a pot of paint, a pen or a mural's brush that is held to it. It can also be dipped into a
/// pot or a mural's tin. Water and soap wash the paint off.
class SchoolPlaster : public ItemDraggable, public IMudVisual {
  DESCRIBED(SchoolPlaster, ItemDraggable, "QX.Vesk.Ostrel.SchoolPlaster")
 public:
  static constexpr int White = -1;
  int Colour() const { return paint; }
  void Paint(int tin);
  /// Paints the figure to which a pot of paint or a pen is held. `tin`: index in `colors`.
  static void PaintFrom(ItemDraggable& pot, int tin);
  void LetItemMud() override {}
  void CleanItemMud() override { Paint(White); }

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void TriggerHooverAreas() override;

 private:
  void ShowColour();
  void TakePaint(int tin);  ///< paints the figure and plays a sound, unless the figure has that colour
  /// Takes paint from a mural. `tin`: index of the mural's tin, not in `colors`.
  void TakePaint(const Mural& picture, int tin);
  void OnFingerOver(QXCommon::QXRaycastHit hit);
  std::vector<Color> colors;  ///< one for each kind of paint, in the order of SchoolPaint::tin
  Ref<PictureRenderer> figure;
  int paint = White;
};

}  // namespace QX::Vesk::Ostrel
