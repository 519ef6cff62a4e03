#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

class OstrelSVGAnimator;

/// A stain. It fades in where it falls, can't be picked up, and vanishes with a sparkle once the sponge or the
/// broom has been over it for long enough. Saves know nothing of stains: all return to their pool before one.
class ItemBlot : public ItemDraggable {
  DESCRIBED(ItemBlot, ItemDraggable, "QX.Vesk.Core.ItemBlot")
 public:
  static constexpr float FullAlpha = 0.7f, FadeSpeed = 2;  ///< alpha, and alpha a second
  static constexpr float ReturnDelay = 3;                  ///< seconds, in which it sparkles

  float SvgHeight() const;
  /// Any of its shapes; from now on it hears of the next save.
  void SetupBlot();
  void SetColor(Color color);  ///< unseen until it fades in
  /// Wipes that much alpha away. Not while it still fades in.
  void Cleaning(float percent);
  void ReturnItem();           ///< to its pool, at once

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  /// Falls there, past all that characters wear and hold. Where nothing takes it, it stays where it is.
  void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {},
                   bool useTween = true) override;
  void OnAttachedToArea(ActionArea* area) override;
  bool IsBlot() const override { return true; }

 private:
  Routine GradualChangeAlpha();
  Ref<PictureRenderer> svgRender;
  Ref<OstrelSVGAnimator> frameAnimator;  ///< its pictures are the shapes
  std::shared_ptr<Picture> boardShape;   ///< on tables and shelves: no higher than the front of their boards
  Ref<ActionArea> parentArea;
  InvokeHelper::Handle returnInvoke;
  RoutineHandle fade;
  bool isCleaned = false;
};

}  // namespace QX::Vesk::Core
