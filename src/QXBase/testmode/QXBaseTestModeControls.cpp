/*
 * Runs the testers' strip: it shows and hides the buttons, passes on their choices, and lets the
 * whole strip be dragged by any of them. After a drag, NearestEdge picks a resting place, which
 * `stripPlace` remembers. When the console opens over the strip, the strip moves below it along a
 * side edge, and returns to `stripPlace` when the console closes. Initialize must come first,
 * because it finds the area and connects the buttons.
 */
#include "QXBase/testmode/QXBaseTestModeControls.h"

#include <algorithm>
#include <cmath>

#include "common/tween/QXTweenTransform.h"

namespace QX::Base {

using Self = QXBaseTestModeControls;
using namespace Tween;

namespace {
constexpr float UnitsPerSecond = 500, LeastMovementTime = 2, RedBarAboveBottom = 30;
/// Returns `low` if `high` is lower than `low`. std::clamp doesn't allow that.
float Clamp(float value, float low, float high) { return value < low ? low : std::min(value, std::max(low, high)); }
}  // namespace

void Self::Describe(Description& d) {
  Component::Describe(d);
  d("modeToggleSettings", modeToggleSettings)("modeToggle", modeToggle)("closeButton", closeButton)("tierSelector", tierSelector);
  d("forcedRegionSelector", forcedRegionSelector)("contentTransform", contentTransform)("redBarTransform", redBarTransform);
}

void Self::Initialize() {
  controlsTransform = Get<UIRect>();
  // These two start at scale zero, so that the first animation can let them grow. The selectors do
  // the same for their own buttons.
  for (auto* button : {modeToggle.Get(), closeButton.Get()}) button->Initialize(), button->ToggleButtonInstantly(false);
  modeToggle->SetAction([this] { OnClickTestModeToggle(); });
  closeButton->SetAction([this] { OnClickTestModeCloseButton(); });
  tierSelector->OnTierSelected.Add(this, &Self::HandleOnTierSelected);
  tierSelector->Initialize();
  forcedRegionSelector->OnForcedRegionSelected.Add(this, &Self::HandleOnForcedRegionSelected);
  forcedRegionSelector->Initialize();
  redBarTransform->Owner().SetActive(false);
  DisableControls(true);
  // Must follow the Initialize calls of both selectors, which fill the lists of buttons that are
  // gathered here.
  RegisterButtons();
  QXConsole::RegisterListener(this);
}
void Self::OnDestroy() { QXConsole::UnregisterListener(this); }

void Self::RegisterButtons() {
  allButtons = tierSelector->Buttons();
  allButtons.insert(allButtons.end(), forcedRegionSelector->Buttons().begin(), forcedRegionSelector->Buttons().end());
  allButtons.insert(allButtons.end(), {modeToggle, closeButton});
  for (auto& button : allButtons) {
    button->OnButtonBeginDrag.Add(this, &Self::HandleOnBeginDrag);
    button->OnButtonDrag.Add(this, &Self::HandleOnDrag);
    button->OnButtonEndDrag.Add(this, &Self::HandleOnEndDrag);
  }
}
void Self::ToggleButtonsAlpha(bool areTransparent) { for (auto& button : allButtons) button->ToggleAlpha(areTransparent); }

void Self::EnableControls(bool forcedModeOn) {
  Owner().SetActive(true);
  redBarTransform->Owner().SetActive(forcedModeOn);
  StartAnimation(true);
}
void Self::DisableControls(bool immediately) {
  // The object stays active here, since the buttons must still be seen shrinking. AnimateControls
  // deactivates it at the end.
  if (immediately) Owner().SetActive(false);
  else StartAnimation(false);
}
void Self::StartAnimation(bool animateIn) {
  // A hiding animation left running would deactivate the object after it has been shown again.
  if (animation) animation->Stop();
  animation = std::make_unique<QXBaseTask>(AnimateControls(Ref<QXBaseTestModeControls>(this), animateIn));
}

/// Shows the buttons one after the other, or hides them all at the same time.
Routine Self::AnimateControls(Ref<QXBaseTestModeControls> self, bool animateIn) {
  // Showing starts a button every 0.3 seconds, at 0, 0.3, 0.6 and 0.9, and ends at 1.5. Hiding
  // starts all at once and takes 0.3 seconds.
  const float duration = animateIn ? 0.6f : 0.3f;
  const Ref<QXBaseTestModeButton> all[] = {self->modeToggle, self->tierSelector->selectorButton, self->forcedRegionSelector->selectorButton, self->closeButton};
  for (size_t i = 0; i < std::size(all); ++i) {
    if (animateIn && i) co_await Seconds(duration / 2);
    // The controls may have been destroyed during the wait, so `self` is checked before it is used
    // again.
    if (!self) co_return;
    all[i]->AnimateButton(animateIn, duration);
  }
  co_await Seconds(duration);
  if (self && !animateIn) self->Owner().SetActive(false);
}

void Self::DisplayTestMode(const QXBaseTestModeData& data) {
  if (modeToggleSettings) modeToggle->ApplyConfig(data.IsTestModeEnabled() ? modeToggleSettings->enabledButtonConfig : modeToggleSettings->disabledButtonConfig);
  tierSelector->ShowSelectedTier(data.TestModeTierType());
  forcedRegionSelector->ShowSelectedForcedRegion(data.TestModeForcedRegion());
}

void Self::HandleOnBeginDrag(const PointerData& p) {
  QXTweenTransform::StopAll(contentTransform);
  ToggleButtonsAlpha(true);
  // Keeps the distance between finger and strip, so the strip doesn't jump to the finger. With a
  // press at (30, -40) and the strip at (10, -20), the offset is (20, -20). A finger at (50, -60)
  // then puts the strip at (30, -40).
  dragPositionOffset = controlsTransform->ScreenToLocal(p.pressPosition) - contentTransform->anchoredPosition;
}
void Self::HandleOnDrag(const PointerData& p) {
  contentTransform->anchoredPosition = controlsTransform->ScreenToLocal(p.position) - dragPositionOffset;
}
void Self::HandleOnEndDrag(const PointerData&) {
  ToggleButtonsAlpha(false);
  stripPlace = NearestEdge();
  hasConsoleMovedContent = false;
  if (QXConsole::IsVisible() && IsContentCoveredByConsole()) MoveContentBelowConsole();
  else MoveContent(stripPlace);
}

Self::Place Self::NearestEdge() const {
  // `x` counts from the middle of the screen and `y` from the top edge, negative downwards. Take
  // an area from -500 to 500, 2000 high, and a flat strip 400 long at (100, -300). The side gap is
  // 500 - 100 - 200 = 200 and the top gap 300, so the strip goes to the right edge at (500, -300),
  // turned by -90 degrees.
  const Vec2 p = contentTransform->anchoredPosition;
  const Rect area = Area(), strip = contentTransform->LocalRect();
  const bool isFlat = contentTransform->Owner().LocalRotation() == Quaternion();
  const float sideGap = area.Max().x - std::abs(p.x) - (isFlat ? strip.Max().x : strip.Size().y / 2);
  const float topGap = std::abs(p.y) - (isFlat ? 0 : strip.Max().x);
  // Equal gaps choose the top. The clamping keeps both ends of the strip inside the area.
  if (sideGap >= topGap) return {{Clamp(p.x, area.Min().x + HalfLength(), area.Max().x - HalfLength()), 0}, 0};
  const bool isRight = p.x > 0;
  return {{isRight ? area.Max().x : area.Min().x, Clamp(p.y, HalfLength() - area.Size().y, -HalfLength())}, isRight ? -90.0f : 90.0f};
}

void Self::HandleOnConsoleToggled(bool isVisible) {
  if (isVisible && IsContentCoveredByConsole()) {
    hasConsoleMovedContent = true;
    MoveContentBelowConsole();
  }
  // A strip that the console didn't push away stays where it is.
  if (!isVisible && hasConsoleMovedContent) MoveContent(stripPlace);
  MoveRedBar(isVisible);
}

bool Self::IsContentCoveredByConsole() const {
  // A strip at the top counts as covered. At a side, its upper end decides: with a height of 2000
  // and a strip 400 long, the limit is 2000 / 2.3 + 200, about 1070. A strip at y = -1000 is
  // covered, one at -1100 isn't.
  return stripPlace.angle == 0 || std::abs(stripPlace.position.y) < Area().Size().y / ConsoleHeightFactor + contentTransform->LocalRect().Max().x;
}

void Self::MoveContentBelowConsole() {
  const Vec2 p = contentTransform->anchoredPosition;
  const Rect area = Area();
  const bool isRight = p.x > 0;
  // The lower limit wins if the room below the console is shorter than the strip. The strip then
  // ends at the bottom edge and may reach under the console.
  const float y = Clamp(p.y, HalfLength() - area.Size().y, -area.Size().y / ConsoleHeightFactor - HalfLength());
  MoveContent({{isRight ? area.Max().x : area.Min().x, y}, isRight ? -90.0f : 90.0f});
}

void Self::MoveContent(Place to) {
  QXTweenTransform::StopAll(contentTransform);
  contentTransform->Owner().SetLocalAngle(to.angle);
  // Distances up to 1000 units take 2 seconds, and longer ones move at 500 units per second: 1500
  // units take 3. The angle isn't animated but changes at once.
  const float time = std::max((to.position - contentTransform->anchoredPosition).Length() / UnitsPerSecond, LeastMovementTime);
  QXTweenTransform::QXMoveLocal(contentTransform, {to.position, 0}, time, QXTweenEaseType::ElasticOut);
}

void Self::MoveRedBar(bool moveToBottom) {
  // The open console lies over the top edge, so the bar moves to the bottom meanwhile. The anchors
  // from 0 to 1 span the full width.
  const float edge = moveToBottom ? 0 : 1;
  redBarTransform->anchorMin = {0, edge}, redBarTransform->anchorMax = {1, edge};
  redBarTransform->anchoredPosition = {0, moveToBottom ? RedBarAboveBottom : 0};
}

}  // namespace QX::Base
