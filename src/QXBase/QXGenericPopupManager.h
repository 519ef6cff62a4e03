#pragma once
#include <deque>
#include <functional>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// Questions and messages of the framework, one at a time; the others wait.
class QXGenericPopupManager {
 public:
  struct Popup {
    std::string title, text;
    std::vector<std::string> buttons;
    std::function<void(int)> done;  ///< which button, from 0
  };
  static void Show(Popup popup);
  static bool IsShowing() { return showing; }
  static void ResetStatics();

 private:
  static void ShowNext();
  static inline std::deque<Popup> waiting;
  static inline bool showing = false;
};

}  // namespace QX::Base
