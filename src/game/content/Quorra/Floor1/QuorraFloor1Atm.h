/*
 * Declares a cash machine whose coins lie in one area that it owns. TryToDrawCash() starts a draw,
 * and callbacks from the animation, the tween and the area carry it to its end.
 */
#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/IKeepsThings.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// A cash machine. A tap brings out a coin if the last one has been taken. Coins can also be put in.
class QuorraFloor1Atm : public SaveableObjectStatic, public IKeepsThings {
  DESCRIBED(QuorraFloor1Atm, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor1Atm")
 public:
  // Worked out on demand and not stored. DrawingCash lasts from the tap until the coin is taken,
  // and Empty also covers a machine without an area.
  enum class AtmState { Standby, DrawingCash, Empty };

  Ref<SceneObject> moneyMoveStartPoint, moneyMoveEndPoint;
  float moneyMoveDuration = 0.5f;
  Ref<OstrelSVGAnimator> atmRunning, atmEmpty;

  void TryToDrawCash();
  AtmState GetAtmState() const;

  void Initialize() override;
  void OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnDestroy() override;

 private:
  void OnSceneInitialized();
  void DrawCash();
  void OnRunningComplete(OstrelSVGAnimator* animator);
  void OnMoneyOut();
  void ShowEmpty();
  void OnEmptyComplete(OstrelSVGAnimator* animator);

  Ref<ActionAreaAttach> cashArea;
  bool isDrawingCash = false;
  // Kept as a member so that OnDestroy() can end it.
  Tween tweenerMoney;
};

}  // namespace QX::Vesk::Quorra
