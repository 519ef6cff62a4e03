#pragma once
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Beside a picture that isn't moved in depth with its piece or thing: the light of a lamp on the wall, a rug before a door.
class KeepsItsDepth : public Component {
  NAMED(KeepsItsDepth, Component, "QX.Vesk.Core.KeepsItsDepth")
};

}  // namespace QX::Vesk::Core
