#pragma once
#include "common/Prelude.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Controls.h"

namespace QX::Base {

/// The window of the developers' console: the latest lines of the log, or all commands to tap.
class ConsoleWindow : public Component, public BackKey::Handler {
  DESCRIBED(ConsoleWindow, Component, "QX.Base.ConsoleWindow")
 public:
  static constexpr float UsualHeight = 1 / 2.3f;  ///< of the screen, from the top; the testers' strip keeps clear of it
  Ref<SceneObject> openButton, linesView, commandsView;
  Ref<UIRect> window;
  Ref<Label> lines;
  Ref<ScrollView> scroll;
  Ref<SceneObject> command;  ///< copied for each one
  Event<bool> OnVisibilityChanged;

  /// The framework colours its tags with names that the text doesn't know.
  static std::string WithKnownColours(std::string text);
  void ShowButton(bool on) { openButton->SetActive(on); }
  bool IsVisible() const { return window && window->Owner().ActiveSelf(); }
  bool IsMaximized() const { return isMaximized; }
  void SetVisible(bool on);
  void Open() { SetVisible(true); }
  void Close() { SetVisible(false); }
  void ToggleSize();
  void ToggleCommands();

  void LateUpdate() override;
  bool OnBack() override;
  void OnDestroy() override;

 private:
  void ShowLines();
  void ShowCommands();
  void Place();
  bool isMaximized = false;
  long long shown = -1;  // lines of the log when they were last written out
};

/// Runs the command that its object is named after.
class ConsoleCommandButton : public Component {
  DESCRIBED(ConsoleCommandButton, Component, "QX.Base.ConsoleCommandButton")
 public:
  void Run();
};

}  // namespace QX::Base
