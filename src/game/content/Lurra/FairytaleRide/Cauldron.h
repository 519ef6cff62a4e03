#pragma once
#include <optional>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/world/InvokeHelper.h"

namespace engine { class ClipPlayer; }
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Lurra {

/// The inside of a witch's cauldron. Each thing in it dyes the brew, and an empty bottle is filled. A pet makes the cauldron
/// explode and throw everything out.
class FairytaleRideCauldronArea : public ActionAreaAttach {
  DESCRIBED(FairytaleRideCauldronArea, ActionAreaAttach, "QX.Vesk.Lurra.FairytaleRideCauldronArea")
 public:
  Color CurrentLiquidColor() const { return currentLiquidColor; }
  void PlaySound();
  void StopSound();
  void SetLiquidColor(Color color);
  void SetLiquidState(bool active);
  static Color RandomColor();  ///< returns a colour that isn't too dark
  void SetActiveArea(bool active) { canActiveArea = active; }
  void PetIntoTheCauldron(ItemDraggable* item, Vec3 fallPosition);
  /// Drops the thing at `ground`, if an area takes it there. Otherwise puts it back into the brew.
  void PetFallDownGround(ItemDraggable* item, Vec2 ground);
  void AppearWater();

  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void OnSceneInitialized();
  void BlowUp();
  std::vector<Ref<PictureRenderer>> liquidSvg;
  Ref<SceneObject> petFallPoint;
  Ref<EffectController> explodeEffect;
  Color defaultColor = White;
  Ref<ClipPlayer> appearWaterAnimation;
  std::string appearWaterAnimationName = "CauldronAppearWater";
  int soundId = -1;
  Color currentLiquidColor = White;
  bool canActiveArea = true;
  bool isOpen = false;  // true once the place is loaded
};

/// An ingredient that gives the brew its own colour.
class FairytaleRideMagicItem : public ItemDraggable {
  DESCRIBED(FairytaleRideMagicItem, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideMagicItem")
 public:
  Color ItemColor() const { return itemColor; }

 private:
  Color itemColor = White;
};

/// A potion bottle. It is filled in the cauldron, and pours when it is held over the cauldron. A stopper prevents both, but drops
/// when the bottle is held to a mouth. A potion changes whoever drinks it.
class FairytaleRideMagicPotionItem : public ItemDrinkable {
  DESCRIBED(FairytaleRideMagicPotionItem, ItemDrinkable, "QX.Vesk.Lurra.FairytaleRideMagicPotionItem")
 public:
  bool HasStopper() const { return hasStopper; }
  void StopperAreaOnItemInPosition(ActionAreaAttach* area, ItemDraggable* stopper);
  void StopperAreaOnItemDetached(ActionAreaAttach* area, ItemDraggable* stopper);

  void Initialize() override;
  void Reset() override;
  void OnHoveringOverArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;
  bool Fill(Color color, bool playSound) override;
  bool IsCanFiilOther() const override { return hasStopper || IsEmpty(); }
  void OnDrunkBy(ItemDraggable& who) override;

 private:
  void Uncork();
  void PourInto(FairytaleRideCauldronArea& cauldron);
  Ref<ActionAreaAttach> stopperArea;
  Ref<EffectController> pourEffect;
  bool hasStopper = false;
  std::optional<Color> fillingColor;
};

class FairytaleRideMagicPotionStopperItem : public ItemDraggable {
  NAMED(FairytaleRideMagicPotionStopperItem, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideMagicPotionStopperItem")
};

}  // namespace QX::Vesk::Lurra
