#pragma once
#include "common/touch/QXRaycastHit.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {

/// A hint that a coin slot waits for a coin. It appears every few seconds, and immediately when a child touches the machine.
class CoinNotice : public ObjectInitializer {
  DESCRIBED(CoinNotice, ObjectInitializer, "QX.Vesk.Quorra.CoinNotice")
 public:
  static constexpr float minInterval = 5, maxInterval = 8;  ///< seconds between two hints
  static constexpr float displayTime = 1;

  void Initialize() override;
  /// Starts or stops the hints. The first one appears after a second.
  void ToggleActive(bool isActive);
  void ShowNotice();
  void HideNotice(bool rewind);
  Color GetArrowColor() const { return arrow->color; }
  void SetArrowColor(Color color) { arrow->color = color; }
  void OnDestroy() override { arrowSequence.Kill(); }

 private:
  void Wait(float seconds);
  void ListenToMachine();
  void OnMachineTouched(QXRaycastHit hit);
  void AskForCoin();
  bool isWaiting = false;
  Ref<PictureRenderer> arrow;
  Ref<EffectController> coin;
  Vec3 arrowPosition;
  Sequence arrowSequence;
  InvokeHelper::Handle curInvoke;
};

}  // namespace QX::Vesk::Quorra
