#pragma once

namespace QX::Vesk::Core {

/// Lists the classes of items and areas.
void RegisterItems();

}  // namespace QX::Vesk::Core
