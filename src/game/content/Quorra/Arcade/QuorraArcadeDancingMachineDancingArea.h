#pragma once
#include "engine/drawing/Animation.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

/// The position and rotation of a part of a friend's body when he doesn't dance. `name` is the part's path below the friend.
struct KeyPointData {
  std::string name;
  Vec3 rotation, position;
  void Describe(Description& d);
};

/// The stage of the dancing machine. While a friend stands on it, he has an Animator that plays the dances.
class QuorraArcadeDancingMachineDancingArea : public ActionAreaAttachSlot {
  DESCRIBED(QuorraArcadeDancingMachineDancingArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.QuorraArcadeDancingMachineDancingArea")
 public:
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void Dancing();      ///< begins another random dance
  void StopDancing();

 private:
  void ShowRestPose();
  std::shared_ptr<StateMachine> controller;
  std::vector<KeyPointData> keyPointData;
  Ref<Animator> animator;
};

}  // namespace QX::Vesk::Quorra
