#pragma once
#include "engine/time/Tween.h"
#include "game/core/items/areas/ActionAreaDestroy.h"
#include "game/core/items/areas/OpensForHeld.h"

namespace engine { class PictureRenderer; }
namespace QXCommon {
class QXRaycastReceiver;
struct QXRaycastHit;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class OstrelSVGAnimator;

/// A bin. Things that are thrown in fly to its opening and shrink. A tap moves the lid, if there is one.
class VeskTrashbin : public ActionAreaDestroy, public OpensForHeld {
  DESCRIBED(VeskTrashbin, ActionAreaDestroy, "QX.Vesk.Core.VeskTrashbin")
 public:
  enum class TrashbinType {
    NoLid = 0,
    FlipLid = 1,    ///< flips when a thing falls in, and at a tap
    ToggleLid = 2,  ///< opens while a thing is held over it; a tap opens or closes it
  };
  enum class LidState { None = -1, Closed = 0, Openned = 1, Transition = 2, ItemHovering = 3 };
  friend const EnumInfo& EnumOf(TrashbinType);

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  bool ReachesOrOpens() const override { return true; }
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;

  void SetupTrashbin();
  void HandleOnFlipLidTouch(const QXRaycastHit& touch);
  void HandleOnToggleLidTouch(const QXRaycastHit& touch);
  void OnItemReadyToPosition(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition);
  void ToggleLid(bool open, std::function<void()> callback);
  void PlayFlipLidAnimation();
  void OnLidAnimationFinish();
  void OnLidAnimationFinish(OstrelSVGAnimator* animator);
  LidState Lid() const { return lidState; }

 protected:
  TrashbinType type = TrashbinType::NoLid;
  Ref<SceneObject> repositionPoint;       ///< the bin's opening, to which things fly first
  Ref<SceneObject> animationTarget;       ///< the lid, if there is no `animator`
  Ref<OstrelSVGAnimator> animator;        ///< moves the lid: forward opens it, backward closes it
  Ref<QXRaycastReceiver> touchReceiver;
  std::string openLidSound, closeLidSound, destroySound;
  /// Despite its name, this is added to the lid's drawing order while the lid closes after a thing was thrown in.
  int lidOpenSortingOffset = 0;
  int openAngle = -90;                    ///< rotation of the open lid, in degrees

  bool OpensForPassingThings() const override { return true; }
  bool IsShut() const override { return lidState == LidState::Closed; }
  void OpenForHeld() override;
  void ShutAgain() override;

 private:
  void TurnLid(float angle, std::function<void()> completion);
  void CloseOverItem();
  void ShiftLidOrder(int by);

  LidState lidState = LidState::Closed;
  std::function<void()> animationCallback;
  Ref<PictureRenderer> animatorRender;
  bool closingOverItem = false;
};

}  // namespace QX::Vesk::Core
