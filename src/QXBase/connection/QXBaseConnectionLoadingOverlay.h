#pragma once
#include "common/Prelude.h"

namespace QX::Base {

struct IQXBaseConnectionTime;

/// Shows a popup while the game connects, if the build's settings want that. At first, the start screen covers the popup.
class QXBaseConnectionLoadingOverlay {
 public:
  explicit QXBaseConnectionLoadingOverlay(const IQXBaseConnectionTime& time) : time(time) {}
  ~QXBaseConnectionLoadingOverlay();
  void Initialize();
  void ShowConnectionLoadingOverlay();
  void CloseConnectionLoadingOverlay();

 private:
  void HandleOnReleaseStart();
  const IQXBaseConnectionTime& time;
  bool isEnabled = false, isVisible = false;
  int visibleSince = 0;
};

}  // namespace QX::Base
