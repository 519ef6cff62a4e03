#pragma once

namespace QX::Vesk::Core {

/// Lists the classes of places, their loading and the title.
void RegisterScenes();

}  // namespace QX::Vesk::Core
