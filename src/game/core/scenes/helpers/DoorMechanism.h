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

/// A door, lid or cover that one flip-book opens and, backwards, closes. The areas behind it take and give things
/// only while it is open. Nothing is saved: an owner that remembers sets `isOpen` before the place is ready.
class DoorMechanism : public Component, public IInitializeable, public OpensForHeld {
  DESCRIBED(DoorMechanism, Component, "QX.Vesk.Ostrel.DoorMechanism")
 public:
  std::vector<Ref<ActionArea>> disabledAreasWhenClosed;
  Ref<ActionArea> opensFor;           ///< before it: what is meant for that opens it, until it goes on
  float closesAfter = 0;              ///< seconds after that, also over what was put in; 0: over that it stays open
  Ref<ActionArea> lock;               ///< before it: the key that is held there opens it for good
  Ref<OstrelSVGAnimator> animation;   ///< none: it opens and closes at once
  std::string openSound, closeSound;  ///< of the place
  WiredEvent<> OnDoorOpen, OnDoorClose;
  WiredEvent<> OnDoorCloseComplete;   ///< when the animation has run back
  bool isHideItemsWhenClosed = false; ///< what lies behind it is out of sight, too
  bool isOpen = false;

  bool IsOpen() const { return isOpen; }
  bool IsAnimating() const { return isAnimating; }
  void Initialize() override;
  void InitializeVisualAndAreas();   ///< shows its state at once
  void ToggleDoor();                  ///< unless it moves right now
  void ToggleDoor(bool isOpen);
  void ToggleDoor(bool isOpen, bool forceToggle);  ///< by force: even while it moves
  void OpenDoor() { ToggleDoor(true); }            ///< these two for scenes to wire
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
