#pragma once

namespace QX::Vesk::Core {

/// Kinds of things that every pack uses. Called by RegisterItems.
void RegisterItemKinds();

}  // namespace QX::Vesk::Core
