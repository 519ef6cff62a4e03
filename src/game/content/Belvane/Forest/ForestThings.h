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
  std::optional<std::vector<FoodItemTypes>> cookedFood;  ///< foods that have coloured the soup; missing in older saves
};

/// A pot for a camp fire. The soup in it bubbles and takes on the colours of the food.
class ItemBelvaneForestPot : public ItemDraggable {
  DESCRIBED(ItemBelvaneForestPot, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneForestPot")
 public:
  void Toggle(bool isCook);  ///< must be called when a fire starts to heat the pot, and when it stops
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
  std::vector<Ref<OstrelSVGAnimator>> cookingAnimations;  ///< the bubbles; each must be on an object with a different name
  Color defaultColor = White;
  // `allWasCooked`: the pot is from an older save, so all food in it counts as cooked.
  bool isCooking = false, allWasCooked = false;
  std::map<std::string, InvokeHelper::Handle> invokeDic;
  std::vector<FoodItemTypes> coloursInIt;  // all foods that have coloured the soup; saved
};

/// A fire extinguisher that sprays while a finger holds it.
class ItemBelvaneForestExtinguisher : public ItemDraggable {
  DESCRIBED(ItemBelvaneForestExtinguisher, ItemDraggable, "QX.Vesk.Belvane.ItemBelvaneForestExtinguisher")
 public:
  void ToggleState(bool isOn);
  void Initialize() override;
  void Reset() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;

 private:
  void StopSpraying();
  Ref<SceneObject> svgIdle, svgRunning;
  Ref<EffectController> effect;
};

/// Moves its object up and down, as on water. An object that can be carried rests while out of water.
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
