#pragma once

namespace QX::Vesk::Core {

/// Food and drink: things to eat, cups, mouths, stoves, and the cookbook.
void RegisterFood();

}  // namespace QX::Vesk::Core
