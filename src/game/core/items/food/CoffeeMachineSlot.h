#pragma once
#include <string>

#include "engine/math/Color.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

class SimpleParticlePlayer;

/// The place of the cup in a coffee machine, which is the object above it. Switched on, the machine shakes and steams,
/// and coffee runs into whatever empty cup stands there, until it is switched off. The packs' own machines derive from this.
class CoffeeMachineSlot : public ActionAreaAttachSlot {
  DESCRIBED(CoffeeMachineSlot, ActionAreaAttachSlot, "QX.Vesk.Core.CoffeeMachineSlot")
 public:
  Ref<SimpleParticlePlayer> particleWater, particleSteam;  ///< the steam may be missing
  Color fillColor = White;
  int shakeLoopTimes = 20;
  std::string soundName = "CoffeeMachine";

  bool IsOpen() const { return isOpen; }
  void Toggle() { isOpen ? Close() : Open(); }
  virtual void Open();
  virtual void Close();
  void FillItem(ItemDraggable* item);
  /// The jet goes with the cup in depth, but stays under the spout.
  void AttachParticleToItem(ItemDraggable* item);
  void DettachParticleFromItem();
  void ResetParentScale();

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void LateUpdate() override;
  void OnDestroy() override;

 private:
  bool isOpen = false;
  Vec3 originalParentScale{1, 1, 1}, waterParticlePosition;
  int soundID = -1;
  Tween shakeTweener;
};

}  // namespace QX::Vesk::Core
