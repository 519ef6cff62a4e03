#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

/// Cools whoever it is held to, as long as it is. At a tap it waves, too, for whoever holds it or sits behind it.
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
  Ref<SceneObject> feathers;  ///< they turn about the end of the handle
  Ref<EffectController> breeze;
  Sequence waving;
  bool isHeldToSomebody = false;
};

}  // namespace QX::Vesk::Belvane
