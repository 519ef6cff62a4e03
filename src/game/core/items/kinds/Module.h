#pragma once

namespace QX::Vesk::Core {

/// Registers the classes of things that every pack uses. Called by RegisterItems.
void RegisterItemKinds();

}  // namespace QX::Vesk::Core
