#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// A hidden stock of things, dealt out at random when the place opens: presents under the tree, eggs in the nests.
/// What was dealt stays where the child leaves it, so each place is filled once.
class ActionAreaRandomFiller : public ActionAreaAttach {
  DESCRIBED(ActionAreaRandomFiller, ActionAreaAttach, "QX.Vesk.Core.ActionAreaRandomFiller")
 public:
  struct FillAreaData {
    Ref<ActionAreaAttach> area;
    int amount = 0;                                 ///< what the area shall hold in the end
    std::vector<Ref<SceneObject>> targetPositions;  ///< one for each; without one the thing goes anywhere in the area
    void Describe(Description& d);
  };

  void Initialize() override;
  void OnSceneInitialized();
  void TryFillAreas();
  /// Takes one out. Null when there is none.
  ItemDraggable* GetRandomItem();
  bool AcceptsStains() const override { return false; }

 private:
  void Fill(const FillAreaData& data, std::vector<ItemDraggable*>& refused);
  std::vector<FillAreaData> areasToFill;  ///< in this order, from one stock
};

}  // namespace QX::Vesk::Core
