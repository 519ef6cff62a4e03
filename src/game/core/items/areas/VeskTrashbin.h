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

/// A bin. What is thrown in flies to its mouth and shrinks into it. The lid, if any, is a flip-book or a picture
/// that turns; a tap plays with it.
class VeskTrashbin : public ActionAreaDestroy, public OpensForHeld {
  DESCRIBED(VeskTrashbin, ActionAreaDestroy, "QX.Vesk.Core.VeskTrashbin")
 public:
  enum class TrashbinType {
    NoLid = 0,
    FlipLid = 1,    ///< flips when something falls in
    ToggleLid = 2,  ///< opens for what is held over it, and by a tap
  };
  enum class LidState { None = -1, Closed = 0, Openned = 1, Transition = 2, ItemHovering = 3 };
  friend const EnumInfo& EnumOf(TrashbinType);

  void Initialize() override;
  void OnItemHovering(ItemDraggable* item) override;
  bool Beckons() const override { return true; }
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
  Ref<SceneObject> repositionPoint;       ///< the mouth; without it things go straight in
  Ref<SceneObject> animationTarget;       ///< the lid, where there is no animator
  Ref<OstrelSVGAnimator> animator;        ///< opens the lid when it runs forward
  Ref<QXRaycastReceiver> touchReceiver;
  std::string openLidSound, closeLidSound, destroySound;
  int lidOpenSortingOffset = 0;           ///< the lid comes so much further to the front while it closes over a thing
  int openAngle = -90;                    ///< degrees

  bool IsMouth() const override { return true; }
  bool IsShut() const override { return lidState == LidState::Closed; }
  void OpenForHeld() override;
  void ShutAgain() override;

 private:
  void TurnLid(float angle, std::function<void()> completion);
  void CloseOverItem();
  void RaiseLid(int by);

  LidState lidState = LidState::Closed;
  std::function<void()> animationCallback;
  Ref<PictureRenderer> animatorRender;
  bool closingOverItem = false;
};

}  // namespace QX::Vesk::Core
