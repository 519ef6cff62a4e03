#pragma once
#include <memory>
#include <vector>

#include "common/touch/QXRaycastHit.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {
class ActionAreaAnimalMouth;
class EffectController;
class ItemPet;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Lurra {

/// The invisible handle that a finger drags when it pulls a machine's head, such as a mask. The head follows the handle.
class FirstAidCenterDraggableTarget : public Component, public IInitializeable, public ICameraBlocker {
  NAMED(FirstAidCenterDraggableTarget, Component, "QX.Vesk.Lurra.FirstAidCenterDraggableTarget")
 public:
  using DraggableTargetHandler = Event<SceneObject*>;
  DraggableTargetHandler OnItemDragStart, OnItemDragging, OnItemDragEnd;
  QXDrag2D* Drag() const { return drag; }
  bool IsDragging() const { return isDragging; }
  void Initialize() override;

 private:
  void HandleOnDragStart(QXDrag* drag);
  void HandleOnDragging(QXDrag* drag);
  void HandleOnDragEnd(QXDrag* drag);
  Ref<QXDrag2D> drag;
  bool isDragging = false;
};

/// A rope that is drawn through `points`.
class FirstAidCenterRope : public Component, public IInitializeable {
  DESCRIBED(FirstAidCenterRope, Component, "QX.Vesk.Lurra.FirstAidCenterRope")
 public:
  Ref<LineRenderer> lineRender;
  std::vector<Ref<SceneObject>> points;
  void Initialize() override;
  void LateUpdate() override;
};

/// A part on a machine's rope, such as a mask. It follows the finger slowly, and only as far as the rope reaches.
class FirstAidCenterRopeHead : public Component, public IInitializeable {
  DESCRIBED(FirstAidCenterRopeHead, Component, "QX.Vesk.Lurra.FirstAidCenterRopeHead")
 public:
  void Initialize() override;
  virtual void OnTouch(QXRaycastHit hit);
  virtual void PlayTouchSound() {}
  virtual void OnDragging(SceneObject* targetItem);
  virtual void OnRelease(QXTouch* touch);
  virtual void PlayReleaseSound() {}
  virtual void TryToUpdateTargetPosition(Vec3 to);
  virtual void ToggleDragEffect(bool /*isEnable*/) {}
  void UpdateHeadPosition();
  Vec3 TargetPosition() const { return targetPosition; }

  /// True if two lines cross. Their ends count, too, but their starts don't.
  static bool IsIntersecting(Vec2 start1, Vec2 end1, Vec2 start2, Vec2 end2);
  static bool IsParallel(Vec2 a, Vec2 b);
  static bool IsOrthogonal(Vec2 a, Vec2 b);
  static bool IsBetween(Vec2 a, Vec2 b, Vec2 c);

 protected:
  Ref<SceneObject> root;                     ///< the point where the rope leaves the machine
  Ref<SceneObject> topLimitPoint;
  std::vector<Ref<SceneObject>> checkPoints;  ///< this object can't cross the lines between these points
  float maxDistance = 3;
  Ref<FirstAidCenterDraggableTarget> draggableTarget;
  Ref<EffectController> dragEffect;
  int fingerID = -1;
  Vec3 targetPosition;
};

/// The mask of the breathing machine. Friends and pets fall asleep when it is held to their mouth.
class FirstAidCenterBreathMachineHead : public FirstAidCenterRopeHead {
  NAMED(FirstAidCenterBreathMachineHead, FirstAidCenterRopeHead, "QX.Vesk.Lurra.FirstAidCenterBreathMachineHead")
 public:
  void OnDragging(SceneObject* targetItem) override;
  void TryToUpdateTargetPosition(Vec3 to) override;
  void ToggleDragEffect(bool isEnable) override;
  virtual void TriggerAnimalFace(ActionAreaAnimalMouth* mouthArea);
  virtual void TriggerLurraFace(ItemPet* pet);
  virtual void RevertLurraFace(ItemPet* pet);
};

/// The head of the sound machine. It makes friends and pets happy.
class FirstAidCenterSoundMachineHead : public FirstAidCenterBreathMachineHead {
  NAMED(FirstAidCenterSoundMachineHead, FirstAidCenterBreathMachineHead, "QX.Vesk.Lurra.FirstAidCenterSoundMachineHead")
 public:
  void TriggerAnimalFace(ActionAreaAnimalMouth* mouthArea) override;
  void TriggerLurraFace(ItemPet* pet) override;
};

/// A machine with a part on a rope, such as a mask. It runs while a finger holds that part.
class FirstAidCenterBreathingMachine : public ItemDraggable {
  DESCRIBED(FirstAidCenterBreathingMachine, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterBreathingMachine")
 public:
  void OnHeadDragStart(SceneObject* target);
  void OnHeadDragEnd(SceneObject* target);
  void Initialize() override;
  void SetDragPlane(QXPlane* dragPlane) override;
  void SetDragCamera(Camera* camera) override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void TakeOut(bool out);
  void KeepHeadInFront();  // draws the pulled-out part in front of patients; called when the drawing order changes
  void Play(int& id, const std::shared_ptr<SoundInfo>& sound, SceneObject* at);
  static void Stop(int& id);
  Ref<SceneObject> screen;
  Ref<FirstAidCenterDraggableTarget> dragTarget;
  Ref<SceneObject> head;
  Ref<Renderer> headSvgRenderer, ropeRenderer;
  std::shared_ptr<SoundInfo> turnOnSound, runningSound, turnOffSound, headResetSound;
  Vec3 headPosition;
  Tween moveBackTween;
  bool isOut = false;
  int turnOnSoundID = -1, runningSoundID = -1, turnOffSoundID = -1, headResetSoundID = -1;
};

class FirstAidCenterSoundMachine : public FirstAidCenterBreathingMachine {
  NAMED(FirstAidCenterSoundMachine, FirstAidCenterBreathingMachine, "QX.Vesk.Lurra.FirstAidCenterSoundMachine")
};

}  // namespace QX::Vesk::Lurra
