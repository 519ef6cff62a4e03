#pragma once
#include "engine/objects/Component.h"
#include "game/core/world/ICameraBlocker.h"

namespace QX::Vesk::Core {

/// Beside any collider: a finger put down there doesn't scroll the view.
class CameraDragBlocker : public Component, public ICameraBlocker {
  NAMED(CameraDragBlocker, Component, "QX.Vesk.Core.CameraDragBlocker")
};

}  // namespace QX::Vesk::Core
