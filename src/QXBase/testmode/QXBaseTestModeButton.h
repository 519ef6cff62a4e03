#pragma once
#include <functional>
#include <string>

#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/ui/Controls.h"

namespace QX::Base {

struct QXBaseTestModeButtonConfig {
  std::string buttonText;
  Color buttonColor = White;
  void Describe(Description& d);
};

/// The two looks of the button that switches the testers' mode on and off.
class QXBaseTestModeButtonSettings : public DataAsset {
  DESCRIBED(QXBaseTestModeButtonSettings, DataAsset, "QX.Base.TestMode.QXBaseTestModeButtonSettings")
 public:
  QXBaseTestModeButtonConfig enabledButtonConfig, disabledButtonConfig;
};

/// A button that also reports when it is dragged. The whole strip of buttons then follows the finger.
class QXBaseTestModeButton : public Button, public IDragHandler {
  NAMED(QXBaseTestModeButton, Button, "QX.Base.TestMode.QXBaseTestModeButton")
 public:
  Event<const PointerData&> OnButtonBeginDrag, OnButtonDrag, OnButtonEndDrag;
  void Initialize();
  bool IsDragged() const { return isDragged; }
  /// Sets what a tap does. Taps are ignored while the button is dragged or the developers' console fills the screen.
  void SetAction(std::function<void()> to) { action = std::move(to); }
  void ApplyConfig(const QXBaseTestModeButtonConfig& config);
  QXBaseTestModeButtonConfig GetConfig() const;
  void ToggleButtonInstantly(bool animatedIn);
  void AnimateButton(bool animateIn, float duration, std::function<void()> onComplete = {});
  void TryStopButtonTweens();
  void ToggleAlpha(bool isTransparent);
  void OnBeginDrag(const PointerData& p) override;
  void OnDrag(const PointerData& p) override;
  void OnEndDrag(const PointerData& p) override;

 private:
  void HandleOnClicked();
  std::function<void()> action;
  bool isDragged = false;
  Ref<Image> buttonImage;
  Ref<Label> buttonText;
};

}  // namespace QX::Base
