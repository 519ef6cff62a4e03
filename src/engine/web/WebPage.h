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

/// A web page in a canvas, as large as its rectangle. A finger can tap and scroll it; mouse wheel and keyboard work, too. A page
/// sends a message to the game by opening an address such as "vesk://buy?what=hat".
class WebPage : public Graphic, public IPointerClick, public IDragHandler {
  NAMED(WebPage, Graphic, "WebPage")
 public:
  static constexpr const char* MessageScheme = "vesk";
  using Arguments = std::map<std::string, std::string>;
  using ScriptDone = std::function<void(std::string id, std::string result, std::string code)>;  ///< code "0": no error
  Event<std::string> OnPageStarted;             ///< the page's address
  Event<int, std::string> OnPageFinished;       ///< HTTP status, the page's address
  Event<int, std::string> OnPageErrorReceived;
  Event<std::string, std::string, Arguments> OnMessageReceived;  ///< the whole message, its path, its arguments
  Event<> OnClosed;                             ///< the page asks to be closed, or the program that shows it has ended

  bool Open();                                  ///< false if web pages can't be shown here
  const std::string& GetUserAgent() const { return userAgent; }  ///< empty until the browser has reported it
  void SetUserAgent(const std::string& agent);
  void Load(const std::string& url);
  void Reload();
  void GoBack();
  void GoForward();
  bool CanGoBack() const { return stepsBack > 0; }
  bool CanGoForward() const { return canGoForward; }
  /// Handles the back key: closes an open list of choices, or else goes back one page. Returns false if that is impossible, or if
  /// the page keeps sending the user forward again.
  bool StepBack();
  void Evaluate(const std::string& script, ScriptDone done);
  void CleanCookies();
  void CleanCache();
  void SetLongPressMenu(bool on);
  void ShowPage(bool on) { isShown = on; }
  /// Returns true if the user has tapped the page or pressed Enter since the last call. Without that, the page may not open
  /// anything outside of the game.
  bool TryConsumeTap() { return std::exchange(wasTouched, false); }
  static void SetDebugging(bool on) { isDebugging = on; }

  /// Returns the address to load. "page:help" stands for a page that comes with the game, in the user's language if possible.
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
  void HandleLine(const std::vector<std::string>& words);
  void Touch() { wasTouched = true, lastStepsBack = INT_MAX; }
  void FitToRect();
  void ForwardKeys();
  Vec2 ToPage(Vec2 screen) const;
  std::unique_ptr<WebPageHost> host;
  std::shared_ptr<Texture> picture;
  std::map<std::string, ScriptDone> scripts;
  std::string userAgent;
  Vec2 size;
  float drawnShare = 1;                         // drawn pixels for each pixel of the screen, along each side
  int scriptNumber = 0, stepsBack = 0;
  // Possible steps back at the last StepBack(). If there aren't fewer now, the page has sent the user forward. INT_MAX: the page was
  // used since.
  int lastStepsBack = INT_MAX;
  bool canGoForward = false, hasChoices = false, isShown = false, hasNewFrame = false, wasTouched = false;
  static inline bool isDebugging = false;
};

}  // namespace engine
