#pragma once

namespace QX::Vesk::Core {

/// "restart quorra ToyStore" in a play script: this game ends as when its window is closed, and that one of the family
/// begins on the same device, with the same save.
void AddRestartToScripts();

}  // namespace QX::Vesk::Core
