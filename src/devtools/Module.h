#pragma once

namespace QX::Vesk::Core {

/// Registers the testers' tools, such as the random player and its menu.
void RegisterDevTools();

}  // namespace QX::Vesk::Core
