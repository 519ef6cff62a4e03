#pragma once
#include <functional>
#include <memory>
#include <string>
#include <type_traits>

#include "QXBase/popups/QXGenericPopupConfiguration.h"

namespace QX::Base {

/// Shows messages and questions of the framework. While one is open, others wait.
///
///     QXGenericPopupManager::ShowPopup(QXGenericPopupConfiguration("Leave?", "Yes", "No", HeaderIcons::Pobble_Smile, "", true, false),
///                                      [](bool yes) { if (yes) Loop::Quit(); });
class QXGenericPopupManager {
 public:
  /// Gets true for the button with RightButtonText, and false for the other one or the back key.
  using CloseCallback = std::function<void(bool)>;
  using Action = std::function<void()>;
  /// Gets the name of the tapped link. The popup stays open.
  using HrefTextTappedCallback = std::function<void(std::string)>;

  /// Returns the popup's number for ClosePopup. A popup that is closed by ClosePopup doesn't call `closeCallback`.
  template <class Configuration>
  static long long ShowPopup(const Configuration& configuration, CloseCallback closeCallback = {}, Action showCallback = {},
                             HrefTextTappedCallback hrefTextTappedCallback = {}) {
    return SetupPopupAndShow(std::make_shared<Configuration>(configuration), std::move(closeCallback), std::move(showCallback),
                             std::move(hrefTextTappedCallback));
  }
  /// For callbacks that don't use the answer.
  template <class Configuration, class Closed> requires(std::is_invocable_v<Closed> && !std::is_invocable_v<Closed, bool>)
  static long long ShowPopup(const Configuration& configuration, Closed closeCallback, Action showCallback = {},
                             HrefTextTappedCallback hrefTextTappedCallback = {}) {
    return ShowPopup(configuration, CloseCallback([closed = Action(std::move(closeCallback))](bool) { if (closed) closed(); }),
                     std::move(showCallback), std::move(hrefTextTappedCallback));
  }
  static void ClosePopup(long long popupId);  ///< also removes a popup that waits to be shown
  static bool IsShowing();

 private:
  static long long SetupPopupAndShow(std::shared_ptr<const QXGenericPopupBaseConfiguration> configuration, CloseCallback closeCallback,
                                     Action showCallback, HrefTextTappedCallback hrefTextTappedCallback);
};

}  // namespace QX::Base
