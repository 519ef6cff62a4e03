#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/IKeepsThings.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {
class ActionAreaAttach;
class EffectController;
class ItemDraggable;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Lurra {

class LurraResortCakeBowlTool;

/// The hidden stock of cakes that aren't baked yet. Eaten cakes return to it.
class LurraResortPantry : public SaveableObjectStatic, public IKeepsThings {
  NAMED(LurraResortPantry, SaveableObjectStatic, "QX.Vesk.Lurra.LurraResortPantry")
};

/// Bakes the batter in the moulds on its rack. The bowl of flour first fills empty moulds. A cake from the pantry then replaces
/// the batter. If the pantry has none, the oven only puffs. Biscuits on a sheet get brown while they are inside.
class LurraResortOven : public Component, public IInitializeable {
  DESCRIBED(LurraResortOven, Component, "QX.Vesk.Lurra.LurraResortOven")
 public:
  void Bake();  ///< fills and bakes everything inside; called at a tap
  /// Bakes everything inside, after the item was put in. The bowl of flour only comes for a mould, not for food or a sheet of biscuits.
  void OnPutIn(const ItemDraggable& item);
  void Initialize() override;

 private:
  void BakeAll();
  void BakeMolds();
  template <class Cake, class Mold> void BakeIn(Mold& mold, ActionAreaAttach* place);
  void Puff();
  void StopSteam();
  void OnItemInPosition(ActionAreaAttach* area, ItemDraggable* item);
  void OnItemOut(ActionAreaAttach* area, ItemDraggable* item);
  void OnBaked(ItemDraggable* cake);
  void FinishBaking();
  Ref<ActionAreaAttach> rack, pantry;
  Ref<LurraResortCakeBowlTool> bowl;
  Ref<EffectController> steam;
  struct Promised {
    Ref<ItemDraggable> cake;
    Ref<ActionAreaAttach> place;  // the inside of the mould
    void PutIntoMold() const;
  };
  std::vector<Promised> promised;  // cakes in the pantry that will replace batter in the oven
  /// True while a mould waits for the bowl, because the child has put it in or has tapped the oven. If she only takes a cake out of
  /// its mould, the mould stays empty.
  bool needsFlour = false;
};

}  // namespace QX::Vesk::Lurra
