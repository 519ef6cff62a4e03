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
  PlasterSaveData() = default;
  explicit PlasterSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// A white figure. It takes the colour of the paint or pen that is held over it, of a finger that comes from a picture to colour
/// in and means it, and of the pot or that picture's tin into which it is held. Water and soap take that off again.
class SchoolPlaster : public ItemDraggable, public IMudVisual {
  DESCRIBED(SchoolPlaster, ItemDraggable, "QX.Vesk.Ostrel.SchoolPlaster")
 public:
  static constexpr int White = -1;
  int Colour() const { return paint; }
  void Paint(int tin);
  /// The figure under this pot or pen, if that is meant for it.
  static void PaintFrom(ItemDraggable& pot, int tin);
  void LetItemMud() override {}
  void CleanItemMud() override { Paint(White); }

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void TriggerHooverAreas() override;

 private:
  void ShowColour();
  void TakePaint(int tin);  ///< to be heard, if it is another one
  void TakePaint(const Mural& picture, int tin);  ///< other pictures have their tins in another order
  void OnFingerOver(QXCommon::QXRaycastHit hit);
  std::vector<Color> colors;  ///< by the numbers of the pots' tins
  Ref<PictureRenderer> figure;
  int paint = White;
};

}  // namespace QX::Vesk::Ostrel
