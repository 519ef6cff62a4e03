#pragma once
#include "common/touch/QXRaycastReceiver.h"
#include "game/core/scenes/portals/ScenePortal.h"

namespace engine { class Collider2D; }

namespace QX::Vesk::Core {

class Animal;

/// A portal with a door. A tap opens or shuts it, a tap on the open doorway goes through, and so does a
/// character who is put into it while it is open. It opens for whoever is lifted to it or held still before it, and shuts
/// again when she is carried on. How the door moves is up to the subclass.
class SceneDoorBase : public ScenePortal {
  DESCRIBED(SceneDoorBase, ScenePortal, "QX.Vesk.Core.SceneDoorBase")
 public:
  using DoorHandler = Event<bool>;

  /// Switches all colliders of a receiver's object.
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

  DoorHandler OnDoorToggle;                  ///< after every opening and closing
  bool isOpen = false;                       ///< begins as the scene says and isn't saved
  std::string soundOpening, soundClosing;
  Ref<QXRaycastReceiver> receiverDoorOpen, receiverDoorClosed, receiverEntrance;
  std::vector<Ref<Collider2D>> extraColliders;  ///< on while the door is open
  bool canInteract = true;                   ///< false while the door moves

  void Initialize() override;
  virtual void ToggleDoorVisual(bool on) = 0;
  virtual void InitializeDoorArea();
  virtual void ToggleDoor();
  void ToggleDoor(bool on, bool playSound);
  /// Off: nothing of the door can be touched.
  void ToggleFunction(bool on);
  void ToggleEntranceFunction(bool on);

  void HandleDoorOnTouch();
  void HandleEntranceOnTouch();
  void OnAnimalPositioned(ActionAreaAttach* area, ItemDraggable* animal);
  void OnDestroy() override;

 private:
  void OnAnimalDragToggled(bool drag);
  Routine Welcome();
  const Animal* WhoIsBefore() const;  ///< the first who is held there; null: nobody
  RoutineHandle welcome;
  bool isAnybodyCarried = false;
  void ToggleReceivers(bool open, bool shut);
  void PlayDoorSound(bool open);
  Ref<SceneDoorReceiverHelper> helperDoorOpen, helperDoorClosed, helperEntrance;
  int soundID = -1;
};

}  // namespace QX::Vesk::Core
