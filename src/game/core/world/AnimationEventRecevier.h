#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

/// Marks those whose described methods a clip may call through an AnimationEventRecevier.
struct IAnimationEventListener {
  virtual ~IAnimationEventListener() = default;
};

/// Beside a clip player: hands the clip's calls of "OnAnimationEvent" on to whoever listens, as the method
/// that the call's text names.
class AnimationEventRecevier : public Component {
  DESCRIBED(AnimationEventRecevier, Component, "QX.Vesk.Core.AnimationEventRecevier")
 public:
  void AddListener(IAnimationEventListener* listener);  ///< once, however often
  void RemoveListener(IAnimationEventListener* listener);
  void OnAnimationEvent(std::string eventName);
  void TryCallFunction(IAnimationEventListener* listener, const std::string& functionName);

 private:
  std::vector<Ref<IAnimationEventListener>> listenerList;
};

}  // namespace QX::Vesk::Core
