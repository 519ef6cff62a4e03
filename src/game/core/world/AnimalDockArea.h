#pragma once
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

class Animal;

/// The row of friends in the dock. It also contains friends who hide in other places, but far below the screen.
class AnimalDockArea : public ActionAreaAttach {
  DESCRIBED(AnimalDockArea, ActionAreaAttach, "QX.Vesk.Core.AnimalDockArea")
 public:
  static constexpr float animalHidePosY = -8, childAnimalOffset = 0.7f, animalWidth = 6;
  static constexpr Vec3 ANIMAL_HIDE_POSITION{0, -20, 0};

  std::vector<ItemDraggable*> AnimalList() const;  ///< from left to right, without hidden friends
  float AreaWidth() const { return static_cast<float>(AnimalList().size()) * spacing; }
  float Spacing() const { return spacing; }
  bool IsCrowded() const { return spacing < animalWidth; }
  /// Sets the distance between friends to `wanted`, but at most to `animalWidth`, and never so low that they hide each other.
  void StandApart(float wanted);
  /// Returns the x to which the row must be moved to centre its middle friend.
  float CenteredRowX() const;
  /// Returns the x of the friend who is nearest to `x` in the row. If the row is empty, returns `x`.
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
  /// Compares the saved positions in the row: -1 if `a` is further left, 1 if `b` is, otherwise 0.
  static int SortBySavedOrder(const ItemDraggable* a, const ItemDraggable* b);
  /// Adds a friend to the row at his x position. Returns his index, or -1 if he is hidden.
  int InsertAnimal(ItemDraggable* item);
  Vec3 GetTargetPosition(ItemDraggable* item, int animalIndex) const;
  void ResetAnimalPosition(ItemDraggable* except, bool useTween, float duration);
  /// Takes a friend into the closed dock through its button, at `door`. Returns false if that fails.
  bool TakeThrough(Vec3 door, ItemDraggable* guest);
  void MoveAnimals(bool isOpen);  ///< Moves the friends up or down with the dock. Those in the middle arrive first.
  void OnAnimalMovedOver(ItemDraggable* item);

 protected:
  /// Returns the friend's y in the dock. Children stand a bit higher.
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
