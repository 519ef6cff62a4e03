#pragma once
#include <optional>
#include <vector>

#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/food/ItemDrinkable.h"

namespace engine { class ClipPlayer; }
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Lurra {

/// A witch's cauldron. Whatever is thrown in dyes the brew, and an empty bottle gets some of it, too. With a pet it blows up
/// and throws everything out.
class FairytaleRideCauldronArea : public ActionAreaAttach {
  DESCRIBED(FairytaleRideCauldronArea, ActionAreaAttach, "QX.Vesk.Lurra.FairytaleRideCauldronArea")
 public:
  Color CurrentLiquidColor() const { return currentLiquidColor; }
  void PlaySound();
  void StopSound();
  void SetLiquidColor(Color color);
  void SetLiquidState(bool active);
  static Color RandomColor();  ///< a bright one
  void SetActiveArea(bool active) { canActiveArea = active; }
  void PetIntoTheCauldron(ItemDraggable* item, Vec3 fallPosition);
  /// Lets go of it only if something there takes it; else it falls back into the brew.
  void PetFallDownGround(ItemDraggable* item, Vec2 ground);
  void AppearWater();

  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 private:
  void OnSceneInitialized();
  void OnScenePreparingSave();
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
  bool isOpen = false;  // the place is set up
};

/// An ingredient with a colour of its own.
class FairytaleRideMagicItem : public ItemDraggable {
  DESCRIBED(FairytaleRideMagicItem, ItemDraggable, "QX.Vesk.Lurra.FairytaleRideMagicItem")
 public:
  Color ItemColor() const { return itemColor; }

 private:
  Color itemColor = White;
};

/// A bottle with a neck for a stopper. Held over the cauldron it pours, thrown in it is filled. Closed it does neither, but
/// remembers what it was offered; held to a friend's mouth it opens. What is in it changes who drinks it.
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
  bool IsCanFiilOther() const override { return hasStopper; }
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
