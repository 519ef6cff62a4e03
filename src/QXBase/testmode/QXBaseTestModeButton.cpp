/*
 * Gives a button an action, a look, a scale animation and drag events. Taps and drags do nothing
 * while the console is maximized. Initialize finds the image and the label, so it must run before
 * ApplyConfig and GetConfig.
 */
#include "QXBase/testmode/QXBaseTestModeButton.h"

#include "QXBase/QXConsole.h"
#include "common/tween/QXTweenTransform.h"

namespace QX::Base {

using Self = QXBaseTestModeButton;
using namespace Tween;

void QXBaseTestModeButtonConfig::Describe(Description& d) { d("buttonText", buttonText)("buttonColor", buttonColor); }
void QXBaseTestModeButtonSettings::Describe(Description& d) {
  DataAsset::Describe(d);
  d("enabledButtonConfig", enabledButtonConfig)("disabledButtonConfig", disabledButtonConfig);
}

void Self::Initialize() {
  buttonImage = Get<Image>();
  // Finds the label even if its object is inactive at this moment.
  buttonText = Owner().GetBelow<Label>(Inactive::Include);
  onClick.AddOnce(this, &Self::HandleOnClicked);
}
// `isDragged` keeps a click that arrives before the end of a drag from running the action.
void Self::HandleOnClicked() { if (action && !isDragged && !QXConsole::IsVisibleAndMaximized()) action(); }

void Self::ApplyConfig(const QXBaseTestModeButtonConfig& config) {
  buttonImage->color = config.buttonColor;
  buttonText->text = config.buttonText;
}
QXBaseTestModeButtonConfig Self::GetConfig() const { return {buttonText->text, buttonImage->color}; }

// A hidden button has scale zero but its object stays active, so AnimateButton can let it grow
// again.
void Self::ToggleButtonInstantly(bool animatedIn) { Owner().SetLocalScale(animatedIn ? Vec3{1, 1, 1} : Vec3{}); }
void Self::AnimateButton(bool animateIn, float duration, std::function<void()> onComplete) {
  // An animation that is still running would otherwise change the scale together with the new one.
  TryStopButtonTweens();
  // BackOut grows a little beyond full size before it settles. SineIn shrinks without such an
  // overshoot.
  QXTweenTransform::QXScale(&Owner(), animateIn ? Vec3{1, 1, 1} : Vec3{}, duration, animateIn ? QXTweenEaseType::BackOut : QXTweenEaseType::SineIn,
                            std::move(onComplete));
}
void Self::TryStopButtonTweens() { if (auto* tweens = Get<QXTweenObjManager>()) tweens->StopAll(false); }
void Self::ToggleAlpha(bool isTransparent) { if (auto* target = Target()) target->color.a = isTransparent ? 0.5f : 1; }

void Self::OnBeginDrag(const PointerData& p) {
  if (QXConsole::IsVisibleAndMaximized()) return;
  isDragged = true;
  OnButtonBeginDrag(p);
}
void Self::OnDrag(const PointerData& p) { if (!QXConsole::IsVisibleAndMaximized()) OnButtonDrag(p); }
void Self::OnEndDrag(const PointerData& p) {
  if (QXConsole::IsVisibleAndMaximized()) return;
  isDragged = false;
  OnButtonEndDrag(p);
}

}  // namespace QX::Base
