#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "QXBase/QXBaseLanguageTextSnippet.h"
#include "QXCrossPromotion3/CP3Data.h"
#include "engine/ui/Elements.h"

namespace engine { class Button; class Texture; }

namespace QX::CrossPromotion3 {

class QXCrossPromotion3LanguageTextSnippet : public QXBaseLanguageTextSnippet {
  NAMED(QXCrossPromotion3LanguageTextSnippet, QXBaseLanguageTextSnippet, "QX.CrossPromotion3.QXCrossPromotion3LanguageTextSnippet")
 public:
  std::string GetModuleKey() const override { return "QXCrosspromotion3"; }
};

enum class CP3PanelIconState { Hidden, Showing };

/// One app on a panel: its picture, perhaps a badge, and the way to its page in the shop.
class CP3PanelIcon : public Component {
  DESCRIBED(CP3PanelIcon, Component, "QX.CrossPromotion3.CP3PanelIcon")
 public:
  int updateTextSize = 33, defaultTextSize = 45;  ///< of the badge's letters
  Ref<SceneObject> badgeTransform;
  Ref<Label> badgeText;
  SceneObject* BadgeTransform() const { return badgeTransform; }
  CP3PanelIconState IconState() const { return iconState; }
  bool UsesBadge() const { return usesBadge; }
  bool IsActive() const { return isActive; }  ///< in use, and not a spare one
  void Initialize();
  void SetIconData(const CP3IconData& record, const SharedBytes& bytes, int positionOnPanel);
  void ReloadIconWithCurrentData();
  void ShowIconInstantly() { SetScales(1), SetIconStateAsShowing(); }
  void HideIconInstantly() { SetScales(0), SetIconStateAsHidden(); }
  void SetIconStateAsShowing() { iconState = CP3PanelIconState::Showing; }
  void SetIconStateAsHidden() { iconState = CP3PanelIconState::Hidden; }
  void Unload();
  void ToggleInput(bool enable);
  void SetActive(bool on) { isActive = on; }

 private:
  void SetScales(float to);
  void ToggleBadge();
  void OnIconTapped();
  Ref<Image> rawImage;
  Ref<Button> button;
  CP3IconData iconData;
  SharedBytes iconSpriteBytes;
  int indexOnPanel = 0;
  CP3PanelIconState iconState = CP3PanelIconState::Hidden;
  bool usesBadge = false, isActive = false;
};

/// Keeps icons and gives each its app. How they come and go is up to the two kinds of panel.
class CP3PanelBase : public Component {
  DESCRIBED(CP3PanelBase, Component, "QX.CrossPromotion3.CP3PanelBase")
 public:
  using Icons = std::vector<Ref<CP3PanelIcon>>;
  Ref<SceneObject> panelTransform;     ///< what holds the icons, and grows
  Icons ActivePanelIcons;
  SceneObject* PanelTransform() const { return panelTransform; }
  bool HasData() const { return hasData; }
  void Initialize();
  virtual const char* CP3IconType() const { return "CP3PanelIcon"; }
  virtual void RefreshPanel(const CP3Icons& icons) = 0;
  virtual void TryAnimateInPanel(bool instantly) = 0;
  virtual void TryAnimateOutPanel(bool instantly) = 0;
  Icons GetSpecificStateIcons(CP3PanelIconState state) const;
  void OnAnimateOutComplete();
  void ToggleIconsInput(bool enable);

 protected:
  virtual void HandleOnInitialize() = 0;
  void HandleOnRefreshPanel(const CP3Icons& icons, bool isShowingOrWaitingToShow);
  void ArrangeIcons(Vec2 room, float largest);  ///< as large as the room allows, in as few columns as that takes
  void SendShown() const;

 private:
  void PrepareForTargetIconsAmount(int amountToShow);
  void PrepareActiveIcons(const CP3Icons& icons);
  Icons panelIcons;  // all that were ever made
  bool hasData = false;
};

struct CP3PanelAnimationConfig {
  static constexpr float PanelScaleUpDuration = 0.3f, PanelScaleDownDuration = 0.4f, PanelDelayBetweenIcons = 0.1f, PanelIconScaleUpDuration = 0.3f;
  static constexpr float PanelDelayToShowBadge = 0.05f, PanelIconBadgeScaleUpDuration = 0.2f;
};

/// Lets a panel grow, then its icons one after another, and shrink again.
class CP3PanelAnimator : public Component {
  NAMED(CP3PanelAnimator, Component, "QX.CrossPromotion3.CP3PanelAnimator")
 public:
  using Icons = CP3PanelBase::Icons;
  using Action = std::function<void()>;
  void Initialize() { tweened.clear(); }
  void AnimateInPanel(SceneObject* panel, Icons icons, Action onComplete);
  void AnimateOutPanel(SceneObject* panel, const Icons& icons, Action onComplete);
  void AnimateInstantly(SceneObject* panel, const Icons& icons, bool animateIn);
  void KillAnimator();

 private:
  Routine ShowIcons(Icons icons, Action onComplete);
  std::vector<Ref<SceneObject>> tweened;
};

/// Remembers whether the panel shows, or shall as soon as there is something on it.
class CP3PanelAnimationController {
 public:
  enum class PanelState { Hidden, Showing, WaitingToShow };
  using Action = std::function<void()>;
  explicit CP3PanelAnimationController(CP3PanelBase* panel);
  bool CanShow();
  bool IsShowingOrWaitingToShow() const { return panelState != PanelState::Hidden; }
  bool TryAnimateIn(bool instantly, Action onComplete);
  bool TryAnimateOut(bool instantly, Action onComplete);
  void Release();

 private:
  PanelState panelState = PanelState::Hidden;
  const Ref<CP3PanelBase> currentPanel;
  Ref<CP3PanelAnimator> cp3PanelAnimator;
};

/// The usual panel: beside the game's name, or above it on an upright screen. It leaves all buttons of the title free.
class CP3Panel : public CP3PanelBase {
  NAMED(CP3Panel, CP3PanelBase, "QX.CrossPromotion3.CP3Panel")
 public:
  void RefreshPanel(const CP3Icons& icons) override;
  void TryAnimateInPanel(bool instantly) override;
  void TryAnimateOutPanel(bool instantly) override;
  void Update() override;

 protected:
  void HandleOnInitialize() override;

 private:
  std::unique_ptr<CP3PanelAnimationController> animationController;
};

}  // namespace QX::CrossPromotion3
