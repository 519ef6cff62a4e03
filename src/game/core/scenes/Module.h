#pragma once

namespace QX::Vesk::Core {

/// Registers the classes of places, their loading and the title.
void RegisterScenes();

}  // namespace QX::Vesk::Core
