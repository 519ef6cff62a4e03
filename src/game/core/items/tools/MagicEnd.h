#pragma once
#include "game/core/items/tools/CareEnd.h"

namespace QX::Vesk::Core {

/// The star of a magic wand. Friends, pets and things sparkle when it touches them. Things and furniture also react as to a tap if
/// a finger holds the wand on them, but not if a friend holds it.
class MagicEnd : public CareEnd {
  NAMED(MagicEnd, CareEnd, "QX.Vesk.Core.MagicEnd")
 protected:
  void Touch(ItemDraggable& who) override;
  void Treat(ItemDraggable& who) override;
  void Leave() override {}
  void Show(bool) override {}  // empty, as Work and Rest start and stop the effect
  void Work(ItemDraggable& carried) override;
  void Rest() override;

 private:
  Component* FindThing(const ItemDraggable& carried) const;
  void Enchant(ItemDraggable& carried);
  bool isWaved = false, isInFriendsHand = false;
  Ref<Component> enchanted;   // the thing or furniture that the wand touches now
  bool hasAnswered = false;
};

}  // namespace QX::Vesk::Core
