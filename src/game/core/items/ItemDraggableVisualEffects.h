#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Event.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/WrapEffectType.h"

namespace QXCommon {
class QXDrag;
class QXDrag2D;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class EffectController;
struct EffectSaveData;
class SortedRendererController;

/// The effects of a thing. It browns and steams while it cooks, drips while it is wet, and sparkles once it is dry. It has a trail
/// while it is dragged, and can be wrapped as a gift.
class ItemDraggableVisualEffects : public Component {
  DESCRIBED(ItemDraggableVisualEffects, Component, "QX.Vesk.Core.ItemDraggableVisualEffects")
 public:
  struct WrapEffectData {
    WrapEffectType type = WrapEffectType::TakeAwayBox;
    std::vector<std::shared_ptr<Picture>> svg;  ///< their pivots must be at the lower edge
    /// A random choice is made among the first `byChance` pictures. 0: among all.
    int byChance = 0;
    void Describe(Description& d);
  };
  /// Arguments: whether the thing is now wrapped, and whether a save did that.
  Event<bool, bool> OnWrapEffectToggled;
  Event<> OnWrapping;  ///< raised before the thing is wrapped, unless a save does that

  Color bakedColor{0.8f, 0.6f, 0.25f, 1};
  float bakeTime = 10;
  Ref<EffectController> steamEffect, drippingEffect;
  Ref<EffectController> sparkleEffect, draggingEffect, wrapEffect;  ///< any effect may be null
  Ref<PictureRenderer> wrappingSVG;
  std::vector<WrapEffectData> wrapEffectTypes;

  // Called by the thing to set up its effects.
  virtual SortedRendererController* RenderController() const;
  virtual void SetRenderController(SortedRendererController* controller);
  void InitializeDraggingEffects(QXDrag2D* drag);
  void InitializeWrapEffect(Collider2D* collider);
  /// Sets the touch box of the unwrapped thing, for things that change their shape.
  void SetItemCollider(Vec2 size, Vec2 offset);

  void StartCookingEffect(bool playSound);
  void StopCookingEffect();  ///< the thing steams for three more seconds and stays brown
  void UpdateCookingEffect();
  void LerpToCookedColor();
  void ShowHowBrownItIs();
  /// Tints the thing's pictures, except pictures of dishes or cooked food, and those tagged "IgnoreChangeColor".
  void SetSVGRenderColor(Color color);
  bool IsCooking() const { return isCooking; }

  void StartSteamingEffect(float time);  ///< `time` in seconds; -1: until it is stopped
  void StopSteamingEffect();
  void UpdateSteamingEffect();
  bool IsSteaming() const { return isSteaming; }

  void StartDrippingEffect(float time);  ///< `time` in seconds; -1: until it is stopped
  void StopDrippingEffect();
  void UpdateDrippingEffect();
  float GetDrippingLeftTime() const;
  bool IsDripping() const { return isDripping; }

  void ShowSparkleEffect();
  void StopSparkleEffect();
  void OnDragStart(QXDrag* drag);
  void OnDragEnd(QXDrag* drag);

  /// Wraps the thing. `index` selects a picture of that type; below 0, a random one. `runtime`: false if a save does this.
  void WrapItem(WrapEffectType wrapType, bool keepAspect, int index, bool runtime);
  void UnWrapItem(bool fromData);
  /// Returns the wrapping picture, or null if there is none. Stores its index in `wrapSVGIndex`.
  std::shared_ptr<Picture> GetWrapSVG(WrapEffectType wrapType, int index);
  void PlayWrapEffect();
  void UpdateColliderSize(bool wrapped);
  void UpdateWrappingSVGSize();
  void UpdateWrappingSVGRenderOrder();
  void NotifyWrapToggled(bool wrapped, bool bySaveData) { OnWrapEffectToggled(wrapped, bySaveData); }
  bool IsWrapped() const { return isWrapped; }
  /// False if the thing can't be wrapped, for example in some areas.
  bool CanWrap() const { return canWrap; }
  void SetCanWrap(bool can) { canWrap = can; }

  EffectSaveData GetSaveData() const;
  void ApplySaveData(const EffectSaveData& data);

  /// Returns the box around the thing's pictures in its local space, without the light of lamps. Without pictures, the box is a
  /// point.
  Bounds ItemBounds() const;
  /// Moves the steam to the thing's top, the dripping to its lower edge and the sparkle to its middle.
  virtual void UpdateEffectPositions();
  /// Ends all effects and unwraps the thing, before it goes to the pool.
  virtual void ResetToDefault();
  void OnRenderControllerUpdated() { UpdateWrappingSVGRenderOrder(); }

  void Update() override;

 protected:
  Ref<SortedRendererController> renderController;
  bool isCooking = false, updateCookingEffect = false;
  float bakeTimer = 0;
  bool isSteaming = false;
  float steamTime = 10, steamTimer = 0;
  bool isDripping = false;
  float drippingTime = 5, dripTimer = 0;
  int dripSoundId = -1;
  bool maintainAspect = false, isWrapped = false, canWrap = true;
  WrapEffectType currentWrapType = WrapEffectType::TakeAwayBox;
  int wrapSVGIndex = 0;
  Ref<BoxCollider2D> dragCollider;  ///< the thing's touch collider; null if it isn't a box
  Vec2 itemColliderSize, itemColliderOffset;  ///< values of `dragCollider` while the thing isn't wrapped
};

}  // namespace QX::Vesk::Core
