#pragma once

namespace QX::Vesk::Core {

/// Lists the testers' tools: the random player and its menu.
void RegisterDevTools();

}  // namespace QX::Vesk::Core
