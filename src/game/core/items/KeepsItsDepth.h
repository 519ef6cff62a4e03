#pragma once
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Marks a picture whose drawing order stays the same when its furniture or thing is sorted, such as the light of a lamp on the
/// wall.
class KeepsItsDepth : public Component {
  NAMED(KeepsItsDepth, Component, "QX.Vesk.Core.KeepsItsDepth")
};

}  // namespace QX::Vesk::Core
