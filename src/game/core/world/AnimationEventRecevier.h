#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// For components with methods that an animation clip may call through an AnimationEventRecevier.
struct IAnimationEventListener {
  virtual ~IAnimationEventListener() = default;
};

/// Lets an animation clip call methods of the listeners: the clip calls OnAnimationEvent with the method's name. Must be on the
/// same object as the ClipPlayer.
class AnimationEventRecevier : public Component {
  DESCRIBED(AnimationEventRecevier, Component, "QX.Vesk.Core.AnimationEventRecevier")
 public:
  void AddListener(IAnimationEventListener* listener);  ///< does nothing if it was added before
  void RemoveListener(IAnimationEventListener* listener);
  void OnAnimationEvent(std::string eventName);
  void TryCallFunction(IAnimationEventListener* listener, const std::string& functionName);

 private:
  std::vector<Ref<IAnimationEventListener>> listenerList;
};

}  // namespace QX::Vesk::Core
