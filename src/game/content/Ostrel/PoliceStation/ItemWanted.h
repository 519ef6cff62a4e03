#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/kinds/PrintedPicture.h"

namespace QX::Vesk::Ostrel {

/// A wanted poster with somebody's picture.
class ItemWanted : public PrintedPicture {
  NAMED(ItemWanted, PrintedPicture, "QX.Vesk.Ostrel.ItemWanted")
};

}  // namespace QX::Vesk::Ostrel
