#pragma once
#include <memory>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Routine.h"
#include "common/Prelude.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/ItemDraggableStatic.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class EffectController;
class OstrelSVGAnimator;

/// A fish that swims about in its tank, blinks, and blows bubbles when it is touched. After a meal it keeps to the
/// surface for a while.
class OstrelHouse1Fish : public Component, public IInitializeable {
  DESCRIBED(OstrelHouse1Fish, Component, "QX.Vesk.Ostrel.OstrelHouse1Fish")
 public:
  bool fleeOnTap = false;                        ///< it darts away, too
  Ref<BoxCollider2D> boundaries;                 ///< the water
  Ref<OstrelSVGAnimator> blinkAnim;
  std::vector<Ref<PictureRenderer>> swimSVG;     ///< how it looks while it swims
  Ref<PictureRenderer> tapSVG;                   ///< and while it blows bubbles
  std::vector<Ref<PictureRenderer>> bubbleSVG;   ///< the highest last
  std::vector<Ref<SceneObject>> path;            ///< the bubbles' way
  bool isPathCurved = true;
  float swimSpeed = 1;                           ///< units a second
  std::string tapSoundName = "Goldfish";

  void Initialize() override;
  void OnClick();
  void Feed();
  void OnDestroy() override;

 private:
  struct Way {
    float shortestWait, longestWait, haste;
  };
  void GetNewTargetPos();
  void SwimToRandomPosition();
  void Flee();
  void Swim(const Way& way);
  void OnSwimmingTweenStart();
  void UpdateFishOrientation();
  void Blink();
  void BlowBubbles();
  void ResetBubble();
  void OnBubbleFinish();
  void EatFood() { hasFood = false; }
  void ShowSwimming(bool on);

  Vec2 targetPos;
  Tween swimTween, idleTween;
  bool hasFood = false, isBubbleing = false, initialized = false;
  Vec3 bubbleOriginalPos, bubbleOriginalScale;
  std::vector<Vec3> bubblePath;                  // below the look that blows them
  RoutineHandle meal;
};

/// The spot over the water where food reaches a fish.
class OstrelHouse1FishFeedArea : public ActionArea {
  DESCRIBED(OstrelHouse1FishFeedArea, ActionArea, "QX.Vesk.Ostrel.OstrelHouse1FishFeedArea")
 public:
  Ref<OstrelHouse1Fish> fish;
  std::vector<Ref<OstrelHouse1Fish>> otherFish;  ///< who eat here as well
  void OnItemHovering(ItemDraggable* item) override;
  bool OnlyWatches() const override { return true; }
  bool CanItemTriggerArea(ItemDraggable*, bool) override { return false; }
  bool CanItemTriggerHooverArea(ItemDraggable* item) override { return IsListed(*item); }
  bool AcceptsStains() const override { return false; }
};

/// The tilting and sprinkling of a tin of fish food, for whatever kind of thing it is.
class FishFoodTin {
 public:
  Ref<SceneObject> itemmodel;
  float pouringRotation = 120;  ///< degrees
  Ref<EffectController> particle;
  void Describe(Description& d);

  /// Each step in which it is held: pours over a feeding spot, and until shortly after.
  void Held(ItemDraggable& tin);
  void Stop();

 private:
  void RotateToPouring(ItemDraggable& tin);
  void RotateToDefault();
  bool pouring = false;
  int soundID = -1;
  RoutineHandle straighten;
};

/// A tin that sprinkles while it is held over such a spot. It belongs beside its tank.
class OstrelHouse1FishFood : public ItemDraggableStatic {
  DESCRIBED(OstrelHouse1FishFood, ItemDraggableStatic, "QX.Vesk.Ostrel.OstrelHouse1FishFood")
 public:
  void HandleOnDraggingSpecificActions() override;
  void Reset() override;

 private:
  FishFoodTin pours;
};

/// The same to carry about.
class FirstAidCenterFishFood : public ItemDraggable {
  DESCRIBED(FirstAidCenterFishFood, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterFishFood")
 public:
  void HandleOnDraggingSpecificActions() override;
  void Reset() override;

 private:
  FishFoodTin pours;
};

}  // namespace QX::Vesk::Core
