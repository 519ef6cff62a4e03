/*
 * Shows the latest log lines and a button for each console command. Opening the window rebuilds
 * the buttons and registers it for the back key, and closing undoes the registration. While it is
 * visible, LateUpdate looks for new log lines every 15 frames and redraws the text only if the
 * count has changed. A command button finds its command by the name of its own scene object.
 */
#include "QXBase/console/ConsoleWindow.h"

#include <algorithm>

#include "QXBase/QXConsole.h"
#include "QXBase/console/ConsoleCommands.h"
#include "QXBase/console/LogHistory.h"
#include "engine/objects/Template.h"
#include "engine/time/Time.h"
#include "engine/ui/Look.h"

namespace QX::Base {
namespace {

constexpr int ShownLines = 80;

std::string Coloured(const LogHistory::Line& line) {
  // Cuts the line before the colour tags are replaced, so the result can be longer than 600
  // characters.
  const std::string text = ConsoleWindow::WithKnownColours(line.text.substr(0, 600));
  const char* colour = line.level == Log::Level::Error ? "coral" : line.level == Log::Level::Warning ? "butter" : nullptr;
  return colour ? "<color=" + Look::Of(colour).ToText() + ">" + text + "</color>" : text;
}

}  // namespace

// Replaces only opening tags that match exactly, such as "<color=red>", by the game's own shades.
// Closing tags and other colours stay as they are.
std::string ConsoleWindow::WithKnownColours(std::string text) {
  for (auto [name, colour] : {std::pair{"orange", "marigold"}, {"magenta", "rose"}, {"green", "leaf"}, {"cyan", "sky"}, {"red", "coral"},
                              {"yellow", "butter"}, {"lightblue", "sky"}, {"lime", "mint"}, {"brown", "sand"}, {"cobalt", "lilac"}}) {
    const std::string tag = "<color=" + std::string(name) + ">";
    const std::string shown = "<color=" + Look::Of(colour).ToText() + ">";
    // The search goes on behind the inserted tag, so the new text isn't examined again.
    for (size_t at = text.find(tag); at != text.npos; at = text.find(tag, at + shown.size())) text.replace(at, tag.size(), shown);
  }
  return text;
}

void ConsoleWindow::Describe(Description& d) {
  Component::Describe(d);
  d("openButton", openButton)("linesView", linesView)("commandsView", commandsView)("window", window)("lines", lines)("scroll", scroll);
  d("command", command)("Open", &ConsoleWindow::Open)("Close", &ConsoleWindow::Close)("ToggleSize", &ConsoleWindow::ToggleSize);
  d("ToggleCommands", &ConsoleWindow::ToggleCommands);
}

void ConsoleWindow::SetVisible(bool on) {
  // Without this check, showing the window twice would register it twice for the back key and
  // raise OnVisibilityChanged without a change.
  if (on == IsVisible()) return;
  window->Owner().SetActive(on);
  ShowButton(!on);
  if (on) {
    Place();
    ShowCommands();
    BackKey::Push(this);
  } else {
    BackKey::Remove(this);
  }
  OnVisibilityChanged(on);
}

bool ConsoleWindow::OnBack() {
  Close();
  return true;
}

void ConsoleWindow::OnDestroy() { if (QXConsole::OnExit) QXConsole::OnExit(); }

// Moves only the lower anchor: to 0 if maximised, otherwise to 1 - UsualHeight. A usual height of
// 0.4 would put it at 0.6.
void ConsoleWindow::Place() { window->anchorMin = {0, isMaximized ? 0 : 1 - UsualHeight}; }

void ConsoleWindow::ToggleSize() {
  isMaximized = !isMaximized;
  Place();
}

void ConsoleWindow::ToggleCommands() {
  const bool toCommands = !commandsView->ActiveSelf();
  commandsView->SetActive(toCommands);
  linesView->SetActive(!toCommands);
}

// The first child must be the template `command`, because all children after it are destroyed
// before new copies are made. Running this at each opening picks up commands added or removed
// since.
void ConsoleWindow::ShowCommands() {
  SceneObject* list = command->Parent();
  while (list->ChildCount() > 1) DestroyNow(list->Child(1));
  for (auto& c : ConsoleCommands::All()) {
    auto* button = Copy(*command, list);
    // Run looks the command up by this name, so it must stay equal to the command's.
    button->SetName(c.name);
    button->SetActive(true);
    // Inactive labels are included, so that hidden parts of the button get their text too. The
    // label called "Name" gets the name and the others the description.
    for (auto* words : button->GetAllBelow<Label>(Inactive::Include)) words->text = words->Name() == "Name" ? c.name : c.description;
  }
}

void ConsoleCommandButton::Describe(Description& d) {
  Component::Describe(d);
  d("Run", &ConsoleCommandButton::Run);
}

void ConsoleCommandButton::Run() {
  // Works on a copy, so the action stays valid even if it adds or removes commands while it runs.
  // If the command has been removed since the button was made, nothing happens.
  const auto commands = ConsoleCommands::All();
  const auto found = std::ranges::find(commands, Name(), &ConsoleCommand::name);
  if (found != commands.end()) found->action();
}

void ConsoleWindow::LateUpdate() {
  if (IsVisible() && Time::Frame() % 15 == 0 && shown != LogHistory::Count()) ShowLines();
}

void ConsoleWindow::ShowLines() {
  shown = LogHistory::Count();
  // Must be read before the text changes, since new lines move the relative position. The view
  // then follows new lines only if the reader was at the end or nothing was shown yet.
  const bool isAtEnd = scroll->NormalizedPosition().y < 0.02f || lines->text.empty();
  std::string text;
  for (auto& line : LogHistory::Latest(ShownLines)) text += Coloured(line) + "\n";
  lines->text = text;
  lines->LateUpdate();  // updates the label's height, on which the scroll position depends
  if (isAtEnd) scroll->SetNormalizedPosition({0, 0});
}

}  // namespace QX::Base
