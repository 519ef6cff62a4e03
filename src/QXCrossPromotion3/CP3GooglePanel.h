#pragma once
#include "QXCrossPromotion3/CP3Panel.h"
#include "engine/ui/BackKey.h"

namespace QX::CrossPromotion3 {

struct CP3GoolePanelAnimationData {
  float WaitTime = 0, Duration = 0, Interval = 0, EachIconDuration = 0;
  float TargetScale = 1;
  Vec2 TargetPosition;
};

/// Moves the panel between its three positions, and scales its icons and close button.
class CP3GoolePanelAnimatorController : public Component {
  DESCRIBED(CP3GoolePanelAnimatorController, Component, "QX.CrossPromotion3.CP3GoolePanelAnimatorController")
 public:
  Ref<SceneObject> closeButtonTransform, mask;
  Ref<UIRect> panelRectTransform;
  CP3PanelBase::Icons panelIcons;
  Vec2 PanelIdlePosition{0, -25}, PanelShowPosition{0, 199}, PanelShowIconPosition{0, 1030};
  void ShowOrHidePanel(bool show);
  void PanelAnimation(CP3GoolePanelAnimationData data, std::function<void()> onComplete = {});
  void HideCloseButton(float duration);
  void ShowCloseButton(float duration);
  void Reset();
  void ToggleIconInput(bool enable) { for (auto& icon : panelIcons) icon->ToggleInput(enable); }
  void StopAllAnimation();
  void SetAnimationComponent(const CP3PanelBase::Icons& icons) { panelIcons = icons; }
  void ResetIconsScale();

 private:
  Routine MovePanel(CP3GoolePanelAnimationData data, std::function<void()> onComplete);
  Routine ScaleIcons(float interval, float each, float scale);  ///< scales one icon every `interval` seconds, in random order
};

/// A state of the panel. If it is entered instantly, its animations take no time.
class CP3GooglePanelStateBase {
 public:
  virtual ~CP3GooglePanelStateBase() = default;
  void Initialize(CP3GoolePanelAnimatorController* controller, bool instantly) { Cp3GoolePanelAnimatorController = controller, Instantly = instantly; }
  virtual void Enter() {}
  virtual void Exit() { Cp3GoolePanelAnimatorController->StopAllAnimation(); }

 protected:
  float Time(float seconds) const { return Instantly ? 0 : seconds; }
  Ref<CP3GoolePanelAnimatorController> Cp3GoolePanelAnimatorController;
  bool Instantly = false;
};
struct CP3GooglePanelIdleState : CP3GooglePanelStateBase { void Enter() override; void Exit() override {} };
struct CP3GooglePanelShowPanelState : CP3GooglePanelStateBase { void Enter() override; };
struct CP3GooglePanelShowIconsState : CP3GooglePanelStateBase { void Enter() override; };
struct CP3GooglePanelCloseIconsState : CP3GooglePanelStateBase { void Enter() override; };
struct CP3GooglePanelClosePanelState : CP3GooglePanelStateBase { void Enter() override; };

class CP3GooglePanelStateManager {
 public:
  void ChangeState(std::unique_ptr<CP3GooglePanelStateBase> state);
  template <class State> bool Is() const { return dynamic_cast<State*>(currentState.get()); }

 private:
  std::unique_ptr<CP3GooglePanelStateBase> currentState;
};

/// Replaces CP3Panel in builds for Google's shop. On the title screen, this panel is only a button at the upper edge, which opens
/// the icons.
class CP3GooglePanel : public CP3PanelBase, public BackKey::Handler {
  DESCRIBED(CP3GooglePanel, CP3PanelBase, "QX.CrossPromotion3.CP3GooglePanel")
 public:
  Ref<CP3GoolePanelAnimatorController> cp3GoolePanelAnimatorController;
  Ref<Button> openButton;
  std::vector<Ref<Button>> closeButton;
  const char* CP3IconType() const override { return "CP3GooglePanelIcon"; }
  void RefreshPanel(const CP3Icons& icons) override;
  void TryAnimateInPanel(bool instantly) override;
  void TryAnimateOutPanel(bool instantly) override;
  void OnClickOpenButton();
  void OnClickCloseButton();
  bool OnBack() override;  ///< closes the icons
  void Update() override;
  template <class State> bool TryChangeState(bool instantly) {
    if (stateManager.Is<State>()) return false;
    auto state = std::make_unique<State>();
    state->Initialize(cp3GoolePanelAnimatorController, instantly);
    stateManager.ChangeState(std::move(state));
    return true;
  }

 protected:
  void HandleOnInitialize() override { TryChangeState<CP3GooglePanelIdleState>(true); }

 private:
  void SetOpen(bool open);
  void AddButtonListener();
  void RemoveButtonListener();
  CP3GooglePanelStateManager stateManager;
  // True while the title screen wants to show the panel, even if no icons are loaded yet.
  bool isWanted = false;
};

}  // namespace QX::CrossPromotion3
