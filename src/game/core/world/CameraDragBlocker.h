#pragma once
#include "engine/objects/Component.h"
#include "game/core/world/ICameraBlocker.h"

namespace QX::Vesk::Core {

/// A touch that begins on the collider of the same object doesn't scroll the view.
class CameraDragBlocker : public Component, public ICameraBlocker {
  NAMED(CameraDragBlocker, Component, "QX.Vesk.Core.CameraDragBlocker")
};

}  // namespace QX::Vesk::Core
