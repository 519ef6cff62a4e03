#pragma once

namespace QX::Vesk::Core {

/// Registers the classes of things and areas.
void RegisterItems();

}  // namespace QX::Vesk::Core
