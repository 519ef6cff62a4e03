#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/LatePicture.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Belvane {

/// A list of pictures, usually one for each colour.
struct printColor {
  std::vector<LatePicture> colorList;
  void Describe(Description& d);
};
/// The patterns that a band around a pot can have.
struct printData {
  std::vector<printColor> typeList;
  void Describe(Description& d);
};
/// All pictures for one shape of pot.
struct BelvaneDesertPotteryPotSVGData {
  std::vector<LatePicture> basicColorList;
  printData topPrint, middlePrint, bottomPrint;
  std::vector<LatePicture> bakedBasicColorList;
  printData bakedTopPrint, bakedMiddlePrint, bakedBottomPrint;
  std::vector<LatePicture> creatingSVGList;  ///< frames in which a lump of clay becomes this pot
  std::vector<printColor> brokenSVGList;     ///< pictures of the broken pot, several for each colour
  void Describe(Description& d);
};

class DesertPotteryPotSaveData : public ItemSaveData {
  DESCRIBED(DesertPotteryPotSaveData, ItemSaveData, "QX.Vesk.Belvane.DesertPotteryPotSaveData")
 public:
  bool baked = false, broken = false;
  std::vector<int> typeList, colorList;
};

/// A lump of clay that can be made into a pot. The pot can be coloured, painted with three bands, baked and broken.
class BelvaneDesertPotteryPot : public ItemDraggable {
  DESCRIBED(BelvaneDesertPotteryPot, ItemDraggable, "QX.Vesk.Belvane.BelvaneDesertPotteryPot")
 public:
  bool IsChangingShape() const;
  bool IsInClayState() const { return typeList[0] == -1; }
  bool IsFinished() const { return baked && !broken && !IsInClayState(); }
  bool CanChangeShape() const;  ///< false for pots with paint, baked pots, and while the shape changes
  bool CanBrush() const;
  bool IsBaked() const { return baked; }
  bool IsBroken() const { return broken; }

  bool ChangeShape();               ///< chooses another shape at random; returns false if the shape can't be changed
  void BrushPot(int colorIndex);    ///< colours the whole body
  void BrushPaint(int colorIndex);  ///< paints the next band, or any band if all are painted
  void Bake();
  void Revert();                    ///< turns the pot into a lump of clay
  void OnHit();                     ///< breaks the pot if it is baked
  void UpdateVisual(bool withAnimation);
  static void UpdatePrint(PictureRenderer* renderer, const printData& prints, int type, int color);
  void PlaySound(const std::string& name);

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void AnswerTap() override;

 private:
  std::shared_ptr<Picture> ChoosePictureById(const std::vector<LatePicture>& looks);
  void ShowLump();
  void ShowBands();
  void FitToPicture();
  void ResetInvalidIndices();  // replaces invalid numbers from a save
  void Show(int part, std::shared_ptr<Picture> picture);

  bool baked = false, broken = false;
  Ref<SceneObject> pivot;                     ///< a point at the pot's top
  Ref<OstrelSVGAnimator> creatingAnimator;
  Ref<BoxCollider2D> checkingCollider;
  std::vector<int> typeList{-1, -1, -1, -1};  ///< the pot's shape, and the pattern of each band from the top; -1: none
  std::vector<int> colorList{0, 0, 0, 0};     ///< the colours of the body and of each band; 0: unpainted
  std::vector<Ref<PictureRenderer>> renderList;
  std::vector<LatePicture> mudSVGList;
  std::vector<BelvaneDesertPotteryPotSVGData> svgDataList;
  const BelvaneDesertPotteryPotSVGData* curSVGData = nullptr;
};

}  // namespace QX::Vesk::Belvane
