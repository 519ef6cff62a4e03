#pragma once
#include <functional>
#include <string>
#include <vector>

#include "engine/ui/BackKey.h"
#include "engine/ui/UIRect.h"

namespace engine {

class Control;
class Image;

/// A message with buttons, in front of everything else. Two buttons are side by side, the first on the right. Of three or more, the
/// last is below the others. The back key chooses the last button. Arrow keys and Tab mark a button, and Enter chooses it. If none
/// is marked, Enter chooses the first, but does nothing if there are more than two.
class MessageWindow : public Component, public BackKey::Handler {
  NAMED(MessageWindow, Component, "MessageWindow")
 public:
  static constexpr int Order = 1000;  ///< in front of all other canvases
  /// `done` is called after the window has closed, with the index of the chosen button.
  static void Show(const std::string& title, const std::string& text, std::vector<std::string> buttons, std::function<void(int)> done);
  static bool IsOpen();
  void Choose(int button);

  void Update() override;
  void LateUpdate() override;
  bool OnBack() override;

 private:
  void Build(const std::string& title, const std::string& text, const std::vector<std::string>& answers);
  void AddRow(const std::vector<std::string>& answers, int from, int to);
  void AddButton(UIRect* row, float width, int index, const std::string& words);
  void Mark(int button);
  Ref<UIRect> plate;
  std::vector<Ref<Image>> rings;      // frames around the buttons; only the marked button shows its frame
  std::function<void(int)> done;
  int marked = -1;
  double opened = 0;
};

}  // namespace engine
