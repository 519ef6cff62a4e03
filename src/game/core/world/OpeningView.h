#pragma once

namespace QX::Vesk::Core {

class LocalSceneManager;

/// A place opens with a friend's face in view, unless the child has left the view elsewhere.
void ShowSomebody(LocalSceneManager& place);

}  // namespace QX::Vesk::Core
