/*
 * Makes a few randomly chosen stars twinkle, then picks others after a pause, for as long as the
 * component is enabled. Initialize limits the number of stars before the first turn; until then
 * OnEnable and OnDisable do nothing.
 */
#include "game/content/Quorra/ToyStore/ToyStoreStageStars.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void ToyStoreStageStars::Describe(Description& d) {
  Component::Describe(d);
  d("stars", stars)("playAnimationStarCount", playAnimationStarCount)("changeStarsInterval", changeStarsInterval);
}

void ToyStoreStageStars::Initialize() {
  // If more than half of the stars twinkled, there wouldn't be enough others for the next turn.
  playAnimationStarCount = std::clamp(playAnimationStarCount, 0, static_cast<int>(stars.size()) / 2);
  for (OstrelSVGAnimator* star : stars) star->wrapMode = WrapMode::ONCE;
  initialzied = true;
  ResetRandomIndexList();
  StopAnimationLoop();
  StartAnimationLoop();
}

void ToyStoreStageStars::OnEnable() {
  if (!initialzied) return;
  StopAnimationLoop();
  StartAnimationLoop();
}

void ToyStoreStageStars::OnDisable() {
  if (initialzied) StopAnimationLoop();
}

void ToyStoreStageStars::StartAnimationLoop() { PlayAfter(1); }

void ToyStoreStageStars::StopAnimationLoop() {
  next.Stop();
  // Fills the list with -1, which matches no star, so the next turn may pick any. Twinkling
  // returns these -1 entries until then.
  ResetRandomIndexList();
}

void ToyStoreStageStars::PlayAfter(float seconds) {
  // Each turn schedules the next one and overwrites the handle, so stopping `next` ends the whole
  // chain.
  next = InvokeExtensions::Invoke(this, [this] {
    PlayStarsAnimation();
    PlayAfter(changeStarsInterval);
  }, seconds);
}

void ToyStoreStageStars::PlayStarsAnimation() {
  UpdateRandomIndexTable();
  for (int index : playingStarIndexList) stars[index]->Restart();
}

// Draws until enough stars are found that are neither in the new list nor in the last one. With
// six stars and {1, 4} last, a drawn 4 is rejected, and 2 and 5 may follow.
void ToyStoreStageStars::UpdateRandomIndexTable() {
  std::vector<int> list;
  auto taken = [&](int index) { return std::ranges::count(list, index) || std::ranges::count(playingStarIndexList, index); };
  while (static_cast<int>(list.size()) < playAnimationStarCount)
    if (const int index = Random::Range(0, static_cast<int>(stars.size())); !taken(index)) list.push_back(index);
  playingStarIndexList = std::move(list);
}

}  // namespace QX::Vesk::Quorra
