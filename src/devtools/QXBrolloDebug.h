#pragma once
#include <string>
#include <string_view>
#include <unordered_set>
#include <vector>

#include "devtools/GuiPass.h"
#include "engine/data/Log.h"

namespace QXCommon {

/// Shows the log in a window over the game. Only developers' tools switch it on.
class QXBrolloDebug {
 public:
  static void EnableDebugging();
  static void DisableDebugging();
  static bool IsDebugEnabled();
};

/// The log window at the lower edge of the screen. It can filter lines, join repeated ones, and show the call stack of each.
class QXBrolloDebugConsole : public GuiPass {
  NAMED(QXBrolloDebugConsole, GuiPass, "QXCommon.QXBrolloDebugConsole")
 public:
  static constexpr int maxEntries = 1000, windowheight = 150;  ///< the height is in pixels, on a screen of size `defaultResolution`
  static constexpr float WINDOW_MARGIN_X = 10, WINDOW_MARGIN_Y = 10;
  static constexpr Vec2 defaultResolution{1280, 800};

  struct LogMask {
    bool message = false, warning = false, error = false;
    bool Filter(Log::Level type) const { return const_cast<LogMask*>(this)->Flag(type); }
    bool& Flag(Log::Level type) { return type == Log::Level::Info ? message : type == Log::Level::Warning ? warning : error; }
  };
  struct Entry {
    std::string key, log, logSpaced, stacktrace, stacktraceTabed;
    Log::Level type = Log::Level::Info;
    bool expanded = false;
    Entry() = default;
    Entry(std::string text, std::string calls, Log::Level level);
  };
  /// Collects entries, but leaves out repeated ones.
  class CollapsedEntries {
   public:
    void Add(Entry& entry) { if (keys.insert(entry.key).second) list.push_back(&entry); }
    const std::vector<Entry*>& List() const { return list; }

   private:
    std::unordered_set<std::string_view> keys;
    std::vector<Entry*> list;
  };
  struct Counts {
    int message = 0, warning = 0, error = 0;
    int& Of(Log::Level type) { return type == Log::Level::Info ? message : type == Log::Level::Warning ? warning : error; }
  };

  static QXBrolloDebugConsole* Instance() { return instance; }
  bool collapse = false, autoScroll = true, isVisible = true;
  LogMask captureLogMask{true, false, true}, filterLogMask{true, false, true}, autoShowOnLogMask{false, false, true};

  void ShowDebug() { isVisible = true; }
  void HideDebug() { isVisible = false; }
  void Clear();
  void ScrollToBottom();
  void CaptureLog(const std::string& log, const std::string& stacktrace, Log::Level type);
  const std::vector<Entry>& Entries() const { return entries; }
  const Counts& Stored() const { return counts; }  ///< number of stored lines of each level
  Counts ShownCounts();                            ///< returns the numbers on the filter buttons; collapsed lines count once

  void Awake() override;
  void OnDestroy() override;
  void OnGUI(Gui& gui) override;
  Rect GuiArea(const Gui& gui) const override;

 private:
  std::vector<Entry*> Shown();
  void DrawToolbar(Gui& gui, const Rect& window);
  void DrawList(Gui& gui, const Rect& area);
  std::vector<Entry> entries;
  Counts counts;
  Vec2 scrollPosition, currentResolutionRatio{1, 1};
  static inline Ref<QXBrolloDebugConsole> instance;
};

}  // namespace QXCommon
