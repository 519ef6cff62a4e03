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

/// An item's passing looks, on a child object of the item: browning and steaming while it cooks, dripping
/// until it is dry, a trail while it is dragged, and gift wrapping. Cooking steams without end; steam ends
/// the dripping; dripping ends in a sparkle. Times in seconds; -1 lasts until stopped.
/// Wrapping pictures stand on their pivot.
class ItemDraggableVisualEffects : public Component {
  DESCRIBED(ItemDraggableVisualEffects, Component, "QX.Vesk.Core.ItemDraggableVisualEffects")
 public:
  struct WrapEffectData {
    WrapEffectType type = WrapEffectType::TakeAwayBox;
    std::vector<std::shared_ptr<Picture>> svg;
    int byChance = 0;  ///< so many of them, the first ones, are taken by chance; 0: any
    void Describe(Description& d);
  };
  Event<bool, bool> OnWrapEffectToggled;  ///< whether it is wrapped, and whether a save said so

  Color bakedColor{0.8f, 0.6f, 0.25f, 1};
  float bakeTime = 10;
  Ref<EffectController> steamEffect, drippingEffect;
  Ref<EffectController> sparkleEffect, draggingEffect, wrapEffect;  ///< each may be left out
  Ref<PictureRenderer> wrappingSVG;
  std::vector<WrapEffectData> wrapEffectTypes;

  // Set-up, by the item.
  virtual SortedRendererController* RenderController() const;
  virtual void SetRenderController(SortedRendererController* controller);
  void InitializeDraggingEffects(QXDrag2D* drag);
  void InitializeWrapEffect(Collider2D* collider);
  /// For items that change their shape: the touch box to have while unwrapped.
  void SetItemCollider(Vec2 size, Vec2 offset);

  void StartCookingEffect(bool playSound);
  void StopCookingEffect();  ///< it steams on for three seconds and keeps its colour
  void UpdateCookingEffect();
  void LerpToCookedColor();
  void ShowHowBrownItIs();
  /// Tints the whole item, except pictures tagged "IgnoreChangeColor".
  void SetSVGRenderColor(Color color);
  bool IsCooking() const { return isCooking; }

  void StartSteamingEffect(float time);
  void StopSteamingEffect();
  void UpdateSteamingEffect();
  bool IsSteaming() const { return isSteaming; }

  void StartDrippingEffect(float time);
  void StopDrippingEffect();
  void UpdateDrippingEffect();
  float GetDrippingLeftTime() const;
  bool IsDripping() const { return isDripping; }

  void ShowSparkleEffect();
  void StopSparkleEffect();
  void OnDragStart(QXDrag* drag);
  void OnDragEnd(QXDrag* drag);

  /// An index below 0 takes any picture of that kind. `runtime`: not by a save.
  void WrapItem(WrapEffectType wrapType, bool keepAspect, int index, bool runtime);
  void UnWrapItem(bool fromData);
  /// Null when there is none. Remembers the index.
  std::shared_ptr<Picture> GetWrapSVG(WrapEffectType wrapType, int index);
  void PlayWrapEffect();
  void UpdateColliderSize(bool wrapped);
  void UpdateWrappingSVGSize();
  void UpdateWrappingSVGRenderOrder();
  void NotifyWrapToggled(bool wrapped, bool bySaveData) { OnWrapEffectToggled(wrapped, bySaveData); }
  bool IsWrapped() const { return isWrapped; }
  /// Areas switch this off while they hold the item.
  bool CanWrap() const { return canWrap; }
  void SetCanWrap(bool can) { canWrap = can; }

  EffectSaveData GetSaveData() const;
  void ApplySaveData(const EffectSaveData& data);

  /// What the item's pictures take up, without the light around a lamp, in the space of its render controller; a point when there are none.
  Bounds ItemBounds() const;
  /// Steam goes to the item's top, drops to its bottom, the sparkle between.
  virtual void UpdateEffectPositions();
  /// As new, for the pool.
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
  Ref<BoxCollider2D> dragCollider;  ///< the item's touch collider, if it is a box
  Vec2 itemColliderSize, itemColliderOffset;  ///< unwrapped
};

}  // namespace QX::Vesk::Core
