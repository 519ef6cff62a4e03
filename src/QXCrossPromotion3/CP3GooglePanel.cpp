/*
 * Runs the panel's sequence: it moves in, opens to show the icons, closes again and moves out. The
 * panel turns calls and clicks into state changes; each state's Enter tells the controller what to
 * animate, and the controller starts the routines and tweens. These share the panel's rect and the
 * icons, so a reset has to stop them first. Meanwhile Update fits the icons' board, the close
 * button and the open position to the screen's size.
 */
#include "QXCrossPromotion3/CP3GooglePanel.h"

#include <algorithm>

#include "QXAnalytics/QXAnalytics.h"
#include "common/tween/QXTweenTransform.h"
#include "engine/math/Random.h"
#include "engine/objects/Description.h"
#include "engine/ui/Controls.h"

namespace QX::CrossPromotion3 {

using namespace Tween;

using Controller = CP3GoolePanelAnimatorController;
using Panel = CP3GooglePanel;
using Ease = QXTweenEaseType;

constexpr float IconSize = 150;  // largest size of an icon, in canvas units
// The icons' board leaves at least this much of the canvas's width and height free, and isn't higher than HighestBoard.
constexpr float BesideTheBoard = 120, OverTheBoard = 160, HighestBoard = 620;
// Drawing order of the panel's canvas. While the icons are shown, it is in front of the title screen's buttons.
constexpr int UsualOrder = 88, OpenOrder = 91;

void Controller::Describe(Description& d) {
  Component::Describe(d);
  d("closeButtonTransform", closeButtonTransform)("mask", mask)("panelRectTransform", panelRectTransform);
  d("PanelIdlePosition", PanelIdlePosition)("PanelShowPosition", PanelShowPosition)("PanelShowIconPosition", PanelShowIconPosition);
}

void Controller::ShowOrHidePanel(bool show) { panelRectTransform->Owner().SetActive(show); }
// With both times at 0 everything is set, and onComplete called, before this method returns.
// Otherwise a routine does the work after the call.
void Controller::PanelAnimation(CP3GoolePanelAnimationData data, std::function<void()> onComplete) {
  if (data.WaitTime == 0 && data.Duration == 0) {  // without an animation
    panelRectTransform->anchoredPosition = data.TargetPosition;
    for (auto& icon : panelIcons) icon->Owner().SetLocalScale({data.TargetScale, data.TargetScale, data.TargetScale});
    if (onComplete) onComplete();
    return;
  }
  StartRoutine(MovePanel(data, std::move(onComplete)));
}
Routine Controller::MovePanel(CP3GoolePanelAnimationData data, std::function<void()> onComplete) {
  if (data.WaitTime > 0) co_await Seconds(data.WaitTime);
  // The icons scale in a routine of their own, alongside the panel's move. onComplete belongs to
  // the move alone, so icons may still be scaling when it runs.
  StartRoutine(ScaleIcons(data.Interval, data.EachIconDuration, data.TargetScale));
  QXTweenTransform::QXMoveLocal(panelRectTransform, {data.TargetPosition.x, data.TargetPosition.y, 0}, data.Duration, Ease::BackOut, std::move(onComplete));
}
Routine Controller::ScaleIcons(float interval, float each, float scale) {
  // Works on a copy, so each icon is taken once in random order and panelIcons stays whole. With 5
  // icons and an interval of 0.1 the last one starts after 0.4 seconds; with 0 all start in one
  // step.
  for (auto left = panelIcons; !left.empty();) {
    const int at = Random::Range(0, static_cast<int>(left.size()));
    QXTweenTransform::QXScale(&left[at]->Owner(), {scale, scale, scale}, each, Ease::BackOut);
    left.erase(left.begin() + at);
    if (interval > 0) co_await Seconds(interval);
  }
}

void Controller::HideCloseButton(float duration) {
  closeButtonTransform->Get<Button>()->interactable = false;
  mask->SetActive(false);
  if (duration == 0) return closeButtonTransform->SetLocalScale({});
  QXTweenTransform::QXScale(closeButtonTransform, {}, duration, Ease::ElasticOut);
}
void Controller::ShowCloseButton(float duration) {
  QXTweenTransform::QXScale(closeButtonTransform, {1, 1, 1}, duration, Ease::ElasticOut, [this] {
    closeButtonTransform->Get<Button>()->interactable = true;
    mask->SetActive(true);
  });
}
void Controller::ResetIconsScale() { for (auto& icon : panelIcons) icon->Owner().SetLocalScale({}); }
void Controller::Reset() {
  // A running tween would otherwise overwrite the values set below.
  StopAllAnimation();
  panelRectTransform->anchoredPosition = PanelIdlePosition;
  closeButtonTransform->SetLocalScale({});
  mask->SetActive(false);
  ResetIconsScale();
}
void Controller::StopAllAnimation() {
  // Waiting routines would start new tweens later, so they have to end along with the tweens.
  StopRoutines();
  for (auto& icon : panelIcons) QXTweenTransform::StopAll(&icon->Owner());
  QXTweenTransform::StopAll(panelRectTransform);
  QXTweenTransform::StopAll(closeButtonTransform);
}

void CP3GooglePanelIdleState::Enter() { Cp3GoolePanelAnimatorController->Reset(); }
void CP3GooglePanelShowPanelState::Enter() {
  auto& controller = *Cp3GoolePanelAnimatorController;
  controller.ShowOrHidePanel(true);
  controller.PanelAnimation({Time(2), Time(0.6f), 0, 0, 1, controller.PanelShowPosition});
  controller.HideCloseButton(Time(0.6f));
}
void CP3GooglePanelShowIconsState::Enter() {
  auto& controller = *Cp3GoolePanelAnimatorController;
  controller.PanelAnimation({0, Time(1), Time(0.08f), Time(0.25f), 1, controller.PanelShowIconPosition}, [&controller] { controller.ToggleIconInput(true); });
  controller.ShowCloseButton(Time(1));
}
void CP3GooglePanelCloseIconsState::Enter() {
  auto& controller = *Cp3GoolePanelAnimatorController;
  controller.ShowOrHidePanel(true);
  controller.PanelAnimation({0, Time(1.2f), Time(0.1f), Time(0.3f), 0, controller.PanelShowPosition}, [&controller] { controller.ResetIconsScale(); });
  controller.HideCloseButton(Time(1.2f));
}
void CP3GooglePanelClosePanelState::Enter() {
  auto& controller = *Cp3GoolePanelAnimatorController;
  controller.HideCloseButton(Time(1.5f));
  controller.PanelAnimation({0, Time(1.5f), Time(0.3f), Time(0.15f), 0, controller.PanelIdlePosition}, [&controller] { controller.Reset(); });
}

// The old state exits and is destroyed before the new one enters. Null leaves no state at all.
void CP3GooglePanelStateManager::ChangeState(std::unique_ptr<CP3GooglePanelStateBase> state) {
  if (currentState) currentState->Exit();
  currentState = std::move(state);
  if (currentState) currentState->Enter();
}

void Panel::Describe(Description& d) {
  CP3PanelBase::Describe(d);
  d("cp3GoolePanelAnimatorController", cp3GoolePanelAnimatorController)("openButton", openButton)("closeButton", closeButton);
}

void Panel::RefreshPanel(const CP3Icons& icons) {
  // HandleOnRefreshPanel is told the wish, and isWanted is put back afterwards, so nothing done
  // during the refresh changes it.
  const bool wasWanted = isWanted;
  HandleOnRefreshPanel(icons, wasWanted);
  isWanted = wasWanted;
  if (!ActivePanelIcons.empty()) cp3GoolePanelAnimatorController->SetAnimationComponent(ActivePanelIcons);
}
void Panel::TryAnimateInPanel(bool instantly) {
  // Set before the check for data, so the wish is remembered and RefreshPanel can pass it on when
  // icons arrive later.
  isWanted = true;
  if (!HasData()) return;
  SendShown();
  for (auto& icon : ActivePanelIcons) {
    icon->ReloadIconWithCurrentData();
    icon->ShowIconInstantly();
  }
  AddButtonListener();
  TryChangeState<CP3GooglePanelShowPanelState>(instantly);
}
void Panel::TryAnimateOutPanel(bool instantly) {
  isWanted = false;
  SetOpen(false);
  TryChangeState<CP3GooglePanelClosePanelState>(instantly);
  RemoveButtonListener();
}
void Panel::AddButtonListener() {
  RemoveButtonListener();
  openButton->onClick.AddOnce(this, &Panel::OnClickOpenButton);
  for (auto& button : closeButton) button->onClick.AddOnce(this, &Panel::OnClickCloseButton);
  ToggleIconsInput(true);
}
void Panel::RemoveButtonListener() {
  openButton->onClick.RemoveAll(this);
  for (auto& button : closeButton) button->onClick.RemoveAll(this);
  ToggleIconsInput(false);
}
void Panel::OnClickOpenButton() {
  // If the state change is refused, the open button stays, the drawing order is kept and nothing
  // is logged.
  if (!TryChangeState<CP3GooglePanelShowIconsState>(false)) return;
  ToggleIconsInput(true);
  SetOpen(true);
  QXAnalytics::Instance().EngineAnalytics.LogEvent("XP3_OpenPanel");
}
bool Panel::OnBack() {
  OnClickCloseButton();
  return true;
}
void Panel::OnClickCloseButton() {
  SetOpen(false);
  ToggleIconsInput(false);
  TryChangeState<CP3GooglePanelCloseIconsState>(false);
}

// The panel is registered for the back key only while it is open. TryAnimateOutPanel also calls
// this for a closed panel, so Remove may meet a panel that wasn't pushed.
void Panel::SetOpen(bool open) {
  Get<Canvas>()->order = open ? OpenOrder : UsualOrder;
  openButton->Owner().SetActive(!open);
  open ? BackKey::Push(this) : BackKey::Remove(this);
}

void Panel::Update() {
  const Vec2 screen = Get<Canvas>()->Size();
  // A canvas of 1280 by 720 leaves 1160 by 560 for the icons; at a height of 900 the limit of 620
  // applies instead of 740.
  ArrangeIcons({screen.x - BesideTheBoard, std::min(screen.y - OverTheBoard, HighestBoard)}, IconSize);
  auto& places = *cp3GoolePanelAnimatorController;
  const auto* board = panelTransform->Get<UIRect>();
  const Vec2 size = board->Size();
  // For a board positioned by the middle of its lower edge, this is the upper right corner: at {0,
  // 40} with a size of 800 by 400, the button goes to {400, 440}.
  places.closeButtonTransform->Get<UIRect>()->anchoredPosition = board->anchoredPosition + Vec2{size.x / 2, size.y};
  // Keeps the icons in the middle when the screen's size changes.
  const Vec2 middle{0, -(screen.y + size.y) / 2 - board->anchoredPosition.y};
  Vec2& at = places.panelRectTransform->anchoredPosition;
  // Only a panel exactly at the old open position moves along; at any other place it is left
  // alone. The comparison needs the old value, so it must come before the next line replaces it.
  if (at == places.PanelShowIconPosition) at = middle;
  places.PanelShowIconPosition = middle;
}

}  // namespace QX::CrossPromotion3
