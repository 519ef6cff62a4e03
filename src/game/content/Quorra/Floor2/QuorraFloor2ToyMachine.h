#pragma once
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

/// The lights of a claw machine. They go on one by one, then all go out, and it starts again.
class QuorraFloor2ToyMachineLight : public engine::Component {
  DESCRIBED(QuorraFloor2ToyMachineLight, engine::Component, "QuorraFloor2ToyMachineLight")
 public:
  static constexpr float delay = 0.2f;
  std::vector<engine::Ref<engine::SceneObject>> lightList;

  void Play();
  void Stop();                ///< leaves all lights on
  void Reset(bool isActive);
  void Lighting();            ///< switches on the next light, and repeats that every `delay` seconds
  void KillInvoke();
  void OnDestroy() override;

 private:
  int index = -1;             // the light that went on last; -1: none
  QX::Vesk::Core::InvokeHelper::Handle currentInvoke;
};

namespace QX::Vesk::Quorra {

/// The glass case of a claw machine. Only the claw can take the toys out.
class QuorraFloor2ToyMachineArea : public ActionAreaAttach {
  NAMED(QuorraFloor2ToyMachineArea, ActionAreaAttach, "QX.Vesk.Quorra.QuorraFloor2ToyMachineArea")
 public:
  bool AcceptsStains() const override { return false; }
};

/// A claw machine that always wins. It fetches the topmost toy and drops it into the tray.
class QuorraFloor2ToyMachine : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor2ToyMachine, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor2ToyMachine")
 public:
  Ref<ActionAreaAttach> toysArea, targetToyArea;  ///< the glass case and the tray
  Ref<SceneObject> clawGroup;                     ///< the carriage, which moves the claw sideways
  Ref<SceneObject> claw;                          ///< moves up and down; grabs toys at its origin
  Ref<SceneObject> leftClaw, rightClaw;
  std::vector<Ref<EffectController>> effects;
  Ref<QuorraFloor2ToyMachineLight> machineLight;

  bool IsGrabbing() const { return clawSequence.IsActive(); }
  void GrabToy();                                 ///< takes 9 seconds; the toy drops after 6.5
  void Initialize() override;
  void OnDestroy() override;

 private:
  SaveableObject* TopmostToy() const;
  Sequence GrabSequence(Vec2 toy);
  void DropPrize();
  void CallOff();

  Sequence clawSequence;
  Ref<SaveableObject> targetToy;
  // The toy's parent and position before the claw grabbed it.
  Ref<SceneObject> toyHolder;
  Vec3 toyPosition;
  Vec3 defaultClawPosition, defaultClawGroupPosition;
};

}  // namespace QX::Vesk::Quorra
