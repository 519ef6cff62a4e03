/*
 * Shows a web page that a host draws, and talks with that host in short lists of words. Calls,
 * taps, keys and scrolling go out through Send(), which drops them while there is no host, so
 * Open() has to succeed first. Update() reads the answers, and HandleLine() turns them into stored
 * state or events. A "frame" line only sets a flag; the pixels are fetched once at the end of the
 * step, however many such lines came.
 */
#include "engine/web/WebPage.h"

#include <glib.h>

#include <algorithm>
#include <cmath>
#include <utility>

#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/data/Numbers.h"
#include "engine/drawing/DrawList.h"
#include "engine/platform/Input.h"
#include "engine/platform/Platform.h"
#include "engine/web/WebPageHost.h"
#include "engine/web/WebPageLines.h"

namespace engine {
namespace {

// Decodes the text of an address: "a%20b+c" becomes "a b c". A percent sign without two hex digits
// after it is kept as it is.
std::string Decoded(std::string_view text) {
  std::string out;
  // Setting bit 32 turns capital letters into small ones, so 'F' and 'f' both give 15. Other
  // characters give -1.
  const auto digit = [](char c) { return c >= '0' && c <= '9' ? c - '0' : (c | 32) >= 'a' && (c | 32) <= 'f' ? (c | 32) - 'a' + 10 : -1; };
  for (size_t i = 0; i < text.size(); ++i)
    if (text[i] == '%' && i + 2 < text.size() && digit(text[i + 1]) >= 0 && digit(text[i + 2]) >= 0)
      out += static_cast<char>(digit(text[i + 1]) * 16 + digit(text[i + 2])), i += 2;
    else out += text[i] == '+' ? ' ' : text[i];
  return out;
}

}  // namespace

WebPage::WebPage() = default;
WebPage::~WebPage() = default;

// Turns "page:help" into the address of help.nb.html in the pages folder if the language is "nb"
// and that file exists, or else of help.html. Other addresses are returned unchanged.
std::string WebPage::ResolveAddress(const std::string& url) {
  constexpr std::string_view own = "page:";
  if (!url.starts_with(own)) return url;
  const std::string name = url.substr(own.size()), folder = Resources::Folder() + "pages/";
  // Without dots and slashes, a name can't lead out of the pages folder.
  if (name.empty() || name.find_first_not_of("abcdefghijklmnopqrstuvwxyz-") != name.npos) return "about:blank";
  std::string language = Platform::Current().Language();
  if (language == "no" || language == "nn") language = "nb";  // all forms of Norwegian share one page
  const std::string translated = folder + name + "." + language + ".html";
  // GLib returns null if it can't convert the path. Otherwise the string belongs to the caller,
  // and g_free() accepts both.
  char* address = g_filename_to_uri((Files::Exists(translated) ? translated : folder + name + ".html").c_str(), nullptr, nullptr);
  const std::string page = address ? address : "about:blank";
  g_free(address);
  return page;
}

// Splits what follows the scheme: "buy/?item=3&name=a%20b" gives the path "buy" and the arguments
// item = "3" and name = "a b". Parts without an equals sign are left out, and of two equal names
// the last one counts.
WebPage::Arguments WebPage::ReadArguments(const std::string& message, std::string& path) {
  const std::string start = std::string(MessageScheme) + "://";
  const std::string said = message.starts_with(start) ? message.substr(start.size()) : message;
  const size_t question = said.find('?');
  path = said.substr(0, question);
  while (path.ends_with('/')) path.pop_back();
  Arguments arguments;
  for (size_t at = question; at != said.npos;) {
    const size_t end = said.find('&', at + 1);
    const std::string pair = said.substr(at + 1, end == said.npos ? end : end - at - 1);
    // Decoded only after splitting, so that an encoded "&" or "=" can be part of a value.
    if (const size_t equals = pair.find('='); equals != pair.npos) arguments[Decoded(pair.substr(0, equals))] = Decoded(pair.substr(equals + 1));
    at = end;
  }
  return arguments;
}

bool WebPage::Open() {
  if (!host) host = WebPageHost::Start();
  if (host && isDebugging) Send({"inspect"});
  return host != nullptr;
}

void WebPage::Send(std::vector<std::string> words) { if (host) host->Send(words); }
void WebPage::SetUserAgent(const std::string& agent) { Send({"agent", agent}); }
void WebPage::Load(const std::string& url) {
  // Lets the next StepBack() pass whatever its count is, as a newly loaded page starts a new way
  // back.
  lastStepsBack = INT_MAX;
  FitToRect();
  Send({"load", ResolveAddress(url)});
}
void WebPage::Reload() { Send({"reload"}); }
void WebPage::GoBack() { Send({"back"}); }
void WebPage::GoForward() {
  lastStepsBack = INT_MAX;
  Send({"forward"});
}
// Closes an open choice first, then goes back page by page. Returns false if nothing is left or if
// the count hasn't dropped since the last call. For example, 2 pages and a choice count as 3, then
// 2. If a page then sends the user forward again, the count is 2 once more and the call is
// refused, so the caller isn't caught in a loop.
bool WebPage::StepBack() {
  const int steps = stepsBack + hasChoices;
  if (steps == 0 || steps >= std::exchange(lastStepsBack, steps)) return false;
  if (std::exchange(hasChoices, false)) Send({"unchoose"});
  else --stepsBack, GoBack();
  return true;
}
void WebPage::CleanCookies() { Send({"cookies"}); }
void WebPage::CleanCache() { Send({"cache"}); }
void WebPage::SetLongPressMenu(bool on) { Send({"menu", on ? "1" : "0"}); }
// Keeps the callback under a running number, which the host sends back in its "result" line.
void WebPage::Evaluate(const std::string& script, ScriptDone done) {
  const std::string id = std::to_string(++scriptNumber);
  scripts[id] = std::move(done);
  Send({"script", id, script});
}

void WebPage::Update() {
  Graphic::Update();
  if (!host) return;
  // Handlers called by HandleLine() may destroy this page or close its host, so both are checked
  // before each line and after the loop.
  const Ref<WebPage> self = this;
  constexpr int mostLines = 64;  // lines read per step; a page that never stops sending must not block the game
  for (int i = 0; i < mostLines && self && host; ++i) {
    const auto words = host->Receive();
    if (!words) break;
    HandleLine(*words);
  }
  if (!self || !host) return;
  // Checked after reading, so that lines read in this step are still handled. The host is released
  // before OnClosed(), and nothing touches the page after that handler.
  if (host->IsGone()) {
    host.reset();
    return OnClosed();
  }
  // A hidden page still handles its messages. Its `hasNewFrame` stays set, so the picture is
  // fetched when it is shown again.
  if (!isShown) return;
  FitToRect();
  ForwardKeys();
  if (std::exchange(hasNewFrame, false)) {
    Pixels pixels = host->Frame();
    if (!pixels.Empty()) picture = Texture::Create(std::move(pixels));
  }
}

void WebPage::HandleLine(const std::vector<std::string>& words) {
  // Missing words read as empty, so short lines need no checks below.
  const auto word = [&](size_t i) { return i < words.size() ? words[i] : std::string(); };
  const std::string what = word(0);
  if (what == "frame") hasNewFrame = true;
  else if (what == "agent") userAgent = word(1);
  else if (what == "started") OnPageStarted(word(1));
  else if (what == "finished") OnPageFinished(Numbers::Read<int>(word(1)).value_or(0), word(2));
  else if (what == "failed") OnPageErrorReceived(Numbers::Read<int>(word(1)).value_or(0), word(2));
  else if (what == "history") stepsBack = Numbers::Read<int>(word(1)).value_or(0), canGoForward = word(2) == "1";
  else if (what == "choices") hasChoices = word(1) == "1";
  else if (what == "closed") OnClosed();
  else if (what == "refused" && word(1).starts_with("mailto:") && TryConsumeTap()) Platform::Current().OpenUrl(word(1));
  else if (what == "message") {
    std::string path;
    const Arguments arguments = ReadArguments(word(1), path);
    OnMessageReceived(word(1), path, arguments);
  } else if (what == "result") {
    // Taken out of the map before the call, so each callback runs at most once and may itself call
    // Evaluate(). An unknown number gives an empty result.
    auto script = scripts.extract(word(1));
    if (script && script.mapped()) script.mapped()(word(1), word(3), word(2));
  }
}

/// Fits the page to its rectangle on the screen. Its text gets as large as the game's own. Very large pages are drawn with fewer
/// pixels than the screen has.
void WebPage::FitToRect() {
  auto* rect = Get<UIRect>();
  const Rect seen = rect->ScreenRect();
  const Vec2 now{std::round(seen.width), std::round(seen.height)};
  if (now == size || now.x < 1 || now.y < 1) return;
  size = now;
  constexpr float most = WebPageFrame::MostPixels, mostInAll = WebPageFrame::MostInAll;
  // The share applies to both sides, so the area shrinks by its square, hence the root: a page
  // with four times the permitted area gets 0.5.
  drawnShare = std::min({1.0f, most / size.x, most / size.y, std::sqrt(mostInAll / (size.x * size.y))});
  const float zoom = rect->InCanvas() ? rect->InCanvas()->ScaleFactor() : 1;
  // The zoom shrinks along with the pixels, because Draw() stretches the picture to the full
  // rectangle. A zoom of 2 with a share of 0.5 is sent as 1.
  Send({"size", std::to_string(int(size.x * drawnShare)), std::to_string(int(size.y * drawnShare)), Numbers::Write(std::max(zoom, 1.0f) * drawnShare)});
}

void WebPage::ForwardKeys() {
  if (!Input::TypedText().empty()) Send({"type", Input::TypedText()});
  static constexpr std::pair<Key, const char*> keys[] = {
      {Key::Backspace, "BackSpace"}, {Key::Delete, "Delete"}, {Key::Enter, "Return"}, {Key::Tab, "Tab"}, {Key::Left, "Left"},
      {Key::Right, "Right"}, {Key::Up, "Up"}, {Key::Down, "Down"}, {Key::Home, "Home"}, {Key::End, "End"}};
  for (auto& [key, name] : keys) if (Input::WasPressed(key)) Send({"key", name});
  if (Input::WasPressed(Key::Enter)) Touch();
  if (Input::Wheel() == 0) return;
  const Vec2 at = ToPage(Input::MousePosition());
  Send({"scroll", Numbers::Write(at.x), Numbers::Write(at.y), "0", Numbers::Write(-Input::Wheel())});
}

// Screen positions count upwards, page positions downwards from the top edge. For a rectangle at
// {100, 50} that is 400 high, the point {150, 400} becomes {50, 50}, or {25, 25} with a share of
// 0.5.
Vec2 WebPage::ToPage(Vec2 screen) const {
  const Rect seen = Get<UIRect>()->ScreenRect();
  return Vec2{screen.x - seen.x, seen.y + seen.height - screen.y} * drawnShare;
}
void WebPage::OnPointerClick(const PointerData& p) {
  Touch();
  const Vec2 at = ToPage(p.position);
  Send({"tap", Numbers::Write(at.x), Numbers::Write(at.y)});
}
void WebPage::OnDrag(const PointerData& p) {
  // Number of pixels that the browser scrolls for one step of a mouse wheel, on a page of this width or height.
  const auto pixelsPerTurn = [](float side) { return std::pow(std::max(side, 1.0f), 2.0f / 3); };
  const Vec2 at = ToPage(p.position);
  const Vec2 by = p.delta * drawnShare;
  // Converts pixels to wheel steps: on a page 1000 pixels wide, one step is 100 pixels, so a drag
  // by 50 is half a step. Only the horizontal part is negated, as the vertical axes of screen and
  // page already run in opposite directions.
  Send({"scroll", Numbers::Write(at.x), Numbers::Write(at.y), Numbers::Write(-by.x / pixelsPerTurn(size.x * drawnShare)),
        Numbers::Write(by.y / pixelsPerTurn(size.y * drawnShare))});
}

void WebPage::Draw(DrawList& list, const UIRect& rect, const Color& tint) {
  if (isShown && picture) list.AddTexture(*picture, rect.LocalRect(), rect.Owner().World(), tint);
}

void WebPage::OnDestroy() { host.reset(); }

}  // namespace engine
