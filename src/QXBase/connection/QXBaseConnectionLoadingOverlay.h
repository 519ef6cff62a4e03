#pragma once
#include "common/Prelude.h"

namespace QX::Base {

struct IQXBaseConnectionTime;

/// Shows that we are connecting, where the build wants that. People see it from the moment the starter leaves.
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
