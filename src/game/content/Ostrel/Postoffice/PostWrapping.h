#pragma once
#include "common/NamedEnum.h"
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core { class ItemDraggable; }

namespace QX::Vesk::Ostrel {

/// How things look that are on their way: pictures of the wrapping TakeAwayBox, by their number there. First meals to take
/// away; then what goes by post, and after each the same with a stamp.
NAMED_ENUM(PostLook, MealInBox = 0, MealInBag = 1, ParcelBrown = 2, ParcelBlue = 4, Letter = 6, LetterRose = 8)

void PackForPost(ItemDraggable& item, PostLook look, bool stamped = false);
/// False for what isn't packed for the post, or has its stamp.
bool TryToStamp(ItemDraggable& item);
/// A letter that was delivered: in its place comes one in another envelope.
void TryToAnswer(ItemDraggable& letter);

/// On a thing in a place's list of things: it lies there packed when the game is new.
class ComesByPost : public Component, public IInitializeable {
  DESCRIBED(ComesByPost, Component, "QX.Vesk.Ostrel.ComesByPost")
 public:
  PostLook look = PostLook::ParcelBrown;
  bool stamped = false;
  void Initialize() override;
};

}  // namespace QX::Vesk::Ostrel
