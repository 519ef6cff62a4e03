#pragma once
#include "common/touch/QXRaycastHit.h"
#include "game/core/items/kinds/ItemGenerator.h"
#include "game/core/world/ICameraBlocker.h"

namespace QX::Vesk::Core {

/// Every touch gives a thing, which the same finger drags away: a bunch of flowers, a box of tissues. Beside it stands a
/// TapAnswer, so that an empty one answers, too.
class ItemTapGenerator : public ItemGenerator, public ICameraBlocker {
  DESCRIBED(ItemTapGenerator, ItemGenerator, "QX.Vesk.Core.ItemTapGenerator")
 public:
  bool autoStartDrag = true;
  std::shared_ptr<Picture> emptyPicture;  ///< shown while the stock is empty; null: it always looks the same
  void HandleOnTouch(QXRaycastHit touch);

 protected:
  void DoInitialize() override;

 private:
  void ShowStock();
  std::shared_ptr<Picture> fullPicture;
};

}  // namespace QX::Vesk::Core
