#pragma once
#include "common/Prelude.h"

namespace QX::Base {

struct IQXBaseConnectionTime;

/// Shows that the game is connecting, if the build's settings want that. At first, QXStarter still covers it.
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
