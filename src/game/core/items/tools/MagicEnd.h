#pragma once
#include "game/core/items/tools/CareEnd.h"

namespace QX::Vesk::Core {

/// The star of a wand. Stars fall from it while it is waved, and whoever it touches sparkles and is glad. What it is held to does
/// by magic what it does at a tap: eggs crack, presents open.
class MagicEnd : public CareEnd {
  NAMED(MagicEnd, CareEnd, "QX.Vesk.Core.MagicEnd")
 protected:
  void Touch(ItemDraggable& who) override;
  void Treat(ItemDraggable&) override {}
  void Leave() override {}
  void Show(bool) override {}  // the stars fall anyway
  void Work(ItemDraggable& carried) override;
  void Rest() override;

 private:
  Component* ThingHere(const ItemDraggable& carried) const;
  void Conjure(ItemDraggable& carried);
  Ref<Component> conjured;  // on which it still is
  bool isWaved = false;
};

}  // namespace QX::Vesk::Core
