#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "QXBase/testmode/QXBaseTestModeButton.h"
#include "QXBase/testmode/QXBaseTestModeData.h"
#include "QXBase/threads/QXBaseTask.h"

namespace QX::Base {

/// Shows buttons one after the other, or hides them in reverse order.
struct QXBaseTestModeAnimator {
  static Routine StartButtonAnimation(std::vector<Ref<QXBaseTestModeButton>> buttons, bool areVisible, std::function<void()> callback);
};

/// A button that shows the chosen option. A tap shows or hides a button for each option.
class QXBaseTestModeSelector : public Component {
  DESCRIBED(QXBaseTestModeSelector, Component, "QX.Base.TestMode.QXBaseTestModeSelector")
 public:
  struct Option {
    int value = 0;
    Ref<QXBaseTestModeButton> button;
    Ref<SceneObject> countryFlag;  ///< shown on the selector's own button while this option is chosen; may be null
  };
  Ref<QXBaseTestModeButton> selectorButton;
  /// Returns the selector's own button, followed by those of the options.
  const std::vector<Ref<QXBaseTestModeButton>>& Buttons() const { return buttons; }
  void Initialize();
  void AnimateSelector(bool animateIn, float duration) { selectorButton->AnimateButton(animateIn, duration); }
  void OnDestroy() override;

 protected:
  virtual std::vector<Option> Options() const = 0;
  virtual std::string Caption(const Option& option) const = 0;
  virtual void Tell(int value) = 0;
  void ShowSelected(int value);

 private:
  void HandleOnSelectorTapped();
  void HandleOnOptionTapped(const Option& option);
  void TellChosen();
  void Toggle(bool areVisible, std::function<void()> callback = {});
  void Stop();
  std::vector<Ref<QXBaseTestModeButton>> buttons;
  std::unique_ptr<QXBaseTask> buttonsAnimationRoutine;
  bool areOptionsVisible = false;
  /// True while the event for the last choice still has to be raised.
  bool hasUnreportedChoice = false;
  int selected = 0;
};

struct QXBaseTestModeTierButtonConfig {
  QXBaseTestModeTierType tierType{};
  Ref<QXBaseTestModeButton> button;
  void Describe(Description& d);
};

class QXBaseTestModeTierSelector : public QXBaseTestModeSelector {
  DESCRIBED(QXBaseTestModeTierSelector, QXBaseTestModeSelector, "QX.Base.TestMode.QXBaseTestModeTierSelector")
 public:
  std::vector<QXBaseTestModeTierButtonConfig> tierButtonConfigs;
  Event<QXBaseTestModeTierType> OnTierSelected;
  void ShowSelectedTier(QXBaseTestModeTierType tier) { ShowSelected(int(tier)); }

 protected:
  std::vector<Option> Options() const override;
  std::string Caption(const Option& option) const override { return "Tier:\n" + option.button->GetConfig().buttonText; }
  void Tell(int value) override { OnTierSelected(QXBaseTestModeTierType(value)); }
};

struct QXBaseTestModeForcedRegionOption {
  QXBaseTestModeForcedRegion forcedRegion{};
  Ref<QXBaseTestModeButton> button;
  Ref<SceneObject> countryFlag;
  void Describe(Description& d);
};

class QXBaseTestModeForcedRegionSelector : public QXBaseTestModeSelector {
  DESCRIBED(QXBaseTestModeForcedRegionSelector, QXBaseTestModeSelector, "QX.Base.TestMode.QXBaseTestModeForcedRegionSelector")
 public:
  std::vector<QXBaseTestModeForcedRegionOption> forcedRegionOptions;
  Event<QXBaseTestModeForcedRegion> OnForcedRegionSelected;
  void ShowSelectedForcedRegion(QXBaseTestModeForcedRegion region) { ShowSelected(int(region)); }

 protected:
  std::vector<Option> Options() const override;
  std::string Caption(const Option&) const override { return "Forced\nRegion"; }
  void Tell(int value) override { OnForcedRegionSelected(QXBaseTestModeForcedRegion(value)); }
};

}  // namespace QX::Base
