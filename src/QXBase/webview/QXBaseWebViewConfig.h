#pragma once
#include <optional>
#include <string>

#include "common/NamedEnum.h"
#include "common/Prelude.h"
#include "engine/math/Color.h"

namespace QX::Base {

NAMED_ENUM(WebViewOrientation, FollowApp, Portrait, Landscape)

/// How one page is shown. It must not change while the view is open.
struct QXBaseWebViewConfig {
  struct ToolbarColorConfiguration {
    engine::Color ToolbarTextColor, ToolbarBackgroundColor;
  };
  Base::WebViewOrientation WebViewOrientation = Base::WebViewOrientation::FollowApp;  ///< unless the address says "webview-orientation=..."
  engine::Color SafeAreaBorderColor = engine::White;  ///< around the page
  bool ShowToolbar = true, UseCustomToolbarOnIOS = false;
  bool LongPressContextMenuEnabled = true;
  bool EnableAndroidBackButton = true;                ///< leads back through the pages
  bool ShowToolbarNavigationButtons = true;
  bool DynamicToolbarNavigationButtons = false;       ///< pages may hide and show them
  bool ClearCookiesBeforeShow = false, ClearCookiesAfterShow = false;
  bool CleanCacheBeforeShow = false, CleanCacheAfterShow = false;
  bool DisableToolbarForwardButton = false;
  std::string DoneButtonText;                         ///< blank: "Done"
  bool ShowLoadingIndicator = true, CustomAndroidLoadingIndicator = false;
  std::string LoadingIndicatorText;                   ///< blank: "Loading..."
  std::optional<ToolbarColorConfiguration> ToolbarColorConfig;
};

/// What a script in a page answered.
struct QXBaseWebViewJavaScriptPayload {
  std::string Identifier, Data, ResultCode;
};

}  // namespace QX::Base
