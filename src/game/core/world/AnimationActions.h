#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"

namespace QX::Vesk::Core {

/// A named event for a clip to raise.
struct AnimationAction {
  using ActionEvent = WiredEvent<>;
  std::string name;
  ActionEvent actionEvent;
  void InvokeAnimationAction() { actionEvent(); }
  void Describe(Description& d);
};

/// Lets the calls of a clip raise events that are wired in the scene.
class AnimationActions : public Component {
  DESCRIBED(AnimationActions, Component, "AnimationActions")
 public:
  std::vector<AnimationAction> events;
  void InvokeAnimationAction(std::string name);  ///< all of that name
};

}  // namespace QX::Vesk::Core
