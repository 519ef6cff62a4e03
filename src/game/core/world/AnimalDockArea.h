#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

class Animal;

/// The row of characters in the dock, in the order in which they were put there. They sink with the dock when
/// it closes. The secret ones that still hide are kept out of sight. On a narrow screen they stand closer.
class AnimalDockArea : public ActionAreaAttach {
  DESCRIBED(AnimalDockArea, ActionAreaAttach, "QX.Vesk.Core.AnimalDockArea")
 public:
  static constexpr float animalHidePosY = -8, childAnimalOffset = 0.7f, animalWidth = 6;
  static constexpr Vec3 ANIMAL_HIDE_POSITION{0, -20, 0};

  std::vector<ItemDraggable*> AnimalList() const;  ///< from left to right
  float AreaWidth() const { return static_cast<float>(AnimalList().size()) * spacing; }
  float Spacing() const { return spacing; }
  bool IsClose() const { return spacing < animalWidth; }
  /// So far from each other, but neither one before the other nor further apart than `animalWidth`.
  void StandApart(float wanted);
  /// Where the row stands with somebody in the middle of the view: between two friends a narrow screen shows nobody.
  float MiddleX() const;
  /// Where the friend nearest to that point of the row stands; the point itself when there is none.
  float SlotNear(float x) const;

  void Initialize() override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnDestroy() override;
  bool AcceptsStains() const override { return false; }
  bool IsAnimalDock() const override { return true; }

  void ApplySavedPositionOrder();
  void SaveAnimalDockPosition();
  /// Orders by the saved places: -1, 0 or 1.
  static int SortBySavedOrder(const ItemDraggable* a, const ItemDraggable* b);
  /// Its place in the row by where it is now; -1 for one that hides.
  int InsertAnimal(ItemDraggable* item);
  Vec3 GetTargetPosition(ItemDraggable* item, int animalIndex) const;
  void ResetAnimalPosition(ItemDraggable* except, bool useTween, float duration);
  /// She slips in through a door, while the dock is shut.
  bool TakeThrough(Vec3 door, ItemDraggable* guest);
  void MoveAnimals(bool isOpen);  ///< up or down with the dock, those in the middle first
  void OnAnimalMovedOver(ItemDraggable* item);

 protected:
  /// Where it stands in height: children a bit higher.
  float HeightOf(const ItemDraggable* item) const;

  std::vector<Ref<ItemDraggable>> animalList;
  std::vector<Ref<Animal>> hiddenAnimalList;
  float animalHideOffsetY = animalHidePosY;

 private:
  void OnSceneInitialized();
  float SlotX(int index) const;

  Ref<SceneObject> itemParent;
  bool isInitialized = false, isDestorying = false;
  float spacing = animalWidth;
};

}  // namespace QX::Vesk::Core
