/*
 * Lets a tester open a list of options with one button and choose one of them. A choice shows at
 * once on the selector button, but is reported through Tell only when the options have finished
 * closing, or at the next tap on the selector. `hasUnreportedChoice` links these two paths. The
 * subclasses supply the options as plain numbers, so the same code serves backends and countries.
 */
#include "QXBase/testmode/QXBaseTestModeSelector.h"

#include <algorithm>
#include <utility>

namespace QX::Base {

using Self = QXBaseTestModeSelector;

Routine QXBaseTestModeAnimator::StartButtonAnimation(std::vector<Ref<QXBaseTestModeButton>> buttons, bool areVisible, std::function<void()> callback) {
  const float duration = areVisible ? 0.35f : 0.15f, interval = areVisible ? 0.2f : 0.15f;
  // Hides in the opposite order, last button first. `buttons` is the routine's own copy, so the
  // caller's order stays the same.
  if (!areVisible) std::ranges::reverse(buttons);
  for (auto& button : buttons) {
    // Three options start to grow at 0.2, 0.4 and 0.6 seconds, and the callback runs at 0.95. When
    // hiding, they start at 0.15, 0.3 and 0.45, and it runs at 0.6.
    co_await Seconds(interval);
    if (button) button->AnimateButton(areVisible, duration);
  }
  co_await Seconds(duration);
  if (callback) callback();
}

void Self::Describe(Description& d) {
  Component::Describe(d);
  d("selectorButton", selectorButton);
}

void Self::Initialize() {
  // The selector button must stay first: Toggle skips the first entry, so that it remains visible
  // when the options close.
  buttons = {selectorButton};
  selectorButton->SetAction([this] { HandleOnSelectorTapped(); });
  for (auto& option : Options()) {
    buttons.push_back(option.button);
    // Copies `option`, since the list returned by Options is gone after the loop.
    option.button->SetAction([this, option] { HandleOnOptionTapped(option); });
  }
  for (auto& button : buttons) button->Initialize(), button->ToggleButtonInstantly(false);
}

void Self::HandleOnSelectorTapped() {
  // Reports the last choice now if that hasn't happened yet. Toggle stops the animation that would report it at its end.
  TellChosen();
  areOptionsVisible = !areOptionsVisible;
  Toggle(areOptionsVisible);
}

void Self::HandleOnOptionTapped(const Option& option) {
  // Ignores taps on options that are closing but can still be seen.
  if (!areOptionsVisible) return;
  areOptionsVisible = false;
  if (option.value == selected) return Toggle(false);
  hasUnreportedChoice = true;
  // The callback reads `selected` only after the animation, when ShowSelected below has already
  // set it.
  Toggle(false, [this] { TellChosen(); });
  ShowSelected(option.value);
}

// Clears the mark before reporting, so a choice is told once, whichever path comes first.
void Self::TellChosen() { if (std::exchange(hasUnreportedChoice, false)) Tell(selected); }

// Changes the display and `selected` without reporting, so stored settings can be shown without
// counting as a new choice.
void Self::ShowSelected(int value) {
  for (auto& option : Options()) {
    if (option.countryFlag) option.countryFlag->SetActive(option.value == value);
    if (option.value == value) selectorButton->ApplyConfig({Caption(option), option.button->GetConfig().buttonColor});
  }
  selected = value;
}

void Self::Toggle(bool areVisible, std::function<void()> callback) {
  // A stopped animation doesn't run its callback, which is why HandleOnSelectorTapped reports a
  // waiting choice beforehand.
  Stop();
  const std::vector<Ref<QXBaseTestModeButton>> options(buttons.begin() + 1, buttons.end());
  buttonsAnimationRoutine = std::make_unique<QXBaseTask>(QXBaseTestModeAnimator::StartButtonAnimation(options, areVisible, std::move(callback)));
}

void Self::Stop() { if (buttonsAnimationRoutine) buttonsAnimationRoutine->Stop(); }
// The callback uses this object, so the animation must not outlive it.
void Self::OnDestroy() { Stop(); }

void QXBaseTestModeTierButtonConfig::Describe(Description& d) { d("tierType", tierType)("button", button); }
void QXBaseTestModeTierSelector::Describe(Description& d) {
  Self::Describe(d);
  d("tierButtonConfigs", tierButtonConfigs);
}
std::vector<Self::Option> QXBaseTestModeTierSelector::Options() const {
  std::vector<Option> all;
  // Backends have no flag, and ShowSelected skips an empty one.
  for (auto& o : tierButtonConfigs) all.push_back({int(o.tierType), o.button, {}});
  return all;
}

void QXBaseTestModeForcedRegionOption::Describe(Description& d) { d("forcedRegion", forcedRegion)("button", button)("countryFlag", countryFlag); }
void QXBaseTestModeForcedRegionSelector::Describe(Description& d) {
  Self::Describe(d);
  d("forcedRegionOptions", forcedRegionOptions);
}
std::vector<Self::Option> QXBaseTestModeForcedRegionSelector::Options() const {
  std::vector<Option> all;
  for (auto& o : forcedRegionOptions) all.push_back({int(o.forcedRegion), o.button, o.countryFlag});
  return all;
}

}  // namespace QX::Base
