#pragma once
#include "common/Prelude.h"
#include "engine/math/Vec.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class ItemDraggable;

// Friends and pets, to whom tools do the same.

/// The frontmost one of whom something is seen there, if only what she wears. Null for nobody, and for who is wrapped.
ItemDraggable* SomebodyAt(Vec2 point);
/// Whose picture that is, or whose clothes. Null for things.
ItemDraggable* SomebodySeenIn(const PictureRenderer& picture);
/// Looks happy for a moment.
void Smile(ItemDraggable& who);
/// What water and soap do to whoever gets some: mud and masks are gone.
void WashOff(ItemDraggable& who);
/// Water comes over her: she is clean, drips for a while, and is glad.
void Splash(ItemDraggable& who);

}  // namespace QX::Vesk::Core
