/*
 * Picks a random loading animation from a data asset. The asset's actual class decides whether an
 * entry is a single series of pictures or a complete set with a clip, and both come back as the
 * same structure. A missing asset or an empty list gives an empty animation.
 */
#include "game/core/scenes/VeskLoaderAnimation.h"

#include "engine/math/Random.h"
#include "engine/objects/Description.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {
template <class T> const T* AnyOf(const std::vector<T>& all) {
  // The size is the upper bound, which Range() must leave out, as the last valid index is one
  // less. The pointer leads into the vector, so callers copy the entry at once.
  return all.empty() ? nullptr : &all[Random::Range(0, static_cast<int>(all.size()))];
}
}  // namespace

void LoaderAnimationData::Describe(Description& d) {
  d("MainAnimation", MainAnimation)("SecondryAnimation", SecondryAnimation)("ThirdAnimation", ThirdAnimation)("Clip", Clip);
}
void LoaderFrameAnimationData::Describe(Description& d) { d("animation", animation); }

void VeskLoaderFrameAnimation::Describe(Description& d) { d("datas", datas); }
void VeskLoaderMultipleAnimation::Describe(Description& d) { d("datas", datas); }

LoaderAnimationData VeskLoaderFrameAnimation::GetRandomAnimation() const {
  const auto* one = AnyOf(datas);
  // Only the main series is filled; the other two stay empty, and the clip stays null.
  return one ? LoaderAnimationData{.MainAnimation = one->animation} : LoaderAnimationData{};
}

LoaderAnimationData VeskLoaderMultipleAnimation::GetRandomAnimation() const {
  const auto* one = AnyOf(datas);
  return one ? *one : LoaderAnimationData{};
}

LoaderAnimationData VeskLoaderAnimation::GetAnimationData() {
  const auto all = ResourceManager::GetObject<VeskLoaderAnimation>("VeskLoaderAnimation");
  return all ? all->GetRandomAnimation() : LoaderAnimationData{};
}

}  // namespace QX::Vesk::Core
