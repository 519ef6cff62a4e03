#pragma once
#include <functional>
#include <string>
#include <vector>

#include "engine/ui/BackKey.h"
#include "engine/ui/UIRect.h"

namespace engine {

class Control;
class Image;

/// A message over everything, drawn by the game itself: it reads the same on every device and in every language.
/// Two buttons stand side by side, the first one on the right; of more, the last one stands below the others.
/// The back key is the last button. Enter is the first of one or two; arrows and Tab walk to any.
class MessageWindow : public Component, public BackKey::Handler {
  NAMED(MessageWindow, Component, "MessageWindow")
 public:
  static constexpr int Order = 1000;  ///< of its canvas
  /// `done` hears which button, from 0, once the window is gone.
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
  std::vector<Ref<Image>> rings;      // one around each button, shown for the one that the keys are on
  std::function<void(int)> done;
  int marked = -1;
  double opened = 0;
};

}  // namespace engine
