#pragma once
#include "common/touch/QXRaycastReceiver.h"
#include "game/core/scenes/portals/ScenePortal.h"

namespace engine { class Collider2D; }

namespace QX::Vesk::Core {

class Animal;

/// A door to another place. A tap on the door opens or shuts it. It also opens while a friend is held in front of it. Tapping the
/// open doorway, or putting a friend into it, leads to the other place.
class SceneDoorBase : public ScenePortal {
  DESCRIBED(SceneDoorBase, ScenePortal, "QX.Vesk.Core.SceneDoorBase")
 public:
  using DoorHandler = Event<bool>;

  /// Switches all colliders of a receiver's object on or off.
  class SceneDoorReceiverHelper : public Component {
    NAMED(SceneDoorReceiverHelper, Component, "QX.Vesk.Core.SceneDoorBase+SceneDoorReceiverHelper")
   public:
    void Initialize();
    void EnableReceiver() { ToggleReceiver(true); }
    void DisableReceiver() { ToggleReceiver(false); }
    void ToggleReceiver(bool on);

   private:
    std::vector<Ref<Collider2D>> receiverColliders;
  };

  DoorHandler OnDoorToggle;                  ///< passes true when the door opens, false when it shuts
  bool isOpen = false;                       ///< the scene file sets the first state; it isn't saved
  std::string soundOpening, soundClosing;
  Ref<QXRaycastReceiver> receiverDoorOpen, receiverDoorClosed, receiverEntrance;
  std::vector<Ref<Collider2D>> extraColliders;  ///< enabled while the door is open
  bool canInteract = true;                   ///< false while the door moves

  void Initialize() override;
  virtual void ToggleDoorVisual(bool on) = 0;
  virtual void InitializeDoorArea();
  virtual void ToggleDoor();
  void ToggleDoor(bool on, bool playSound);
  /// If `on` is false, the door can't be touched, and nobody can be put into it.
  void ToggleFunction(bool on);
  void ToggleEntranceFunction(bool on);

  void HandleDoorOnTouch();
  void HandleEntranceOnTouch();
  void OnAnimalPositioned(ActionAreaAttach* area, ItemDraggable* animal);
  void OnDestroy() override;

 private:
  void OnAnimalDragToggled(bool drag);
  Routine OpenForFriend();
  const Animal* WhoIsBefore() const;  ///< returns the first friend who is held in front of the door, or null
  RoutineHandle openingForFriend;
  bool isAnybodyCarried = false;
  void ToggleReceivers(bool open, bool shut);
  void PlayDoorSound(bool open);
  Ref<SceneDoorReceiverHelper> helperDoorOpen, helperDoorClosed, helperEntrance;
  int soundID = -1;
};

}  // namespace QX::Vesk::Core
