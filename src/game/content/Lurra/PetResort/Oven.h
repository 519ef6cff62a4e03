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

// How batter becomes a cake.
namespace QX::Vesk::Lurra {

class LurraResortCakeBowlTool;

/// Out of sight it keeps all cakes that nobody has baked yet. Eaten ones come back to it.
class LurraResortPantry : public SaveableObjectStatic, public IKeepsThings {
  NAMED(LurraResortPantry, SaveableObjectStatic, "QX.Vesk.Lurra.LurraResortPantry")
};

/// Bakes the batter of each mould that is put on its rack. Without a cake left in the pantry it
/// only puffs, and the batter stays as it is. To a mould without batter the bowl comes first. Biscuits on their sheet get
/// brown as long as they are in it.
class LurraResortOven : public Component, public IInitializeable {
  DESCRIBED(LurraResortOven, Component, "QX.Vesk.Lurra.LurraResortOven")
 public:
  void Bake();
  void Initialize() override;

 private:
  template <class Cake, class Mold> void BakeIn(Mold& mold, ActionAreaAttach* place);
  void Puff();
  void StopSteam();
  void OnItemInPosition(ActionAreaAttach* area, ItemDraggable* item);
  void OnItemOut(ActionAreaAttach* area, ItemDraggable* item);
  void OnBaked(ItemDraggable* cake, ActionAreaAttach* place);
  Ref<ActionAreaAttach> rack, pantry;
  Ref<LurraResortCakeBowlTool> bowl;
  Ref<EffectController> steam;
  std::vector<Ref<ItemDraggable>> promised;  // still in the pantry, for batter that is rising
};

}  // namespace QX::Vesk::Lurra
