#pragma once

namespace QX::Vesk::Core {

/// Registers the classes of records and some for ids, so that files can contain them.
void RegisterSave();

}  // namespace QX::Vesk::Core
