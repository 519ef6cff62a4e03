#pragma once
#include <string>

#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/world/ILeadsToNextStorey.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

/// One end of stairs or a slide. A friend who is dropped here appears on another storey and jumps to the ground. The view follows
/// him. An arrow is shown while any friend is carried.
class ActionAreaChangeFloor : public ActionAreaAttach, public ILeadsToNextStorey {
  DESCRIBED(ActionAreaChangeFloor, ActionAreaAttach, "QX.Vesk.Core.ActionAreaChangeFloor")
 public:
  void Initialize() override;
  /// Sends the friend to the other storey. A friend whom a finger has just brought from there lands on this end's storey.
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  /// Puts the friend on the other storey immediately, without moving the view.
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnDestroy() override;
  /// True if this end's arrow is shown and close to the friend's face.
  bool Invites(const Animal& animal) const override;
  bool AcceptsStains() const override { return false; }
  bool IsSlide() const override { return secondsInPipe > 0; }

  void OnAnimalDragToggled(bool drag);
  void TryShowArrow() { if (arrow) ShowArrow(); }
  void ShowArrow();
  void HideArrow();
  void LetAnimalJumpIn(ItemDraggable* animal, bool moveUp);
  void OnAnimalLanded(ItemDraggable* animal);

 protected:
  int direction = 0;                        ///< 1: leads up; any other value: leads down
  Ref<SceneObject> animalStairsExitPoint;   ///< where friends appear on the other storey, before they jump
  Ref<Collider2D> animalTargetPosition;     ///< friends land at a random point of this box
  /// The area where friends land. Null: the floor of the other storey or, with `viewStays`, any area at the landing point.
  Ref<ActionAreaAttach> animalTargetArea;
  Ref<PictureRenderer> arrow;
  float invitesWithin = 0.5f;               ///< how close to the arrow a friend's face must be for Invites(), in units
  float jumpUpHeight = 5, jumpDownHeight = 2;  ///< height of the friends' jump, in units
  bool viewStays = false;                   ///< true: the view doesn't change the storey, as it shows both
  float secondsInPipe = 0;                  ///< seconds for which a slide hides a friend; 0 for stairs
  std::string soundName;

 private:
  ActionAreaChangeFloor* OtherEnd() const;
  /// True if a finger has just brought the item from the other storey.
  bool HasComeFromThere(const ItemDraggable& item) const;
  float HeightOfLanding() const;
  ActionAreaAttach* TargetArea() const;
  /// Returns the area where the friend will land, chosen when he was dropped here, or null.
  ActionAreaAttach* Destination(const ItemDraggable& animal) const;
  void LandAll();
  /// Returns a random point of `animalTargetPosition`, or a spot nearby if the friend would be hidden there.
  Vec2 LandingPoint(ItemDraggable& animal, ActionAreaAttach* target) const;
  Tween arrowTweener;
};

}  // namespace QX::Vesk::Core
