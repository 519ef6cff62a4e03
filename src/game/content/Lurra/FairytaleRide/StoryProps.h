#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ITappedThrough.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/props/TapAnimations.h"

namespace QX::Vesk::Lurra {

/// The giant's beanstalk. Each cut with the axe shakes it, and lets everything in its nest fall. The first four leave notches. It
/// is never felled. Only the first notch is saved.
class FairytaleRideBeanstalk : public SaveableObjectStatic {
  DESCRIBED(FairytaleRideBeanstalk, SaveableObjectStatic, "QX.Vesk.Lurra.FairytaleRideBeanstalk")
 public:
  static constexpr float CutTime = 0.4f;  ///< seconds between two cuts

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void Cut();

 private:
  void ShowNotches();
  Ref<ActionAreaAttach> nest;
  Ref<SceneObject> notch;   ///< the first notch; the later ones are its children
  Ref<SceneObject> ground;  ///< things from the nest fall down to this height
  Ref<ClipPlayer> shaking;
  Ref<EffectController> leaves;
  size_t cuts = 0;
  double nextCut = 0;
};

/// The train. A tap on its engine or on a friend in it lets it ride. With a friend in it, the view follows it until the child moves
/// the view.
class FairytaleRideTrain : public TapAnimation, public ITappedThrough {
  DESCRIBED(FairytaleRideTrain, TapAnimation, "QX.Vesk.Lurra.FairytaleRideTrain")
 public:
  void HandleOnTouchAndRelease(QXRaycastHit) override { Ride(); }
  void OnHeldTapped(ItemDraggable& held) override;
  void Ride();
  void Update() override;

 private:
  bool HasRiders() const;
  void TakeTheViewAlong();
  void UpdateSound();
  Ref<ClipPlayer> way;
  Ref<SceneObject> middle;  ///< the point that the view follows
  Ref<SaveableObject> train;
  Ref<EffectController> smoke;
  int soundId = -1;
  bool rides = false, followed = false;
  float viewAt = 0;
  float lastX = 0;  // where the train was in the last step
};

/// The sign beside the train. A tap makes the train whistle and ride.
class FairytaleRideTrainSign : public ItemDraggable {
  NAMED(FairytaleRideTrainSign, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideTrainSign")
 public:
  void AnswerTap() override;
};

}  // namespace QX::Vesk::Lurra
