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

/// An app's icon on a panel, perhaps with a badge. A tap leads to the shop.
class CP3PanelIcon : public Component {
  DESCRIBED(CP3PanelIcon, Component, "QX.CrossPromotion3.CP3PanelIcon")
 public:
  /// Font sizes of the badge: for an app with an update, and for all others.
  int updateTextSize = 33, defaultTextSize = 45;
  Ref<SceneObject> badgeTransform;
  Ref<Label> badgeText;
  SceneObject* BadgeTransform() const { return badgeTransform; }
  CP3PanelIconState IconState() const { return iconState; }
  bool UsesBadge() const { return usesBadge; }
  bool IsActive() const { return isActive; }  ///< false: a spare icon that shows no app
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

/// Base class of the panels that advertise other apps. Creates the icons and gives each an app.
class CP3PanelBase : public Component {
  DESCRIBED(CP3PanelBase, Component, "QX.CrossPromotion3.CP3PanelBase")
 public:
  using Icons = std::vector<Ref<CP3PanelIcon>>;
  Ref<SceneObject> panelTransform;     ///< the parent of the icons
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
  /// Makes the icons as large as the room allows, up to `largest`, in as few columns as possible.
  void ArrangeIcons(Vec2 room, float largest);
  void SendShown() const;

 private:
  void PrepareForTargetIconsAmount(int amountToShow);
  void PrepareActiveIcons(const CP3Icons& icons);
  Icons panelIcons;  // all icons, including spare ones
  bool hasData = false;
};

struct CP3PanelAnimationConfig {
  static constexpr float PanelScaleUpDuration = 0.3f, PanelScaleDownDuration = 0.4f, PanelDelayBetweenIcons = 0.1f, PanelIconScaleUpDuration = 0.3f;
  static constexpr float PanelDelayToShowBadge = 0.05f, PanelIconBadgeScaleUpDuration = 0.2f;
};

/// Animates a panel. First the panel grows, then its icons, one after another.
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

/// Shows and hides a panel. A panel without apps appears later, when it has some.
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

/// The usual panel with other apps on the title screen. It is beside the game's name, or above it on a portrait screen.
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
