#pragma once
#include <climits>
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <utility>

#include "engine/objects/Event.h"
#include "engine/ui/Elements.h"

namespace engine {

class WebPageHost;

/// A web page in a canvas, as large as its rectangle. A finger taps, or draws the page along; the wheel and the keyboard
/// work, too. Pages speak to the game by going to addresses like "vesk://buy?what=hat".
class WebPage : public Graphic, public IPointerClick, public IDragHandler {
  NAMED(WebPage, Graphic, "WebPage")
 public:
  static constexpr const char* MessageScheme = "vesk";
  using Arguments = std::map<std::string, std::string>;
  using ScriptDone = std::function<void(std::string id, std::string result, std::string code)>;  ///< "0" is well
  Event<std::string> OnPageStarted;             ///< address
  Event<int, std::string> OnPageFinished;       ///< HTTP status, address
  Event<int, std::string> OnPageErrorReceived;
  Event<std::string, std::string, Arguments> OnMessageReceived;  ///< as it was sent, its path, its arguments
  Event<> OnClosed;                             ///< the page wants to be closed, or its program ended by itself

  bool Open();                                  ///< false where no pages can be shown
  const std::string& GetUserAgent() const { return userAgent; }  ///< empty until it is known
  void SetUserAgent(const std::string& agent);
  void Load(const std::string& url);
  void Reload();
  void GoBack();
  void GoForward();
  bool CanGoBack() const { return stepsBack > 0; }
  bool CanGoForward() const { return canGoForward; }
  /// For the back key: closes a list of choices that is open, or goes back one page. False when there is nothing left of
  /// either, or when the page has undone the last step by itself, so that nobody is held by it.
  bool StepBack();
  void Evaluate(const std::string& script, ScriptDone done);
  void CleanCookies();
  void CleanCache();
  void SetLongPressMenu(bool on);
  void ShowPage(bool on) { isShown = on; }
  /// Whether somebody has tapped the page since this was asked last. Without that it may open nothing outside.
  bool TakeTouch() { return std::exchange(wasTouched, false); }
  static void SetDebugging(bool on) { isDebugging = on; }

  /// "page:help" is a page that comes with the game, in the player's language where there is one.
  static std::string ResolveAddress(const std::string& url);
  static Arguments ReadArguments(const std::string& message, std::string& path);

  void Update() override;
  void OnDestroy() override;
  void Draw(DrawList& list, const UIRect& rect, const Color& tint) override;
  void OnPointerClick(const PointerData& p) override;
  void OnBeginDrag(const PointerData&) override {}
  void OnDrag(const PointerData& p) override;
  void OnEndDrag(const PointerData&) override {}
  WebPage();
  ~WebPage() override;

 private:
  void Send(std::vector<std::string> words);
  void Hear(const std::vector<std::string>& words);
  void Touch() { wasTouched = true, stepsLeft = INT_MAX; }
  void FitToRect();
  void ForwardKeys();
  Vec2 OnPage(Vec2 screen) const;
  std::unique_ptr<WebPageHost> host;
  std::shared_ptr<Texture> picture;
  std::map<std::string, ScriptDone> scripts;
  std::string userAgent;
  Vec2 size;
  float drawnShare = 1;                         // of its pixels on the screen, along each side
  int scriptNumber = 0, stepsBack = 0;
  int stepsLeft = INT_MAX;                      // before the last StepBack, until somebody goes on from there
  bool canGoForward = false, hasChoices = false, isShown = false, hasNewFrame = false, wasTouched = false;
  static inline bool isDebugging = false;
};

}  // namespace engine
