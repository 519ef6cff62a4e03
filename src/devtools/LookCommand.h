#pragma once

namespace QX::Vesk::Core {

/// "look House" in a play script: the view stands there at once, without a finger.
void AddLookToScripts();

}  // namespace QX::Vesk::Core
