/*
 * Lists tweens with their targets, so that they can be ended together. A target is only compared,
 * never used as an object.
 */
#include "game/core/world/TweenCache.h"

#include <algorithm>

namespace QX::Vesk::Core {

void TweenCache::AddWithTarget(const void* target, std::vector<Tween> tweens) {
  for (auto& tween : tweens) cachedTweens.push_back({std::move(tween), target});
}

void TweenCache::Remove(const engine::Tween& tween) {
  const auto at = std::ranges::find(cachedTweens, tween, &TweenObject::Tween);
  if (at != cachedTweens.end()) cachedTweens.erase(at);
}

// Takes a copy, as a reference into the list could dangle if a callback of Kill() changes it.
void TweenCache::KillAndRemove(engine::Tween tween, bool complete) {
  tween.Kill(complete);
  Remove(tween);
}

// Removes the tweens before it ends them, as their callbacks may change the list.
void TweenCache::KillAndRemoveByTarget(const void* target, bool complete) {
  // For target A, the list A1, B1, A2 becomes B1, A1, A2. The last two are cut off and ended
  // newest first.
  const auto theirs = std::ranges::stable_partition(cachedTweens, [=](auto& t) { return t.Target != target; });
  std::vector<TweenObject> ending(theirs.begin(), theirs.end());
  cachedTweens.erase(theirs.begin(), theirs.end());
  for (auto t = ending.rbegin(); t != ending.rend(); ++t) t->Tween.Kill(complete);
}

void TweenCache::KillAll(bool complete) {
  // The list is emptied first, so tweens added by callbacks survive.
  for (auto& t : std::exchange(cachedTweens, {})) t.Tween.Kill(complete);
}

}  // namespace QX::Vesk::Core
