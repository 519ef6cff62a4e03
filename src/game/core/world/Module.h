#pragma once

namespace QX::Vesk::Core {

/// Registers the classes of friends, the dock, the camera, light, music and effects.
void RegisterWorld();

}  // namespace QX::Vesk::Core
