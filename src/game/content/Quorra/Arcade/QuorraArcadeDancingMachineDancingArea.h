#pragma once
#include "engine/drawing/Animation.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

/// How a part of a character is placed when it doesn't dance; its name is its path below the character.
struct KeyPointData {
  std::string name;
  Vec3 rotation, position;
  void Describe(Description& d);
};

/// The dance floor. Whoever stands on it is animated for as long.
class QuorraArcadeDancingMachineDancingArea : public ActionAreaAttachSlot {
  DESCRIBED(QuorraArcadeDancingMachineDancingArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.QuorraArcadeDancingMachineDancingArea")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void Dancing();      ///< another dance
  void StopDancing();

 private:
  void ShowRestPose();
  std::shared_ptr<StateMachine> controller;
  std::vector<KeyPointData> keyPointData;
  Ref<Animator> animator;
};

}  // namespace QX::Vesk::Quorra
