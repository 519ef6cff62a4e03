#pragma once
#include "game/content/Belvane/Spa/ColorfulThings.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/items/tools/Somebody.h"

namespace QX::Vesk::Core { class OstrelToggleParticle; }

namespace QX::Vesk::Belvane {

/// Paints the face that it is held to with its cream. Held over the bowl, it takes the cream of that.
class FacialMaskStick : public SpaColorItem, public ITool {
  DESCRIBED(FacialMaskStick, SpaColorItem, "QX.Vesk.Belvane.FacialMaskStick")
 public:
  void HandleOnDraggingSpecificActions() override;
  void Treat(ItemDraggable& who) override;

 private:
  void Dip(Vec2 at);
  Ref<SceneObject> tip;
  int bowlItemId = 0;
};

/// A place below running water: mud and masks go while it runs, and only then.
class ShowerPlace : public ActionAreaAttachSlot {
  DESCRIBED(ShowerPlace, ActionAreaAttachSlot, "QX.Vesk.Belvane.ShowerPlace")
 public:
  void Update() override;
  bool AcceptsStains() const override { return false; }

 private:
  Ref<OstrelToggleParticle> water;
  Washing washing;
};

/// A place in a mud bath.
class MudBathSeat : public ActionAreaAttachSlot {
  NAMED(MudBathSeat, ActionAreaAttachSlot, "QX.Vesk.Belvane.MudBathSeat")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Belvane
