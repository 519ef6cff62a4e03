#pragma once
#include <memory>
#include <vector>

#include "QXBase/QXConsole.h"
#include "QXBase/testmode/QXBaseTestModeSelector.h"

namespace QX::Base {

/// The testers' strip of buttons. When a drag ends, it moves to the nearest edge: horizontal at the top, vertical at the sides. It
/// makes room for the developers' console at the top. A red bar marks builds that always start in the testers' mode.
class QXBaseTestModeControls : public Component, public IQXConsoleListener {
  DESCRIBED(QXBaseTestModeControls, Component, "QX.Base.TestMode.QXBaseTestModeControls")
 public:
  static constexpr float ConsoleHeightFactor = 2.3f;  ///< the console covers 1/2.3 of the screen's height
  Event<> OnClickTestModeToggle, OnClickTestModeCloseButton;
  Event<QXBaseTestModeTierType> OnTierSelected;
  Event<QXBaseTestModeForcedRegion> OnForcedRegionSelected;
  std::shared_ptr<QXBaseTestModeButtonSettings> modeToggleSettings;
  Ref<QXBaseTestModeButton> modeToggle, closeButton;
  Ref<QXBaseTestModeTierSelector> tierSelector;
  Ref<QXBaseTestModeForcedRegionSelector> forcedRegionSelector;
  /// The strip of buttons, anchored to the middle of the top edge, and the red bar.
  Ref<UIRect> contentTransform, redBarTransform;

  void Initialize();
  void EnableControls(bool forcedModeOn);
  void DisableControls(bool immediately);
  void DisplayTestMode(const QXBaseTestModeData& data);
  void HandleOnConsoleToggled(bool isVisible) override;
  void OnDestroy() override;

 private:
  struct Place { Vec2 position; float angle = 0; };
  void RegisterButtons();
  void ToggleButtonsAlpha(bool areTransparent);
  static Routine AnimateControls(Ref<QXBaseTestModeControls> self, bool animateIn);
  void StartAnimation(bool animateIn);
  void HandleOnTierSelected(QXBaseTestModeTierType tier) { OnTierSelected(tier); }
  void HandleOnForcedRegionSelected(QXBaseTestModeForcedRegion region) { OnForcedRegionSelected(region); }
  void HandleOnBeginDrag(const PointerData& p);
  void HandleOnDrag(const PointerData& p);
  void HandleOnEndDrag(const PointerData& p);
  Place NearestEdge() const;
  bool IsContentCoveredByConsole() const;
  void MoveContentBelowConsole();
  void MoveContent(Place to);
  void MoveRedBar(bool moveToBottom);
  Rect Area() const { return controlsTransform->LocalRect(); }
  float HalfLength() const { return contentTransform->LocalRect().Size().x / 2; }

  std::vector<Ref<QXBaseTestModeButton>> allButtons;
  Ref<UIRect> controlsTransform;
  Vec2 dragPositionOffset;
  Place stripPlace;  // position and angle of the strip after the last drag
  bool hasConsoleMovedContent = false;
  std::unique_ptr<QXBaseTask> animation;
};

}  // namespace QX::Base
