#pragma once
#include <optional>

#include "engine/math/Color.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// The area below a soda tap. The tap runs while a cup stands here, and fills it.
class QuorraFloor3SodaMachineArea : public ActionAreaAttachSlot {
  DESCRIBED(QuorraFloor3SodaMachineArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.QuorraFloor3SodaMachineArea")
 public:
  Ref<EffectController> flowOutParticle;
  Color fillColor = White;

  void FillItem() { Fill(true); }
  void PlaySound();
  void StopSound();

  void Initialize() override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnDestroy() override;

 private:
  void OnSceneInitialized();
  void Fill(bool withSound);

  std::optional<int> soundID;
  bool isInit = false;
  InvokeHelper::Handle currentInvoke;
};

}  // namespace QX::Vesk::Quorra
