#pragma once
#include "common/Prelude.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/Controls.h"

namespace QX::Base {

/// The window of the developers' console, with the latest log lines or a list of commands.
class ConsoleWindow : public Component, public BackKey::Handler {
  DESCRIBED(ConsoleWindow, Component, "QX.Base.ConsoleWindow")
 public:
  /// Share of the screen's height that the window covers when it isn't maximised. The testers' buttons must fit below it.
  static constexpr float UsualHeight = 1 / 2.3f;
  Ref<SceneObject> openButton, linesView, commandsView;
  Ref<UIRect> window;
  Ref<Label> lines;
  Ref<ScrollView> scroll;
  Ref<SceneObject> command;  ///< the button that is copied for each command
  Event<bool> OnVisibilityChanged;

  /// Replaces the names of colours in log messages by codes that labels understand.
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
  long long shown = -1;  // number of log lines when the text was last updated
};

/// A button that runs the command with the same name as its object.
class ConsoleCommandButton : public Component {
  DESCRIBED(ConsoleCommandButton, Component, "QX.Base.ConsoleCommandButton")
 public:
  void Run();
};

}  // namespace QX::Base
