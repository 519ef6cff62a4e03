#pragma once
#include <initializer_list>

#include "engine/objects/SceneObject.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// Turns the wheels a little, by a different angle in each step, so that their spokes seem to flicker. `targetRotation` keeps the
/// state between calls. Wheels may be null.
void TurnFlickering(std::initializer_list<SceneObject*> wheels, Quaternion& targetRotation, float speed);

}  // namespace QX::Vesk::Quorra
