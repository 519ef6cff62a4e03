#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/areas/ActionAreaRandomFiller.h"

namespace QX::Vesk::Lurra {

/// The hen's hidden stock of eggs. Whenever the place opens, it fills up her nest. When an egg leaves the stock, its pet and colours
/// are chosen at random. If no egg is left, empty shells get new pets.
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
