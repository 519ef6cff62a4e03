#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

/// Remembers running tweens, so that they can be ended together.
class TweenCache {
 public:
  void Add(std::vector<Tween> tweens) { AddWithTarget(nullptr, std::move(tweens)); }
  void AddWithTarget(const void* target, std::vector<Tween> tweens);
  void Remove(const Tween& tween);  ///< forgets the tween, but lets it run on
  void KillAndRemove(Tween tween, bool complete);
  void KillAndRemoveByTarget(const void* target, bool complete);
  void KillAll(bool complete);

 private:
  struct TweenObject {
    engine::Tween Tween;
    const void* Target;
  };
  std::vector<TweenObject> cachedTweens;
};

}  // namespace QX::Vesk::Core
