#pragma once
#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace QX::Vesk::Core {

class LocalSceneManager;

/// A place opens with a friend's face in view, unless the child has left the view elsewhere; on an upright screen with two, if those
/// who stand about can come, and with nothing behind the friends' house.
void ShowSomebody(LocalSceneManager& place);
bool IsSomebodyIn(const Bounds& view);  ///< with her face
/// Only the view moves, and only if no face is in it: to the nearest.
void LookForSomebody(LocalSceneManager& place);

}  // namespace QX::Vesk::Core
