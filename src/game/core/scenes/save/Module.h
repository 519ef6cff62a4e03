#pragma once

namespace QX::Vesk::Core {

/// Registers the classes for saves: records, trees, ids and area numbers.
void RegisterSave();

}  // namespace QX::Vesk::Core
