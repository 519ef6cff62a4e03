#pragma once
#include "common/NamedEnum.h"
#include "common/Prelude.h"
#include "engine/math/Vec.h"
#include "engine/objects/Ref.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

class ActionAreaChangeHair;
class ItemDraggable;

// Functions for tools that treat friends and pets alike

NAMED_ENUM(BodyPart, Any, Hair, Face)

/// Returns the frontmost friend or pet at the point. What they wear or hold counts, too. Skips `carried` and everyone who is
/// wrapped. Null if there is nobody.
ItemDraggable* SomebodyAt(Vec2 point, const ItemDraggable* carried = nullptr);
/// Returns the friend or pet whose body, clothes or held thing the picture shows. Null if there is none, or if they are wrapped.
ItemDraggable* SomebodySeenIn(const PictureRenderer& picture);
/// Like SomebodyAt above, but finds a friend only if this part of the body is at the point or close to it. For pets, any part counts.
ItemDraggable* SomebodyAt(Vec2 point, BodyPart part, const ItemDraggable* carried);
/// Returns the area of a friend's hair, or null for pets.
ActionAreaChangeHair* HairOf(const ItemDraggable& who);
/// Makes a friend or pet look happy for a moment.
void Smile(ItemDraggable& who);
/// Removes mud and face masks.
void WashOff(ItemDraggable& who);
/// Makes a friend or pet drip and smile, and removes mud and face masks.
void Splash(ItemDraggable& who, bool smiles = true);

/// Measures how long soap or water stays on the same friend or pet, until they are clean.
class Washing {
 public:
  static constexpr float Takes = 0.9f;  ///< seconds of washing until somebody is clean
  /// Must be called in each step with whoever is being washed, or null. Returns true when `who` is clean, and starts anew.
  bool WashOneStep(ItemDraggable* who);

 private:
  Ref<ItemDraggable> washed;
  double since = 0;
};

}  // namespace QX::Vesk::Core
