#pragma once
#include "game/content/Belvane/Spa/ColorfulThings.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/items/tools/Somebody.h"

namespace QX::Vesk::Core { class OstrelToggleParticle; }

namespace QX::Vesk::Belvane {

/// A stick that puts cream on faces. Held over a bowl, it takes on the colour of the cream in there.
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

/// The area below a shower. Running water washes mud and face masks off the friend or pet here.
class ShowerPlace : public ActionAreaAttachSlot {
  DESCRIBED(ShowerPlace, ActionAreaAttachSlot, "QX.Vesk.Belvane.ShowerPlace")
 public:
  void Update() override;
  bool AcceptsStains() const override { return false; }

 private:
  Ref<OstrelToggleParticle> water;
  Washing washing;
};

/// A seat in a mud bath. It makes friends and pets muddy.
class MudBathSeat : public ActionAreaAttachSlot {
  NAMED(MudBathSeat, ActionAreaAttachSlot, "QX.Vesk.Belvane.MudBathSeat")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Belvane
