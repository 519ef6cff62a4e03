#pragma once
#include <vector>

#include "common/touch/QXRaycastHit.h"
#include "game/content/Prelude.h"
#include "game/core/items/WrapEffectType.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/ICameraBlocker.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

class QuorraFloor1WrappingTable;

/// A roll of wrapping paper on a wall.
class WrappingWallPaper : public Component, public ICameraBlocker {
  DESCRIBED(WrappingWallPaper, Component, "QX.Vesk.Quorra.WrappingWallPaper")
 public:
  WrapEffectType PaperType() const { return paperType; }

 private:
  WrapEffectType paperType{};
};

/// Rolls of wrapping paper on a wall. A touch puts that paper on the wrapping table, and dragging pulls off a sheet. All sheets
/// come from a hidden stack.
class QuorraFloor1WrappingWallPaperManager : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor1WrappingWallPaperManager, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor1WrappingWallPaperManager")
 public:
  struct WallPaperSvg {
    WrapEffectType paperType{};
    Ref<OstrelSVGAnimator> animator;
    void Describe(Description& d);
  };
  Ref<QuorraFloor1WrappingTable> warppingTable;
  std::vector<WallPaperSvg> wallPaperSvgList;

  void OnTouch(QXRaycastHit hit);
  void OnTouchDrag(QXRaycastHit hit);

  void Initialize() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;

 private:
  const WrappingWallPaper* Touched(const QXRaycastHit& hit) const;  // the touched roll; null if no sheets are left
  Ref<ActionAreaAttach> actionArea;  // the hidden stack of sheets
};

}  // namespace QX::Vesk::Quorra
