#pragma once

namespace QX::Vesk::Core {

/// Registers the classes for food and drinks, mouths and stoves.
void RegisterFood();

}  // namespace QX::Vesk::Core
