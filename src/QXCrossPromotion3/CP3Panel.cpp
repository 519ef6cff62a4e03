/*
 * Fills a panel with icons of other apps, fits them to the screen and animates them in and out.
 * RefreshPanel hands in the data, which HandleOnRefreshPanel spreads over reused or newly copied
 * icons. TryAnimateInPanel then loads the pictures and goes through the controller, which keeps
 * the panel's state, to the animator, which runs the tweens. Callbacks come back the same way to
 * switch input on or to unload the icons. Initialize has to run first, because it creates the
 * controller that the other calls use.
 */
#include "QXCrossPromotion3/CP3Panel.h"

#include <algorithm>

#include "QXAnalytics/QXAnalytics.h"
#include "QXBase/ui/DownloadedPicture.h"
#include "QXBase/ui/Screens.h"
#include "QXCrossPromotion3/CP3PlatformHelperManager.h"
#include "common/tween/QXTweenTransform.h"
#include "engine/objects/Description.h"
#include "engine/objects/Template.h"
#include "engine/ui/Controls.h"

namespace QX::CrossPromotion3 {

using namespace Tween;

// Distance of the panel from the screen's edges, and largest size of an icon, in canvas units
constexpr float Edge = 22, IconSize = 108;
// Width of the other buttons at the upper right, in canvas units
constexpr float OtherButtonsWidth = 245;
// In screen heights: half the width of the game's name, and the room above the name and above the reset button
constexpr float HalfOfTheName = 0.42f, AboveTheName = 0.2f, AboveTheRestart = 0.77f;
constexpr float PortraitBelow = 1.25f;  // a screen counts as a portrait one if its width is less than this many times its height

using Config = CP3PanelAnimationConfig;
using Ease = QXTweenEaseType;

void CP3PanelIcon::Describe(Description& d) {
  Component::Describe(d);
  d("updateTextSize", updateTextSize)("defaultTextSize", defaultTextSize)("badgeTransform", badgeTransform)("badgeText", badgeText);
}

// Has to run before the other methods, which use the image and button found here. The icon starts
// at scale 0 and without input, ready to be animated in.
void CP3PanelIcon::Initialize() {
  rawImage = Get<Image>();
  button = Get<Button>();
  button->onClick.AddOnce(this, &CP3PanelIcon::OnIconTapped);
  HideIconInstantly();
  ToggleInput(false);
}
void CP3PanelIcon::ToggleInput(bool enable) { button->interactable = enable; }
void CP3PanelIcon::SetScales(float to) {
  Owner().SetLocalScale({to, to, to});
  badgeTransform->SetLocalScale({to, to, to});
}

// Only stores the data. The picture and badge change in ReloadIconWithCurrentData.
void CP3PanelIcon::SetIconData(const CP3IconData& record, const SharedBytes& bytes, int positionOnPanel) {
  iconData = record;
  iconSpriteBytes = bytes;
  indexOnPanel = positionOnPanel;
}
void CP3PanelIcon::ReloadIconWithCurrentData() {
  Owner().SetActive(true);
  ShowDownloadedPicture(rawImage, iconSpriteBytes, "the icon of " + iconData.appBundleId);
  ToggleBadge();
}
void CP3PanelIcon::ToggleBadge() {
  usesBadge = iconData.featureType != CP3IconFeatureType::None && iconData.featureType != CP3IconFeatureType::AlwaysShow && !iconData.featureLabelText.empty();
  if (usesBadge) {
    badgeText->style.size = static_cast<float>(iconData.featureType == CP3IconFeatureType::Update ? updateTextSize : defaultTextSize);
    badgeText->text = iconData.featureLabelText;
  }
  // Icons are reused for other apps, so this also switches off a badge left from the previous one.
  badgeTransform->SetActive(usesBadge);
}
// Drops the picture but keeps the app's data and the active flag, so ReloadIconWithCurrentData can
// bring the same app back.
void CP3PanelIcon::Unload() {
  HideIconInstantly();
  Owner().SetActive(false);
  rawImage->texture = nullptr;
}

void CP3PanelIcon::OnIconTapped() {
  // Copied into the callback, because the icon may stand for another app by the time the answer
  // comes.
  const AnalyticsParameters told{{"GameID", iconData.appBundleId}, {"TileID", std::to_string(indexOnPanel)}, {"FeaturedStatus", iconData.featureType}};
  CP3PlatformHelperManager::Instance().OpenAppStore(iconData.appStoreUrl, [told](bool passed) {
    auto& counting = QXAnalytics::Instance().EngineAnalytics;
    counting.LogEvent("XP3_Tap", told);
    if (passed) counting.LogEvent("XP3_TapSuccess", told);
  });
}

void CP3PanelBase::Describe(Description& d) {
  Component::Describe(d);
  d("panelTransform", panelTransform);
}
void CP3PanelBase::Initialize() {
  Owner().KeepAcrossScenes();
  HandleOnInitialize();
}
void CP3PanelBase::SendShown() const {
  QXAnalytics::Instance().EngineAnalytics.LogEvent("XP3_Shown", {{"NumberOfGames", std::to_string(ActivePanelIcons.size())}});
}

void CP3PanelBase::HandleOnRefreshPanel(const CP3Icons& icons, bool isShowingOrWaitingToShow) {
  // Hiding comes before the data changes, while the active icons are still the old ones. In
  // CP3Panel it also ends the Showing state, in which CanShow would refuse to show the panel
  // again.
  if (isShowingOrWaitingToShow) TryAnimateOutPanel(true);
  hasData = !icons.empty();
  if (hasData) {
    PrepareForTargetIconsAmount(static_cast<int>(icons.size()));
    PrepareActiveIcons(icons);
    if (isShowingOrWaitingToShow) TryAnimateInPanel(false);
  }
}

// Icons are added but not removed here. Going from 3 apps to 5 copies the template twice; going on
// to 2 apps unloads the last three icons and keeps them as spares.
void CP3PanelBase::PrepareForTargetIconsAmount(int amountToShow) {
  const auto original = static_cast<int>(panelIcons.size()) < amountToShow ? Resources::Load<Template>(CP3IconType()) : nullptr;
  while (original && static_cast<int>(panelIcons.size()) < amountToShow) {
    auto* icon = Copy(*original, panelTransform)->Get<CP3PanelIcon>();
    icon->Initialize();
    panelIcons.push_back(icon);
  }
  for (int i = 0; i < static_cast<int>(panelIcons.size()); ++i) {
    panelIcons[i]->SetActive(i < amountToShow);
    if (i >= amountToShow) panelIcons[i]->Unload();
  }
}
void CP3PanelBase::PrepareActiveIcons(const CP3Icons& icons) {
  ActivePanelIcons.clear();
  std::ranges::copy_if(panelIcons, std::back_inserter(ActivePanelIcons), [](auto& icon) { return icon->IsActive(); });
  // Relies on PrepareForTargetIconsAmount having activated exactly as many icons as there are
  // records, so the index fits both lists.
  for (size_t i = 0; i < ActivePanelIcons.size(); ++i) ActivePanelIcons[i]->SetIconData(icons[i].first, icons[i].second, static_cast<int>(i));
}

void CP3PanelBase::ArrangeIcons(Vec2 room, float largest) {
  auto& layout = *panelTransform->Get<Layout>();
  const int count = static_cast<int>(ActivePanelIcons.size());
  // Each column is counted as a cell plus a spacing, but n columns have only n - 1 gaps, so one
  // spacing is taken off the margins. With padding 20, spacing 10 and room 310, three columns give
  // (310 - 10) / 3 - 10 = 90, and 20 + 3 * 90 + 2 * 10 is 310 again.
  const Vec2 margins{layout.left + layout.right - layout.spacing.x, layout.top + layout.bottom - layout.spacing.y};
  layout.cell = {};
  for (int columns = 1; columns <= count; ++columns) {
    // Rounds up: 5 icons in 2 columns need 3 rows.
    const int rows = (count + columns - 1) / columns;
    const float size = std::min({largest, (room.x - margins.x) / float(columns) - layout.spacing.x, (room.y - margins.y) / float(rows) - layout.spacing.y});
    // Another column has to gain more than one unit. If 1, 2 and 3 columns allow sizes of 40, 85
    // and 85, two columns are kept.
    if (size > layout.cell.x + 1) layout.cell = {size, size}, layout.columns = columns;
  }
  auto* rect = panelTransform->Get<UIRect>();
  rect->SetSize({margins.x + float(layout.columns) * (layout.cell.x + layout.spacing.x), rect->Size().y});
}

CP3PanelBase::Icons CP3PanelBase::GetSpecificStateIcons(CP3PanelIconState state) const {
  Icons found;
  std::ranges::copy_if(ActivePanelIcons, std::back_inserter(found), [&](auto& icon) { return icon->IconState() == state; });
  return found;
}
void CP3PanelBase::ToggleIconsInput(bool enable) { for (auto& icon : ActivePanelIcons) icon->ToggleInput(enable); }
void CP3PanelBase::OnAnimateOutComplete() {
  Owner().SetActive(false);
  for (auto& icon : ActivePanelIcons) icon->Unload();
}

using Animator = CP3PanelAnimator;

// Each animation starts with this, so that an earlier one can't go on changing the same scales.
// The routine is stopped before the tweens, as it would start new ones.
void Animator::KillAnimator() {
  StopRoutines();
  for (auto& object : tweened) if (object) QXTweenTransform::StopAll(object);
  tweened.clear();
}
void Animator::AnimateInPanel(SceneObject* panel, Icons icons, Action onComplete) {
  KillAnimator();
  QXTweenTransform::QXScale(panel, {1, 1, 1}, Config::PanelScaleUpDuration, Ease::LinearNone, [=, this] { StartRoutine(ShowIcons(icons, onComplete)); });
  tweened.push_back(panel);
}
// Takes its parameters by value, because the routine goes on after its caller has returned.
Routine Animator::ShowIcons(Icons icons, Action onComplete) {
  float finalWait = 0;
  for (auto& icon : icons) {
    co_await Seconds(Config::PanelDelayBetweenIcons);
    // Marked before it has grown, so that hiding the panel halfway through includes this icon:
    // TryAnimateOut picks those that are Showing.
    icon->SetIconStateAsShowing();
    QXTweenTransform::QXScale(&icon->Owner(), {1, 1, 1}, Config::PanelIconScaleUpDuration, Ease::BackOut);
    tweened.push_back(&icon->Owner());
    finalWait = Config::PanelIconScaleUpDuration;
    if (!icon->UsesBadge()) continue;
    co_await Seconds(Config::PanelDelayToShowBadge);
    QXTweenTransform::QXScale(icon->BadgeTransform(), {1, 1, 1}, Config::PanelIconBadgeScaleUpDuration, Ease::BackOut);
    tweened.push_back(icon->BadgeTransform());
    finalWait = Config::PanelIconBadgeScaleUpDuration;
  }
  // Counts from the last tween started. Two icons without badges take 0.1 + 0.1 + 0.3 = 0.5
  // seconds until onComplete.
  co_await Seconds(finalWait);
  if (onComplete) onComplete();
}
void Animator::AnimateOutPanel(SceneObject* panel, const Icons& icons, Action onComplete) {
  KillAnimator();
  // Only the state changes here. The icons shrink along with the panel, and their own scale goes
  // to 0 when OnAnimateOutComplete unloads them.
  for (auto& icon : icons) icon->SetIconStateAsHidden();
  QXTweenTransform::QXScale(panel, {}, Config::PanelScaleDownDuration, Ease::BackIn, std::move(onComplete));
  tweened.push_back(panel);
}
void Animator::AnimateInstantly(SceneObject* panel, const Icons& icons, bool animateIn) {
  KillAnimator();
  panel->SetLocalScale(animateIn ? Vec3{1, 1, 1} : Vec3{});
  for (auto& icon : icons) animateIn ? icon->ShowIconInstantly() : icon->HideIconInstantly();
}

using Controller = CP3PanelAnimationController;

Controller::CP3PanelAnimationController(CP3PanelBase* panel) : currentPanel(panel) {
  auto* home = SceneObject::Create("CP3PanelAnimator");
  home->KeepAcrossScenes();
  cp3PanelAnimator = home->Add<CP3PanelAnimator>();
  cp3PanelAnimator->Initialize();
}
void Controller::Release() { if (cp3PanelAnimator) Destroy(&cp3PanelAnimator->Owner()); }

// More than a query: without data it records that the panel is wanted, and the next refresh that
// brings apps then shows it.
bool Controller::CanShow() {
  if (panelState == PanelState::Showing) return false;
  if (!currentPanel->HasData()) panelState = PanelState::WaitingToShow;
  return currentPanel->HasData();
}
bool Controller::TryAnimateIn(bool instantly, Action onComplete) {
  if (!CanShow()) return false;
  panelState = PanelState::Showing;
  const auto icons = currentPanel->GetSpecificStateIcons(CP3PanelIconState::Hidden);
  if (!instantly) return cp3PanelAnimator->AnimateInPanel(currentPanel->PanelTransform(), icons, std::move(onComplete)), true;
  cp3PanelAnimator->AnimateInstantly(currentPanel->PanelTransform(), icons, true);
  if (onComplete) onComplete();
  return true;
}
bool Controller::TryAnimateOut(bool instantly, Action onComplete) {
  // The state becomes Hidden in every case. A panel that was only waiting thus stops waiting, but
  // the result is false, as there is nothing to animate.
  if (std::exchange(panelState, PanelState::Hidden) != PanelState::Showing) return false;
  const auto icons = currentPanel->GetSpecificStateIcons(CP3PanelIconState::Showing);
  if (!instantly) return cp3PanelAnimator->AnimateOutPanel(currentPanel->PanelTransform(), icons, std::move(onComplete)), true;
  cp3PanelAnimator->AnimateInstantly(currentPanel->PanelTransform(), icons, false);
  if (onComplete) onComplete();
  return true;
}

void CP3Panel::HandleOnInitialize() {
  panelTransform->SetLocalScale({});
  animationController = std::make_unique<CP3PanelAnimationController>(this);
  Owner().SetActive(false);
}
// Runs again on each update, so the icons follow a change of screen size. A 1600 x 900 screen
// isn't below 1.25 * 900 = 1125, so the room is 800 - 378 - 22 = 400 wide and 693 - 22 = 671 high.
// At 900 x 1600 it is 900 - 245 - 22 = 633 wide and 320 - 22 = 298 high.
void CP3Panel::Update() {
  const Vec2 screen = Get<Canvas>()->Size();
  const bool isPortrait = screen.x < PortraitBelow * screen.y;
  ArrangeIcons(isPortrait ? Vec2{screen.x - OtherButtonsWidth, AboveTheName * screen.y} - Vec2{Edge, Edge}
                         : Vec2{screen.x / 2 - HalfOfTheName * screen.y, AboveTheRestart * screen.y} - Vec2{Edge, Edge}, IconSize);
}
void CP3Panel::RefreshPanel(const CP3Icons& icons) { HandleOnRefreshPanel(icons, animationController->IsShowingOrWaitingToShow()); }
void CP3Panel::TryAnimateInPanel(bool instantly) {
  if (!animationController->CanShow()) return;
  Owner().SetActive(true);
  SendShown();
  // Needed each time, since hiding the panel has unloaded the pictures. Input follows only when
  // the animation is complete.
  for (auto& icon : ActivePanelIcons) icon->ReloadIconWithCurrentData();
  animationController->TryAnimateIn(instantly, [this] { ToggleIconsInput(true); });
}
void CP3Panel::TryAnimateOutPanel(bool instantly) {
  if (animationController->TryAnimateOut(instantly, [this] { OnAnimateOutComplete(); })) ToggleIconsInput(false);
}

}  // namespace QX::CrossPromotion3
