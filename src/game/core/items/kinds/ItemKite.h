#pragma once
#include "common/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A kite. It stays in the sky where it is let go. While a friend holds its string, it flies above her.
class ItemKite : public ItemDraggable {
  DESCRIBED(ItemKite, ItemDraggable, "QX.Vesk.Core.ItemKite")
 public:
  bool FloatsInSky() const override { return true; }
  void OnAttachedToArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;

 private:
  Ref<SceneObject> string;  ///< only visible while a friend holds the kite
};

}  // namespace QX::Vesk::Core
