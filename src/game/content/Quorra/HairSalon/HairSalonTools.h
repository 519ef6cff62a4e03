/*
 * Declares the hair salon's comb, scissors, hair spray and water bottle as items that can be
 * dragged. The scissors and hair spray build on shared hair tools and add moving parts and sound,
 * while the comb and bottle start from a plain item and add `ITool`. Parts and effects are `Ref`s
 * that may be unset, and the methods check them before use.
 */
#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Prelude.h"
#include "game/content/Quorra/Shared/ToolSound.h"
#include "game/core/items/kinds/HairTools.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A comb. It makes friends and pets smile, and sparkles in the colour of a friend's hair.
class ShoppingQuorraHairSalonComb : public ItemDraggable, public ITool {
  DESCRIBED(ShoppingQuorraHairSalonComb, ItemDraggable, "QX.Vesk.Quorra.ShoppingQuorraHairSalonComb")
 public:
  void Play(Color c);
  void Stop();
  bool IsPlaying() const { return IsDraggingOverAnimals; }
  void Touch(ItemDraggable& who) override;
  // Stops without asking whether the comb plays, unlike the scissors' `Leave`.
  void Leave() override { Stop(); }
  void HandleOnDragEndSpecificActions() override;
  void OnDisable() override;

 private:
  std::string itemUseSound = "Item_Sound";
  Ref<EffectController> effect;
  ToolSound sound;
  // True from `Play` until `Stop`, whether or not an effect is set.
  bool IsDraggingOverAnimals = false;
};

/// Scissors. They open and close while a finger holds them.
class ShoppingQuorraHairSalonScissors : public ItemHairCutter {
  DESCRIBED(ShoppingQuorraHairSalonScissors, ItemHairCutter, "QX.Vesk.Quorra.ShoppingQuorraHairSalonScissors")
 public:
  void Play();
  void Stop();
  void OpenScissors();
  void CloseScissors();
  void ToggleCuttingAnimation(bool enabled);
  bool IsPlaying() const { return IsDraggingOverAnimals; }
  void Touch(ItemDraggable& who) override;
  void Leave() override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void KillTweens();
  // Turns the blades to the given degrees, then calls `then`. Replaces a turn that is still
  // running.
  void TurnBlades(float left, float right, void (ShoppingQuorraHairSalonScissors::*then)());
  Ref<SceneObject> leftSide, rightSide;
  Tween leftTween, rightTween;
  ToolSound sound;
  // `animate` is true while a finger holds the scissors; `IsDraggingOverAnimals` is true while
  // they are over hair and sounding.
  bool animate = false, IsDraggingOverAnimals = false;
};

/// A hair spray. It tilts and sprays its colour while a finger holds it.
class ShoppingQuorraHairSpray : public ItemHairColorChanger {
  DESCRIBED(ShoppingQuorraHairSpray, ItemHairColorChanger, "QX.Vesk.Quorra.ShoppingQuorraHairSpray")
 public:
  void SetEffect(bool state);
  void Rotate();
  void OnRotated();
  void RotateBack();
  void TryKillTween();
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void Reset() override;
  void OnDestroy() override;

 private:
  void ShowColor();
  Ref<SceneObject> body;
  Ref<PictureRenderer> spraySVG;
  Ref<EffectController> effect;
  // One tween serves both directions, so a new tilt has to kill the last one.
  Tween rotateTween;
  ToolSound sound;
};

/// A spray bottle. Each touch lets out some water.
class ShoppingQuorraBottleSpray : public ItemDraggable, public ITool {
  DESCRIBED(ShoppingQuorraBottleSpray, ItemDraggable, "QX.Vesk.Quorra.ShoppingQuorraBottleSpray")
 public:
  void HandleOnDragStartSpecificActions() override;

 private:
  Ref<EffectController> effect;
};

}  // namespace QX::Vesk::Quorra
