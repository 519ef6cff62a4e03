#pragma once

namespace QX::Vesk::Core {

/// Adds the command "restart" to play scripts. "restart quorra ToyStore" ends the game as if its window were closed, and starts
/// that edition and scene with the same save.
void AddRestartToScripts();

}  // namespace QX::Vesk::Core
