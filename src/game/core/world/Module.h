#pragma once

namespace QX::Vesk::Core {

/// Lists the classes of characters, camera and surroundings.
void RegisterWorld();

}  // namespace QX::Vesk::Core
