#pragma once
#include <string>

#include "engine/math/Color.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Core {

class SimpleParticlePlayer;

/// The slot for a cup in a coffee machine. The machine is the slot's parent object. While it is on, it steams and fills empty cups.
class CoffeeMachineSlot : public ActionAreaAttachSlot {
  DESCRIBED(CoffeeMachineSlot, ActionAreaAttachSlot, "QX.Vesk.Core.CoffeeMachineSlot")
 public:
  Ref<SimpleParticlePlayer> particleWater, particleSteam;  ///< the jet of coffee and the steam; either may be null
  Color fillColor = White;
  int shakeLoopTimes = 20;
  std::string soundName = "CoffeeMachine";

  bool IsOpen() const { return isOpen; }
  void Toggle() { isOpen ? Close() : Open(); }
  virtual void Open();
  virtual void Close();
  void FillItem(ItemDraggable* item);
  /// Makes the jet a child object of the cup, so that both are drawn at the same depth. The jet's position stays under the spout.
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
