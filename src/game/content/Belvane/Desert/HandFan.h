#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

/// A fan that waves while it is held to a friend or pet, and for a moment after a tap.
class BelvaneDesertHandFan : public ItemDraggable, public ITool {
  DESCRIBED(BelvaneDesertHandFan, ItemDraggable, "QX.Vesk.Belvane.BelvaneDesertHandFan")
 public:
  void AnswerTap() override;
  void Touch(ItemDraggable& who) override;
  void Treat(ItemDraggable& who) override;
  void Leave() override { isHeldToSomebody = false; }
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void Wave();
  void Stop();
  Ref<SceneObject> feathers;  ///< the part that waves
  Ref<EffectController> breeze;
  Sequence waving;
  bool isHeldToSomebody = false;
};

}  // namespace QX::Vesk::Belvane
