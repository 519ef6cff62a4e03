#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

class OstrelSVGAnimator;

/// A stain. It fades in where it falls, and can't be picked up. After enough wiping with a sponge or broom, it sparkles and
/// disappears. Stains aren't saved: they return to their pool when the place is left or the game loses the focus.
class ItemBlot : public ItemDraggable {
  DESCRIBED(ItemBlot, ItemDraggable, "QX.Vesk.Core.ItemBlot")
 public:
  static constexpr float FullAlpha = 0.7f, FadeSpeed = 2;  ///< final alpha of a stain, and how much alpha it gains per second
  static constexpr float ReturnDelay = 3;                  ///< seconds that a wiped-off stain sparkles before it returns to its pool

  float SvgHeight() const;
  /// Gives a new stain a random shape, and has it removed when the place is left or the game loses the focus.
  void SetupBlot();
  void SetColor(Color color);  ///< the colour is only visible once the stain fades in
  /// Subtracts `percent`, a value from 0 to 1, from the stain's alpha. Does nothing while the stain still fades in.
  void Cleaning(float percent);
  void ReturnItem();

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void Reset() override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  /// Lets the stain fall to `desiredPosition`. Seats, hooks and friends don't take it. If no area does, the stain stays where it
  /// is.
  void TryToAttach(const AreaKinds& ignoredAreaTypes = {}, std::optional<Vec2> desiredPosition = {},
                   bool useTween = true) override;
  void OnAttachedToArea(ActionArea* area) override;
  bool IsBlot() const override { return true; }

 private:
  Routine GradualChangeAlpha();
  Ref<PictureRenderer> svgRender;
  Ref<OstrelSVGAnimator> frameAnimator;  ///< its pictures are the possible shapes of a stain
  std::shared_ptr<Picture> boardShape;   ///< shape on tables and shelves, flat enough for the edge of a board
  Ref<ActionArea> parentArea;
  InvokeHelper::Handle returnInvoke;
  RoutineHandle fade;
  bool isCleaned = false;
};

}  // namespace QX::Vesk::Core
