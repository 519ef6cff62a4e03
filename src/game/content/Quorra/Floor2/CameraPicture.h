#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/kinds/PrintedPicture.h"

namespace QX::Vesk::Quorra {

/// A photo from a camera in the shopping centre.
class CameraPicture : public PrintedPicture {
  NAMED(CameraPicture, PrintedPicture, "QX.Vesk.Quorra.CameraPicture")
};

}  // namespace QX::Vesk::Quorra
