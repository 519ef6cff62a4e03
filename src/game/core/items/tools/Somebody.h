#pragma once
#include "common/NamedEnum.h"
#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Ref.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class ActionAreaChangeHair;
class ItemDraggable;

// Friends and pets, to whom tools do the same.

NAMED_ENUM(BodyPart, Any, Hair, Face)

/// The frontmost one of whom something is seen there, if only what she wears. Null for nobody, and for who is wrapped. Whoever
/// is carried is looked through.
ItemDraggable* SomebodyAt(Vec2 point, const ItemDraggable* carried = nullptr);
/// Whose picture that is, or whose clothes. Null for things.
ItemDraggable* SomebodySeenIn(const PictureRenderer& picture);
/// The same of whom that part is there or close by. A pet is all hair and face.
ItemDraggable* SomebodyAt(Vec2 point, BodyPart part, const ItemDraggable* carried);
/// Null for pets.
ActionAreaChangeHair* HairOf(const ItemDraggable& who);
/// Looks happy for a moment.
void Smile(ItemDraggable& who);
/// What water and soap do to whoever gets some: mud and masks are gone.
void WashOff(ItemDraggable& who);
/// Water comes over her: she is clean, drips for a while, and is glad.
void Splash(ItemDraggable& who);

/// Soap and running water, which clean only whom they stay on.
class Washing {
 public:
  static constexpr float Takes = 0.9f;  ///< seconds; the first drops of a shower need as long to fall
  /// To be asked in each step, with whom it is on, or null: whether she has had enough. Then it begins anew.
  bool IsEnoughFor(ItemDraggable* who);

 private:
  Ref<ItemDraggable> washed;
  double since = 0;
};

}  // namespace QX::Vesk::Core
