/*
 * Finds out which orientation a page needs and has the orientation controller turn the screen. The
 * address is asked first, then the settings; if neither has a wish, the screen stays as it is.
 * OrientAppForWebView turns before the page is shown, and Close turns back to the orientation that
 * the constructor stored. Both report through a callback, which runs within the call itself if no
 * turn is requested.
 */
#include "QXBase/webview/QXBaseWebViewOrientationHelper.h"

#include "QXBase/utilities/IsBlank.h"
#include "QXBase/web/UrlText.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "common/logging/QXLogger.h"
#include "engine/data/LetterCase.h"
#include "engine/data/Numbers.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

bool IsLandscape(ScreenOrientation o) { return o == ScreenOrientation::LandscapeLeft || o == ScreenOrientation::LandscapeRight; }
bool IsPortrait(ScreenOrientation o) { return o == ScreenOrientation::Portrait || o == ScreenOrientation::PortraitUpsideDown; }

/// Reads an orientation from its name, in upper or lower case, or from its number.
std::optional<WebViewOrientation> ReadOrientation(const std::string& text) {
  for (auto& member : EnumOf(WebViewOrientation()).members)
    if (LowerCase(member.name) == LowerCase(text)) return static_cast<WebViewOrientation>(member.value);
  const auto number = engine::Numbers::Read<int>(text);
  return number ? std::optional(static_cast<WebViewOrientation>(*number)) : std::nullopt;
}

}  // namespace

using Helper = QXBaseWebViewOrientationHelper;

// Close returns to this orientation, so the helper must be created before the screen is turned for
// the page.
Helper::QXBaseWebViewOrientationHelper() : defaultScreenOrientation(Platform::Current().Orientation()) {}

// The first parameter with the right name decides, even if its value can't be read. In
// "?x=1&WebView-Orientation=landscape", the part "x=1" is skipped and the next one gives
// Landscape. FollowApp is also the answer if the address has no usable wish.
WebViewOrientation Helper::GetWebViewOrientationFromUrl(const std::string& url) {
  const size_t question = url.find('?');
  if (IsBlank(url) || question == url.npos) return WebViewOrientation::FollowApp;
  // The query ends at a second "?". If there is none, the length comes out far too large, and
  // substr cuts it to the end of the text.
  const std::string query = url.substr(question + 1, url.find('?', question + 1) - question - 1);
  for (size_t at = 0; at <= query.size();) {
    const size_t end = std::min(query.find('&', at), query.size());
    const std::string part = query.substr(at, end - at);
    at = end + 1;
    const size_t equals = part.find('=');
    if (equals == part.npos || LowerCase(FormDecoded(part.substr(0, equals))) != WebViewOrientationUrlParameter) continue;
    // The value ends at a second "=" in the same way, so "portrait=x" is read as "portrait".
    const auto wanted = ReadOrientation(FormDecoded(part.substr(equals + 1, part.find('=', equals + 1) - equals - 1)));
    if (!wanted) {
      QXLogger::LogError(ClassName, "Failed to parse orientation in url: " + url);
      return WebViewOrientation::FollowApp;
    }
    QXLogger::Log(ClassName, "WebView will follow orientation from url: " + NameOf(*wanted));
    return *wanted;
  }
  return WebViewOrientation::FollowApp;
}

// Fills `target` and returns true if no turn is needed. FollowApp from the address lets the
// settings decide, so an address can't use it to override a configured orientation.
bool Helper::HasCorrectionOrientationForWebView(const std::string& url, const QXBaseWebViewConfig& config, WebViewOrientation& target) const {
  target = GetWebViewOrientationFromUrl(url);
  if (target == WebViewOrientation::FollowApp && config.WebViewOrientation != WebViewOrientation::FollowApp) {
    target = config.WebViewOrientation;
    QXLogger::Log(ClassName, "WebView will follow locally configured orientation: " + NameOf(target));
  }
  switch (target) {
    case WebViewOrientation::FollowApp: return true;
    // Portrait upside down doesn't count and leads to a turn, whereas either landscape side is
    // accepted.
    case WebViewOrientation::Portrait: return defaultScreenOrientation == ScreenOrientation::Portrait;
    case WebViewOrientation::Landscape: return IsLandscape(defaultScreenOrientation);
  }
  return false;
}

void Helper::OrientAppForWebView(const std::string& url, const QXBaseWebViewConfig& config, Done done) {
  WebViewOrientation target;
  // `target` is set by the second check only. It may stay unset if the first is true, as it isn't
  // read then.
  if (QXBaseWebViewSupportChecker::ShouldIgnoreRotationOnDevice() || HasCorrectionOrientationForWebView(url, config, target)) return done();
  // FollowApp doesn't get this far, since the check above accepts it. The last case is for a
  // number that stands for no member, and keeps the current orientation.
  const auto to = target == WebViewOrientation::Portrait    ? ScreenOrientation::Portrait
                  : target == WebViewOrientation::Landscape ? ScreenOrientation::LandscapeLeft
                                                            : Platform::Current().Orientation();
  QXBaseOrientationController::Instance().ChangeOrientation(to, std::move(done), RotationChangeExtraConfig);
}

void Helper::Close(Done done) {
  const auto now = Platform::Current().Orientation();
  // Either side of the same kind counts as back. A view opened in LandscapeLeft and closed in
  // LandscapeRight stays there instead of turning by 180 degrees.
  const bool isBack = (IsLandscape(defaultScreenOrientation) && IsLandscape(now)) || (IsPortrait(defaultScreenOrientation) && IsPortrait(now));
  if (QXBaseWebViewSupportChecker::ShouldIgnoreRotationOnDevice()) return done();
  // ChangeOrientation also cancels a turn that hasn't happened yet. So it is called even if `isBack` is true.
  QXBaseOrientationController::Instance().ChangeOrientation(isBack ? now : defaultScreenOrientation, std::move(done), RotationChangeExtraConfig);
}

}  // namespace QX::Base
