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

/// A fish that swims about in its tank, blinks, and blows bubbles when it is touched. For some seconds after it was fed, it swims
/// at the surface.
class OstrelHouse1Fish : public Component, public IInitializeable {
  DESCRIBED(OstrelHouse1Fish, Component, "QX.Vesk.Ostrel.OstrelHouse1Fish")
 public:
  bool fleeOnTap = false;                        ///< the fish also darts away when it is touched
  Ref<BoxCollider2D> boundaries;                 ///< the water that the fish stays in
  Ref<OstrelSVGAnimator> blinkAnim;
  std::vector<Ref<PictureRenderer>> swimSVG;     ///< shown while the fish swims
  Ref<PictureRenderer> tapSVG;                   ///< shown while the fish blows bubbles
  std::vector<Ref<PictureRenderer>> bubbleSVG;   ///< the bubbles; the last one rises highest
  std::vector<Ref<SceneObject>> path;            ///< points along which the bubbles rise
  bool isPathCurved = true;
  float swimSpeed = 1;                           ///< units per second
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
  std::vector<Vec3> bubblePath;                  // `path` in the local coordinates of tapSVG
  RoutineHandle meal;
};

/// The area over a fish tank. Fish food that is held here feeds the fish.
class OstrelHouse1FishFeedArea : public ActionArea {
  DESCRIBED(OstrelHouse1FishFeedArea, ActionArea, "QX.Vesk.Ostrel.OstrelHouse1FishFeedArea")
 public:
  Ref<OstrelHouse1Fish> fish;
  std::vector<Ref<OstrelHouse1Fish>> otherFish;  ///< fish that are fed together with `fish`
  void OnItemHovering(ItemDraggable* item) override;
  bool OnlyWatches() const override { return true; }
  bool CanItemTriggerArea(ItemDraggable*, bool) override { return false; }
  bool CanItemTriggerHooverArea(ItemDraggable* item) override { return IsListed(*item); }
  bool AcceptsStains() const override { return false; }
};

/// Tilts a tin of fish food and sprinkles the food. Used by OstrelHouse1FishFood and FirstAidCenterFishFood.
class FishFoodTin {
 public:
  Ref<SceneObject> itemmodel;
  float pouringRotation = 120;  ///< degrees
  Ref<EffectController> particle;
  void Describe(Description& d);

  /// Call this in each step in which a finger holds the tin. The tin pours while it is over a feeding area.
  void Held(ItemDraggable& tin);
  void Stop();

 private:
  void RotateToPouring(ItemDraggable& tin);
  void RotateToDefault();
  bool pouring = false;
  int soundID = -1;
  RoutineHandle straighten;
};

/// A tin of fish food that returns to its tank when it is let go.
class OstrelHouse1FishFood : public ItemDraggableStatic {
  DESCRIBED(OstrelHouse1FishFood, ItemDraggableStatic, "QX.Vesk.Ostrel.OstrelHouse1FishFood")
 public:
  void HandleOnDraggingSpecificActions() override;
  void Reset() override;

 private:
  FishFoodTin pours;
};

/// A tin of fish food that can be put down anywhere.
class FirstAidCenterFishFood : public ItemDraggable {
  DESCRIBED(FirstAidCenterFishFood, ItemDraggable, "QX.Vesk.Lurra.FirstAidCenterFishFood")
 public:
  void HandleOnDraggingSpecificActions() override;
  void Reset() override;

 private:
  FishFoodTin pours;
};

}  // namespace QX::Vesk::Core
