#pragma once

namespace QX::Vesk::Core {

/// Lists the classes that the save file can hold, and those of ids.
void RegisterSave();

}  // namespace QX::Vesk::Core
