#pragma once

namespace QX::Vesk::Core {

/// Registers the classes that are needed to read and write saves.
void RegisterSave();

}  // namespace QX::Vesk::Core
