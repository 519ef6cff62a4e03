#pragma once
#include <map>
#include <optional>
#include <string>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Belvane {

class ForestPotSaveData : public ItemSaveData {
  DESCRIBED(ForestPotSaveData, ItemSaveData, "QX.Vesk.Belvane.ForestPotSaveData")
 public:
  Color soupColor = White;
  std::optional<std::vector<FoodItemTypes>> cookedFood;  ///< whose colour is in it; older saves don't tell
  ForestPotSaveData() = default;
  explicit ForestPotSaveData(const ItemSaveData& baseData) : ItemSaveData(baseData) {}
};

/// A pot for a camp fire. It bubbles, and the soup takes on the colours of what is in it.
class ItemBelvaneForestPot : public ItemDraggable {
  DESCRIBED(ItemBelvaneForestPot, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneForestPot")
 public:
  void Toggle(bool isCook);  ///< for the fire to call
  void TryToCook();
  void StopCook();
  Color GetWaterColor() const;
  void UpdateWaterColor(Color c);
  void PlayBubbleAnimation(OstrelSVGAnimator* animator);
  void ClearInvokeDic();

  void Initialize() override;
  void Reset() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnDetachedFromArea(ActionArea* area) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;

 private:
  Color SoupColor() const;
  void OnBubbleAnimationComplete(OstrelSVGAnimator* animator);
  void BubbleSoon(OstrelSVGAnimator* animator, float longestWait);

  Ref<ActionAreaAttach> cookArea;
  std::vector<Ref<PictureRenderer>> waterSVGs;
  std::vector<Ref<OstrelSVGAnimator>> cookingAnimations;  ///< each on an object with a name of its own
  Color defaultColor = White;
  bool isCooking = false, allWasCooked = false;  // the latter: what lay in it, as far as its save tells
  std::map<std::string, InvokeHelper::Handle> invokeDic;
  std::vector<FoodItemTypes> cookedFoodTypes;             // that colour it no more; what was there before the fire does at each one
  std::vector<FoodItemTypes> coloursInIt;                 // of what has cooked in it at all
};

/// Sprays while it is held.
class ItemBelvaneForestExtinguisher : public ItemDraggable {
  DESCRIBED(ItemBelvaneForestExtinguisher, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneForestExtinguisher")
 public:
  void ToggleState(bool isOn);
  void Initialize() override;
  void Reset() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;

 private:
  void StopSpraying();
  Ref<SceneObject> svgIdle, svgRunning;
  Ref<EffectController> effect;
};

/// Makes something bob on the water; a thing that lies ashore keeps still.
class BelvaneForestSwimRingTweenFloating : public Component {
  DESCRIBED(BelvaneForestSwimRingTweenFloating, Component, "QX.Vesk.Core.BelvaneForestSwimRingTweenFloating")
 public:
  float distance = 0.1f, duration = 1;
  void Start() override;
  void Update() override;

 private:
  Tween floating;
};

}  // namespace QX::Vesk::Belvane
