#pragma once
#include <optional>
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"
#include "engine/math/Color.h"

namespace QX::Base {

NAMED_ENUM(WebViewOrientation, FollowApp, Portrait, Landscape)

/// Settings for showing a web page. They must not change while the page is open.
struct QXBaseWebViewConfig {
  struct ToolbarColorConfiguration {
    engine::Color ToolbarTextColor, ToolbarBackgroundColor;
  };
  /// A page can override this in its address, with "webview-orientation=...".
  Base::WebViewOrientation WebViewOrientation = Base::WebViewOrientation::FollowApp;
  engine::Color SafeAreaBorderColor = engine::White;  ///< fills the screen around the page
  bool ShowToolbar = true, UseCustomToolbarOnIOS = false;
  bool LongPressContextMenuEnabled = true;
  bool EnableAndroidBackButton = true;                ///< the back key opens the previous page, or closes the view if there is none
  bool ShowToolbarNavigationButtons = true;
  bool DynamicToolbarNavigationButtons = false;       ///< the page may hide and show the back and forward buttons
  bool ClearCookiesBeforeShow = false, ClearCookiesAfterShow = false;
  bool CleanCacheBeforeShow = false, CleanCacheAfterShow = false;
  bool DisableToolbarForwardButton = false;
  std::string DoneButtonText;                         ///< a translation of "Done" if this is blank
  bool ShowLoadingIndicator = true, CustomAndroidLoadingIndicator = false;
  std::string LoadingIndicatorText;                   ///< a translation of "Loading..." if this is blank
  std::optional<ToolbarColorConfiguration> ToolbarColorConfig;
};

/// The result of a script that was run in a page.
struct QXBaseWebViewJavaScriptPayload {
  std::string Identifier, Data, ResultCode;
};

}  // namespace QX::Base
