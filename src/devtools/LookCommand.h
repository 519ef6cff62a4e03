#pragma once

namespace QX::Vesk::Core {

/// Adds the command "look" to play scripts. "look House" moves the view to the house immediately, without a finger.
void AddLookToScripts();

}  // namespace QX::Vesk::Core
