#pragma once
#include <functional>
#include <memory>
#include <string>
#include <type_traits>

#include "QXBase/popups/QXGenericPopupConfiguration.h"

namespace QX::Base {

/// Messages and questions of the framework, one on the screen at a time; the others wait.
///
///     QXGenericPopupManager::ShowPopup(QXGenericPopupConfiguration("Leave?", "Yes", "No", HeaderIcons::Pobble_Smile, "", true, false),
///                                      [](bool yes) { if (yes) Loop::Quit(); });
class QXGenericPopupManager {
 public:
  using CloseCallback = std::function<void(bool)>;  ///< true: the right button, false: the left one or the back key
  using Action = std::function<void()>;
  using HrefTextTappedCallback = std::function<void(std::string)>;  ///< a link's name; the message stays

  /// Gives the message's number. Nobody is called when it is closed by that.
  template <class Configuration>
  static long long ShowPopup(const Configuration& configuration, CloseCallback closeCallback = {}, Action showCallback = {},
                             HrefTextTappedCallback hrefTextTappedCallback = {}) {
    return SetupPopupAndShow(std::make_shared<Configuration>(configuration), std::move(closeCallback), std::move(showCallback),
                             std::move(hrefTextTappedCallback));
  }
  /// For whoever doesn't care which button it was.
  template <class Configuration, class Closed> requires(std::is_invocable_v<Closed> && !std::is_invocable_v<Closed, bool>)
  static long long ShowPopup(const Configuration& configuration, Closed closeCallback, Action showCallback = {},
                             HrefTextTappedCallback hrefTextTappedCallback = {}) {
    return ShowPopup(configuration, CloseCallback([closed = Action(std::move(closeCallback))](bool) { if (closed) closed(); }),
                     std::move(showCallback), std::move(hrefTextTappedCallback));
  }
  static void ClosePopup(long long popupId);  ///< one that waits is never shown
  static bool IsShowing();

 private:
  static long long SetupPopupAndShow(std::shared_ptr<const QXGenericPopupBaseConfiguration> configuration, CloseCallback closeCallback,
                                     Action showCallback, HrefTextTappedCallback hrefTextTappedCallback);
};

}  // namespace QX::Base
