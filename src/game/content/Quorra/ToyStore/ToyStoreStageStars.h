#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// Stars that twinkle, a few at a time. No star twinkles twice in a row.
class ToyStoreStageStars : public Component, public IInitializeable {
  DESCRIBED(ToyStoreStageStars, Component, "QX.Vesk.Quorra.ToyStoreStageStars")
 public:
  void Initialize() override;
  void OnEnable() override;
  void OnDisable() override;
  const std::vector<int>& Twinkling() const { return playingStarIndexList; }

 private:
  void StartAnimationLoop();
  void StopAnimationLoop();
  void PlayStarsAnimation();
  void PlayAfter(float seconds);
  void UpdateRandomIndexTable();
  void ResetRandomIndexList() { playingStarIndexList.assign(playAnimationStarCount, -1); }

  std::vector<Ref<OstrelSVGAnimator>> stars;
  int playAnimationStarCount = 2;
  float changeStarsInterval = 2;  ///< seconds until other stars twinkle
  bool initialzied = false;
  std::vector<int> playingStarIndexList;
  RoutineHandle next;
};

}  // namespace QX::Vesk::Quorra
