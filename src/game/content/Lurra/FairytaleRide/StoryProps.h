#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/props/TapAnimations.h"

namespace QX::Vesk::Lurra {

/// Under the axe it shakes and drops whatever lies in its nest. Each cut leaves a notch; the first stays for good, the others
/// have grown together when the child comes back. It never falls.
class FairytaleRideBeanstalk : public SaveableObjectStatic {
  DESCRIBED(FairytaleRideBeanstalk, SaveableObjectStatic, "QX.Vesk.Lurra.FairytaleRideBeanstalk")
 public:
  static constexpr float CutTime = 0.4f;  ///< seconds from one cut to the next

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void Cut();

 private:
  void ShowNotches();
  Ref<ActionAreaAttach> nest;
  Ref<SceneObject> notch;   ///< below it those of the later cuts
  Ref<SceneObject> ground;  ///< how deep things fall
  Ref<ClipPlayer> shaking;
  Ref<EffectController> leaves;
  size_t cuts = 0;
  double nextCut = 0;
};

/// A tap sends it on its way. With a friend on board the view goes along, until the child moves it.
class FairytaleRideTrain : public TapAnimation {
  DESCRIBED(FairytaleRideTrain, TapAnimation, "QX.Vesk.Lurra.FairytaleRideTrain")
 public:
  void HandleOnTouchAndRelease(QXRaycastHit) override { Ride(); }
  void Ride();
  void Update() override;

 private:
  bool HasRiders() const;
  void FollowTrain();
  Ref<ClipPlayer> way;
  Ref<SceneObject> middle;  ///< what the view follows
  Ref<SaveableObject> train;
  Ref<EffectController> smoke;
  int soundId = -1;
  bool rides = false, followed = false;
  float viewAt = 0;
};

/// The sign beside the train. A tap on it, and the train whistles and goes.
class FairytaleRideTrainSign : public ItemDraggable {
  NAMED(FairytaleRideTrainSign, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideTrainSign")
 public:
  void AnswerTap() override;
};

}  // namespace QX::Vesk::Lurra
