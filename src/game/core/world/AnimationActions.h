#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"

namespace QX::Vesk::Core {

/// An event that an animation clip can raise by its name.
struct AnimationAction {
  using ActionEvent = WiredEvent<>;
  std::string name;
  ActionEvent actionEvent;
  void InvokeAnimationAction() { actionEvent(); }
  void Describe(Description& d);
};

/// Lets animation clips raise events that are connected in the scene.
class AnimationActions : public Component {
  DESCRIBED(AnimationActions, Component, "AnimationActions")
 public:
  std::vector<AnimationAction> events;
  void InvokeAnimationAction(std::string name);  ///< raises all events with this name
};

}  // namespace QX::Vesk::Core
