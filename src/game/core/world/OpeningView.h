#pragma once
#include "common/Prelude.h"
#include "engine/math/Shapes.h"

namespace QX::Vesk::Core {

class LocalSceneManager;

/// Called when a place opens, to make sure that a friend's face is in view. On a portrait screen, also brings a second friend into
/// view, and moves things out from behind the dock's button. Does nothing if the child has moved the view before.
void ShowSomebody(LocalSceneManager& place);
bool IsSomebodyIn(const Bounds& view);  ///< true if a friend's face can be seen in this view
/// If no friend's face is in view, moves the view to the nearest friend.
void MoveViewToFriend(LocalSceneManager& place);

}  // namespace QX::Vesk::Core
