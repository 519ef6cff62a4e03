#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/areas/ActionAreaRandomFiller.h"

namespace QX::Vesk::Lurra {

/// The hen's hidden stock of eggs. Whenever the place opens, her nest is filled up from it. The pet in an egg and its colours are
/// chosen only then, at random. If the stock is empty, empty shells get new pets.
class CafeClutch : public ActionAreaRandomFiller {
  NAMED(CafeClutch, ActionAreaRandomFiller, "QX.Vesk.Lurra.CafeClutch")
 public:
  void Initialize() override;

 protected:
  void OnActionInterrupted(ItemDraggable* item) override;

 private:
  void Lay();
};

}  // namespace QX::Vesk::Lurra
