/*
 * Collects log lines in a bounded store and draws them in a window with a toolbar. Awake registers
 * CaptureLog with LogFeed and OnDestroy removes it; in between, each captured line updates the
 * entries and their counts together. Every OnGUI pass first sets the scale, then draws the list
 * and the toolbar. Shown returns pointers into the entries, so its result is valid only until a
 * line is added or removed.
 */
#include "devtools/QXBrolloDebug.h"

#include <algorithm>
#include <limits>

#include "QXBase/console/ConsoleWindow.h"
#include "devtools/LogFeed.h"

namespace QXCommon {
namespace {

constexpr const char* OpenText = "Show debug console";
constexpr float Letters = 15, ButtonHeight = 20, Gap = 10, Indent = 20, TickWidth = 16;
const Color Window(0.08f, 0.09f, 0.13f, 0.88f), Inner(1, 1, 1, 0.08f), Green(0.45f, 0.95f, 0.5f, 1), Red(1, 0.45f, 0.42f, 1),
    Yellow(1, 0.87f, 0.35f, 1), Grey(0.55f, 0.55f, 0.6f, 1);

const Color& ColorOf(Log::Level type) { return type == Log::Level::Error ? Red : type == Log::Level::Warning ? Yellow : White; }

// The search resumes two places after a break, past the break and one inserted character, so it
// suits one-character insertions: "a\nb" with a space becomes "a\n b".
std::string InsertAfterBreaks(std::string text, const char* what) {
  for (size_t at = text.find('\n'); at != text.npos; at = text.find('\n', at + 2)) text.insert(at + 1, what);
  return text;
}
// Breaks inside the text stay: "\nA\nB\n" gives from = 1 and a length of 3 + 1 - 1 = 3, so "A\nB".
// Text made only of breaks gives an empty string.
std::string WithoutOuterBreaks(const std::string& text) {
  const size_t from = text.find_first_not_of("\r\n");
  return from == text.npos ? "" : text.substr(from, text.find_last_not_of("\r\n") + 1 - from);
}

}  // namespace

using Self = QXBrolloDebugConsole;

void QXBrolloDebug::EnableDebugging() { if (!IsDebugEnabled()) SceneObject::Create("QXBrolloDebugConsole")->Add<Self>(); }
void QXBrolloDebug::DisableDebugging() { if (IsDebugEnabled()) Destroy(&Self::Instance()->Owner()); }
bool QXBrolloDebug::IsDebugEnabled() { return Self::Instance(); }

// The derived texts are built from log, because text has been moved from by then. key is declared
// before the members it joins, so it is initialized before them and must be filled in the body.
Self::Entry::Entry(std::string text, std::string calls, Log::Level level)
    : log(std::move(text)), logSpaced(" " + InsertAfterBreaks(log, " ")), stacktrace(WithoutOuterBreaks(calls)),
      stacktraceTabed("\t" + InsertAfterBreaks(stacktrace, "\t")), type(level) {
  // Includes the level, so equal texts of different levels aren't joined when collapsed.
  key = std::to_string(int(type)) + log + stacktrace;
}

void Self::Awake() {
  // A second console removes itself before it registers for the log.
  if (instance) return Destroy(&Owner());
  instance = this;
  GuiPass::Awake();
  // CaptureLog removes a line before it adds one to a full store, so this capacity is enough and
  // adding never moves the entries.
  entries.reserve(maxEntries);
  LogFeed::Add(this, &Self::CaptureLog);
  Owner().KeepAcrossScenes();
}
void Self::OnDestroy() {
  LogFeed::Remove(this, &Self::CaptureLog);
  // A surplus console destroyed by Awake also comes here, and must not clear the pointer to the
  // first one.
  if (instance == this) instance = nullptr;
}

void Self::Clear() {
  entries.clear();
  counts = {};
}
// Only a request: DrawList knows the total height and cuts this down to the last valid offset.
void Self::ScrollToBottom() { scrollPosition.y = std::numeric_limits<float>::max(); }

void Self::CaptureLog(const std::string& log, const std::string& stacktrace, Log::Level type) {
  // A line refused here is lost for good, whereas filterLogMask only hides stored lines. By
  // default warnings are refused.
  if (!captureLogMask.Filter(type)) return;
  if (autoShowOnLogMask.Filter(type)) isVisible = true;
  if (entries.size() == maxEntries) {
    // Must come before the erase, while the oldest entry's level can still be read.
    --counts.Of(entries.front().type);
    entries.erase(entries.begin());
  }
  entries.emplace_back(log, stacktrace, type);
  ++counts.Of(type);
  if (autoScroll) ScrollToBottom();
}

std::vector<Self::Entry*> Self::Shown() {
  std::vector<Entry*> all;
  if (!collapse) {
    for (auto& entry : entries) all.push_back(&entry);
    return all;
  }
  // Of repeated lines the earliest is kept, so its expanded flag decides for the group.
  CollapsedEntries collapsed;
  for (auto& entry : entries) collapsed.Add(entry);
  return collapsed.List();
}
Self::Counts Self::ShownCounts() {
  // The running counts cover all stored lines; collapsed ones have to be counted afresh.
  if (!collapse) return counts;
  Counts shown;
  for (auto* entry : Shown()) ++shown.Of(entry->type);
  return shown;
}

// At the default 1280 x 800 the open window starts at y = 800 - (150 + 10) = 640 and is 1280 - 20
// = 1260 wide, which leaves 10 below it. When hidden, the area shrinks to the button that opens
// it.
Rect Self::GuiArea(const Gui& gui) const {
  const auto [rx, ry] = currentResolutionRatio;
  if (isVisible)
    return {WINDOW_MARGIN_X, gui.Screen().y - (windowheight + WINDOW_MARGIN_Y) * ry, gui.Screen().x - 2 * WINDOW_MARGIN_X, windowheight * ry};
  const Vec2 text = Gui::SizeOf(OpenText, Letters * rx);
  return {WINDOW_MARGIN_X, gui.Screen().y - 50 * ry, text.x + 20 * rx, text.y * ry};
}

void Self::OnGUI(Gui& gui) {
  // Must be set before GuiArea, which scales by it.
  currentResolutionRatio = {gui.Screen().x / defaultResolution.x, gui.Screen().y / defaultResolution.y};
  const Rect window = GuiArea(gui);
  if (!isVisible) {
    if (gui.Button(window, OpenText, {White, Letters * currentResolutionRatio.x})) ShowDebug();
    return;
  }
  gui.Box(window, Window);
  const float toolbar = (ButtonHeight + 8) * currentResolutionRatio.y;
  DrawList(gui, {window.x + 4, window.y + toolbar, window.width - 8, window.height - toolbar - 4});
  DrawToolbar(gui, window);
}

void Self::DrawToolbar(Gui& gui, const Rect& window) {
  const auto [rx, ry] = currentResolutionRatio;
  float x = window.x + 4;
  // Each call uses up a slot, so the order of calls is the order on screen. At scale 1 "Hide"
  // starts at x = 14 and "Clear" at 14 + 75 + 10 = 99.
  const auto next = [&, rx = rx, ry = ry](float width) {
    const Rect area{x, window.y + 4 * ry, width, ButtonHeight * ry};
    x += width + Gap;
    return area;
  };
  const auto words = [rx = rx](const Color& color) { return GuiWords{color, Letters * rx}; };
  const auto widthFor = [rx = rx](const char* text) { return Gui::SizeOf(text, Letters * rx).x + 20 * rx; };
  const auto flip = [&](const char* text, bool& flag) {
    if (gui.Button(next(widthFor(text)), text, words(flag ? Green : Red))) flag = !flag;
  };

  if (gui.Button(next(75 * rx), "Hide", words(White))) HideDebug();
  if (gui.Button(next(75 * rx), "Clear", words(White), !entries.empty())) Clear();
  flip("Collapse", collapse);
  flip("Auto Scroll", autoScroll);
  if (gui.Button(next(120 * rx), "Scroll to bottom", words(White))) ScrollToBottom();
  Counts shown = ShownCounts();
  for (auto [type, name] : {std::pair{Log::Level::Info, " Message(s)"}, {Log::Level::Warning, " Warning(s)"}, {Log::Level::Error, " Error(s)"}}) {
    // A reference into the mask, so a tap changes the filter itself. The number on the button
    // ignores the filter and stays visible when the level is off.
    bool& listed = filterLogMask.Flag(type);
    if (gui.Button(next(100 * rx), " " + std::to_string(shown.Of(type)) + name, words(listed ? ColorOf(type) : Grey))) listed = !listed;
  }
  const float line = Gui::SizeOf("X", Letters * rx).y;
  // May leave the valid range; DrawList clamps the offset in the next pass.
  if (gui.RepeatButton(next(50 * rx), "Up", words(White))) scrollPosition.y -= line;
  if (gui.RepeatButton(next(50 * rx), "Down", words(White))) scrollPosition.y += line;
}

void Self::DrawList(Gui& gui, const Rect& area) {
  const float size = Letters * currentResolutionRatio.x, line = Gui::SizeOf("X", size).y;
  const auto heightOf = [line](const std::string& text) { return line * float(1 + std::ranges::count(text, '\n')); };
  std::vector<Entry*> listed = Shown();
  std::erase_if(listed, [this](auto* entry) { return !filterLogMask.Filter(entry->type); });
  float total = 0;
  for (auto* entry : listed) total += heightOf(entry->logSpaced) + (entry->expanded ? heightOf(entry->stacktraceTabed) : 0);
  // With a total of 500 and an area 110 high the offset ends at 390. A list shorter than its area
  // stays at 0.
  scrollPosition.y = Clamp(scrollPosition.y - gui.Dragged(area).y, 0.0f, std::max(0.0f, total - area.height));

  gui.BeginClip(area);
  float y = area.y - scrollPosition.y;
  for (auto* entry : listed) {
    const Rect row{area.x, y, area.width, heightOf(entry->logSpaced)};
    const Rect calls{area.x + Indent, y + row.height, area.width - Indent, entry->expanded ? heightOf(entry->stacktraceTabed) : 0};
    y += row.height + calls.height;
    // y is already at the next row here, so skipped rows still take up their space.
    if (y < area.y || row.y > area.y + area.height) continue;
    const Color& color = ColorOf(entry->type);
    const float tick = line * 0.4f;
    gui.Box({row.x + 2, row.y + (line - tick) / 2, tick, tick}, entry->expanded ? color : color.WithAlpha(0.35f), 2);
    const std::string shown = QX::Base::ConsoleWindow::WithKnownColours(entry->logSpaced);
    gui.Text({row.x + TickWidth, row.y, row.width, row.height}, shown, {color, size, TextAlign::Left, true});
    if (entry->expanded) {
      gui.Box(calls, Inner);
      gui.Text(calls, entry->stacktraceTabed, {color, size, TextAlign::Left});
    }
    // A row cut off by the edge extends beyond the list, so the tap must also lie in the visible
    // area. The new height counts from the next pass.
    if (gui.IsTapped(row) && gui.IsTapped(area)) entry->expanded = !entry->expanded;
  }
  gui.EndClip();
}

}  // namespace QXCommon
