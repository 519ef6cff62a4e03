#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"
#include "game/core/items/areas/OpensForHeld.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ActionArea;
enum class ObjectState;
class OstrelSVGAnimator;

/// A door, lid or cover. `animation` opens it, and closes it when played backwards. Things can be put in and taken out only while
/// it is open. A class that saves `isOpen` must restore it before the place is ready.
class DoorMechanism : public Component, public IInitializeable, public OpensForHeld {
  DESCRIBED(DoorMechanism, Component, "QX.Vesk.Ostrel.DoorMechanism")
 public:
  std::vector<Ref<ActionArea>> disabledAreasWhenClosed;
  Ref<ActionArea> opensFor;           ///< the door opens when a thing that is meant for this area is held over it
  /// The door closes this many seconds after the held thing has gone. 0: after half a second, and only if nothing was put in.
  float closesAfter = 0;
  Ref<ActionArea> lock;               ///< a key that is held over this area opens the door, which then stays open
  Ref<OstrelSVGAnimator> animation;   ///< if null, the door opens and closes immediately
  std::string openSound, closeSound;  ///< names for PlaceSounds::Play
  WiredEvent<> OnDoorOpen, OnDoorClose;
  WiredEvent<> OnDoorCloseComplete;   ///< raised when the closing animation has ended
  bool isHideItemsWhenClosed = false;  ///< the closed door hides the things behind it
  bool isOpen = false;

  bool IsOpen() const { return isOpen; }
  bool IsAnimating() const { return isAnimating; }
  void Initialize() override;
  void InitializeVisualAndAreas();   ///< applies `isOpen` to the pictures and the areas, without a sound
  void ToggleDoor();                  ///< this and the next function do nothing while the door moves
  void ToggleDoor(bool isOpen);
  void ToggleDoor(bool isOpen, bool forceToggle);  ///< with `forceToggle`, works even while the door moves
  void OpenDoor() { ToggleDoor(true); }
  void CloseDoor() { ToggleDoor(false); }
  virtual void ToggleVisual();
  virtual void ToggleAreas();

 protected:
  bool IsShut() const override { return !isOpen; }
  void OpenForHeld() override;
  void ShutAgain() override;

 private:
  void OnItemHeldBefore(ItemDraggable* item);
  void OnKeyHeld(ItemDraggable* key);
  size_t ThingsBehind() const;
  void OnAnimationComplete(OstrelSVGAnimator* animator);
  void PlayDoorSound();
  void SetAreas(ObjectState state);
  size_t thingsAtOpening = 0;
  int soundID = -1;
  bool isAnimating = false;
};

}  // namespace QX::Vesk::Core
