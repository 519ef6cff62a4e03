#pragma once
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggableStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Belvane {

class BelvaneDesertPotteryPot;

/// On a pot: feels the potter's tools. Those that are held to it colour it.
class BelvaneDesertPotteryPotItemHoveringCheckingArea : public ActionAreaAttach {
  DESCRIBED(BelvaneDesertPotteryPotItemHoveringCheckingArea, ActionAreaAttach,
            "QX.Vesk.Belvane.BelvaneDesertPotteryPotItemHoveringCheckingArea")
 public:
  BelvaneDesertPotteryPot* Parent() const;
  void OnItemHovering(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  Ref<BelvaneDesertPotteryPot> parent;
  double brushCoolDownTime = 0;  // a stroke goes on as long as the brush doesn't leave
  bool hasPainted = false;       // with this stroke
};

class BelvaneDesertPotteryPotHammerCheckingArea : public ActionAreaAttach {
  NAMED(BelvaneDesertPotteryPotHammerCheckingArea, ActionAreaAttach, "QX.Vesk.Belvane.BelvaneDesertPotteryPotHammerCheckingArea")
};

/// Tips over a pot, and colours all of it.
class BelvaneDesertPotteryColorPot : public ItemDraggableStatic {
  DESCRIBED(BelvaneDesertPotteryColorPot, ItemDraggableStatic, "QX.Vesk.Belvane.BelvaneDesertPotteryColorPot")
 public:
  int ColorIndex() const { return colorIndex; }
  void Rotate();  ///< as long as this is called
  void RevertRotate();
  void TriggerHooverAreas() override;
  void OnOnItemPositioned(ActionArea* area) override;
  void Reset() override;

 private:
  void RevertSoon();
  int colorIndex = 1;
  Ref<SceneObject> rotatePivot;
  Tween rotateTween;
  bool isTipped = false;
  InvokeHelper::Handle revertInvoke;
};

/// Paints bands. Its colour is that of the paint in which it last stood.
class BelvaneDesertPotteryBrush : public ItemDraggableStatic {
  DESCRIBED(BelvaneDesertPotteryBrush, ItemDraggableStatic, "QX.Vesk.Belvane.BelvaneDesertPotteryBrush")
 public:
  int ColorIndex() const { return colorIndex; }
  void SetColorIndex(int index);
  void Rotate(bool isRotate);
  void TriggerHooverAreas() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void Reset() override;
  void OnDestroy() override;

 private:
  std::vector<std::shared_ptr<Picture>> svgList;  ///< tips, from colour 1 on
  Ref<PictureRenderer> svgRender;
  Ref<SceneObject> rotatePivot, brushPoint;
  int colorIndex = 1;
  Tween rotateTween;
};

/// A jar of paint with room for one brush.
class BelvaneDesertPotteryBrushHolderPot : public ActionAreaAttachSlot {
  DESCRIBED(BelvaneDesertPotteryBrushHolderPot, ActionAreaAttachSlot, "QX.Vesk.Belvane.BelvaneDesertPotteryBrushHolderPot")
 public:
  int colorIndex = 1;
  void OnItemPositioned(ItemDraggable* item) override;
};

/// Swings while it is held, and breaks baked pots.
class BelvaneDesertHammer : public ItemDraggable {
  DESCRIBED(BelvaneDesertHammer, ItemDraggable, "QX.Vesk.Belvane.BelvaneDesertHammer")
 public:
  void OnHammerHit();
  void TriggerHooverAreas() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void StopSwinging();
  BelvaneDesertPotteryPot* PotAt(Vec2 spot) const;
  Ref<SceneObject> hammerPivot;
  std::vector<Ref<SceneObject>> hitPoints;  ///< the first one counts
  float speed = 0.25f;                      ///< seconds of a blow
  Sequence sequence;
  Ref<BelvaneDesertPotteryPot> potBelow;    // to which it is held
};

}  // namespace QX::Vesk::Belvane
