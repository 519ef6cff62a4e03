#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/areas/ActionAreaRandomFiller.h"

namespace QX::Vesk::Lurra {

/// The hen's hidden stock of eggs, which fills up her nest whenever the place opens. When an egg leaves the stock, its pet and colours
/// are chosen at random. If the stock is empty, empty shells get new pets.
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
