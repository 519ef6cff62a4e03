#pragma once
#include <string>

#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/world/ILeadsToNextStorey.h"

namespace engine { class PictureRenderer; }

namespace QX::Vesk::Core {

/// The foot or the top of stairs. Who is put here appears on the neighbouring storey, the view goes along, and with
/// a jump they land there. An arrow invites while a character is carried about.
class ActionAreaChangeFloor : public ActionAreaAttach, public ILeadsToNextStorey {
  DESCRIBED(ActionAreaChangeFloor, ActionAreaAttach, "QX.Vesk.Core.ActionAreaChangeFloor")
 public:
  void Initialize() override;
  /// Who was brought from the storey that this end leads to has come that way already: the other end takes her.
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  /// At once, and without the camera.
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnDestroy() override;
  /// While the arrow is shown, a face on it is enough.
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
  int direction = 0;                        ///< 1: up; all else: down
  Ref<SceneObject> animalStairsExitPoint;   ///< where they come out on the other storey
  Ref<Collider2D> animalTargetPosition;     ///< the box in which they land
  Ref<ActionAreaAttach> animalTargetArea;   ///< takes them there; empty: the storey's floor, or what is below
                                            ///< the landing when the view stays
  Ref<PictureRenderer> arrow;
  float invitesWithin = 0.5f;               ///< of the arrow; more where a mouth is drawn around it
  float jumpUpHeight = 5, jumpDownHeight = 2;  ///< less where the storeys are low
  bool viewStays = false;                   ///< both storeys are in view together
  float secondsInPipe = 0;                  ///< out of sight, as long as the slide is heard
  std::string soundName;                    ///< of the place: steps, or the whoosh of a slide

 private:
  ActionAreaChangeFloor* OtherEnd() const;
  bool HasComeFromThere(const ItemDraggable& item) const;  ///< in the hand that lets her go now
  float HeightOfLanding() const;
  ActionAreaAttach* TargetArea() const;
  /// The one that was the target as this friend came.
  ActionAreaAttach* Destination(const ItemDraggable& animal) const;
  void LandAll();
  /// Beside whoever stands there.
  Vec2 LandingPoint(ItemDraggable& animal, ActionAreaAttach* target) const;
  Tween arrowTweener;
};

}  // namespace QX::Vesk::Core
