#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// A hidden stock of things. Whenever the place opens, other areas are filled up from it at random, for example nests with eggs.
class ActionAreaRandomFiller : public ActionAreaAttach {
  DESCRIBED(ActionAreaRandomFiller, ActionAreaAttach, "QX.Vesk.Core.ActionAreaRandomFiller")
 public:
  struct FillAreaData {
    Ref<ActionAreaAttach> area;
    int amount = 0;                                 ///< number of things that the area should hold
    /// One spot for each thing. Without one, a thing gets a random spot.
    std::vector<Ref<SceneObject>> targetPositions;
    void Describe(Description& d);
  };

  void Initialize() override;
  void OnSceneInitialized();
  void TryFillAreas();
  /// Takes a random thing out of the stock. Returns null if the stock is empty.
  ItemDraggable* GetRandomItem();
  bool AcceptsStains() const override { return false; }

 private:
  void Fill(const FillAreaData& data, std::vector<ItemDraggable*>& refused);
  std::vector<FillAreaData> areasToFill;  ///< filled in this order
};

}  // namespace QX::Vesk::Core
