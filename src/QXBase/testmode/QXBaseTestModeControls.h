#pragma once
#include <memory>
#include <vector>

#include "QXBase/QXConsole.h"
#include "QXBase/testmode/QXBaseTestModeSelector.h"

namespace QX::Base {

/// The testers' strip of buttons. It can be drawn anywhere and springs to the nearest edge: flat at the top, upright at
/// the sides. It makes room for the developers' console, which covers the top. A red bar says that this build can't
/// do without the mode.
class QXBaseTestModeControls : public Component, public IQXConsoleListener {
  DESCRIBED(QXBaseTestModeControls, Component, "QX.Base.TestMode.QXBaseTestModeControls")
 public:
  static constexpr float ConsoleHeightFactor = 2.3f;  ///< the console takes this part of the height
  Event<> OnClickTestModeToggle, OnClickTestModeCloseButton;
  Event<QXBaseTestModeTierType> OnTierSelected;
  Event<QXBaseTestModeForcedRegion> OnForcedRegionSelected;
  std::shared_ptr<QXBaseTestModeButtonSettings> modeToggleSettings;
  Ref<QXBaseTestModeButton> modeToggle, closeButton;
  Ref<QXBaseTestModeTierSelector> tierSelector;
  Ref<QXBaseTestModeForcedRegionSelector> forcedRegionSelector;
  Ref<UIRect> contentTransform, redBarTransform;  ///< hung in the middle of the top edge; as wide as the screen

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
  Place lastContent;  // where the last drag left it
  bool hasConsoleMovedContent = false;
  std::unique_ptr<QXBaseTask> animation;
};

}  // namespace QX::Base
