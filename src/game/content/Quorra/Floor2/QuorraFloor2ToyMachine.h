#pragma once
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

/// Bulbs that light up one after the other, go dark, and begin anew.
class QuorraFloor2ToyMachineLight : public engine::Component {
  DESCRIBED(QuorraFloor2ToyMachineLight, engine::Component, "QuorraFloor2ToyMachineLight")
 public:
  static constexpr float delay = 0.2f;
  std::vector<engine::Ref<engine::SceneObject>> lightList;

  void Play();
  void Stop();                ///< all stay lit
  void Reset(bool isActive);
  void Lighting();            ///< the next step, and all that follow
  void KillInvoke();
  void OnDestroy() override;

 private:
  int index = -1;             // of the last one lit
  QX::Vesk::Core::InvokeHelper::Handle currentInvoke;
};

namespace QX::Vesk::Quorra {

/// The glass case: its toys can only be fetched by the claw.
class QuorraFloor2ToyMachineArea : public ActionAreaAttach {
  NAMED(QuorraFloor2ToyMachineArea, ActionAreaAttach, "QX.Vesk.Quorra.QuorraFloor2ToyMachineArea")
 public:
  bool AcceptsStains() const override { return false; }
};

/// A claw that always wins: it fetches the topmost toy and drops it into the tray. All x and y are the world's.
class QuorraFloor2ToyMachine : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor2ToyMachine, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor2ToyMachine")
 public:
  Ref<ActionAreaAttach> toysArea, targetToyArea;  ///< the case and the tray
  Ref<SceneObject> clawGroup;                     ///< the carriage, which goes sideways
  Ref<SceneObject> claw;                          ///< below it, goes up and down. Its origin meets that of a toy
  Ref<SceneObject> leftClaw, rightClaw;
  std::vector<Ref<EffectController>> effects;
  Ref<QuorraFloor2ToyMachineLight> machineLight;

  bool IsGrabbing() const { return clawSequence.IsActive(); }
  void GrabToy();                                 ///< takes 9 seconds; the prize falls after 6.5
  void Initialize() override;
  void OnDestroy() override;

 private:
  SaveableObject* TopmostToy() const;
  Sequence GrabSequence(Vec2 toy);
  void DropPrize();
  void CallOff();

  Sequence clawSequence;
  Ref<SaveableObject> targetToy;
  Ref<SceneObject> toyHolder;  // what it hung on, and where, before the claw had it
  Vec3 toyPosition;
  Vec3 defaultClawPosition, defaultClawGroupPosition;
};

}  // namespace QX::Vesk::Quorra
