#pragma once
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggableStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Belvane {

class BelvaneDesertPotteryPot;

/// The area in which colour and brushes are used on a pot.
class BelvaneDesertPotteryPotItemHoveringCheckingArea : public ActionAreaAttach {
  DESCRIBED(BelvaneDesertPotteryPotItemHoveringCheckingArea, ActionAreaAttach,
            "QX.Vesk.Belvane.BelvaneDesertPotteryPotItemHoveringCheckingArea")
 public:
  BelvaneDesertPotteryPot* Parent() const;
  void OnItemHovering(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  Ref<BelvaneDesertPotteryPot> parent;
  double brushCoolDownTime = 0;  // game time until which a brush on the pot continues its stroke
  bool hasPainted = false;       // true if the present stroke has painted a band
};

class BelvaneDesertPotteryPotHammerCheckingArea : public ActionAreaAttach {
  NAMED(BelvaneDesertPotteryPotHammerCheckingArea, ActionAreaAttach, "QX.Vesk.Belvane.BelvaneDesertPotteryPotHammerCheckingArea")
};

/// A pot of colour. When held over a clay pot, it tips over and colours the whole body.
class BelvaneDesertPotteryColorPot : public ItemDraggableStatic {
  DESCRIBED(BelvaneDesertPotteryColorPot, ItemDraggableStatic, "QX.Vesk.Belvane.BelvaneDesertPotteryColorPot")
 public:
  int ColorIndex() const { return colorIndex; }
  void Rotate();  ///< tips the pot over; it rises again soon after the last call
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

/// A brush that paints bands on pots. It has the colour of the jar in which it last stood.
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
  std::vector<std::shared_ptr<Picture>> svgList;  ///< pictures of the brush's tip; the first one is for colour 1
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

/// A hammer that swings while a finger holds it. It breaks baked pots.
class BelvaneDesertHammer : public ItemDraggable {
  DESCRIBED(BelvaneDesertHammer, ItemDraggable, "QX.Vesk.Belvane.BelvaneDesertHammer")
 public:
  void OnHammerHit();
  void TriggerHooverAreas() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void StopSwinging();
  BelvaneDesertPotteryPot* PotAt(Vec2 spot) const;
  Ref<SceneObject> hammerPivot;
  std::vector<Ref<SceneObject>> hitPoints;  ///< where the head hits; only the first point is used
  float speed = 0.25f;                      ///< seconds for half a swing
  Sequence sequence;
  Ref<BelvaneDesertPotteryPot> potBelow;    // the pot to which the finger holds the hammer, or null
};

}  // namespace QX::Vesk::Belvane
