#pragma once
#include <initializer_list>

#include "engine/objects/SceneObject.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// Turns wheels on by one step at this speed. They jump between uneven steps, which makes their spokes seem to flicker
/// past; `targetRotation` remembers where in that they are. Null wheels are passed over.
void TurnFlickering(std::initializer_list<SceneObject*> wheels, Quaternion& targetRotation, float speed);

}  // namespace QX::Vesk::Quorra
