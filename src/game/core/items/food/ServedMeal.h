#pragma once

namespace QX::Vesk::Core {

class ActionArea;
class ItemDraggable;

/// Whether food on or in a thing is held to that mouth. What is packed into a basket or a bag stays there, unless it is right at
/// the lips.
bool IsServed(const ItemDraggable& thing, const ActionArea& mouth);

}  // namespace QX::Vesk::Core
