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

/// Says which paper is on a roll.
class WrappingWallPaper : public Component, public ICameraBlocker {
  DESCRIBED(WrappingWallPaper, Component, "QX.Vesk.Quorra.WrappingWallPaper")
 public:
  WrapEffectType PaperType() const { return paperType; }

 private:
  WrapEffectType paperType{};
};

/// Rolls of wrapping paper on a wall. A touch brings that paper onto the table, and a finger that goes on pulls a
/// sheet off. All sheets come from one hidden stack.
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
  const WrappingWallPaper* Touched(const QXRaycastHit& hit) const;  // null while no sheet is left
  Ref<ActionAreaAttach> actionArea;  // the stack
};

}  // namespace QX::Vesk::Quorra
