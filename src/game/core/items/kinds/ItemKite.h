#pragma once
#include "common/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A kite: it stays up in the sky where it is let go, and flies on its string above whoever holds that.
class ItemKite : public ItemDraggable {
  DESCRIBED(ItemKite, ItemDraggable, "QX.Vesk.Core.ItemKite")
 public:
  bool FloatsInSky() const override { return true; }
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;

 private:
  Ref<SceneObject> string;  ///< seen only while somebody holds its end
};

}  // namespace QX::Vesk::Core
