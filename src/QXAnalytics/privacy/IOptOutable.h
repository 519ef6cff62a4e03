#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Analytics {

/// An analytics service from which grown-ups can opt out. OptOut raises one of the events, immediately or later, unless the user
/// has already opted out.
struct IOptOutable {
  virtual ~IOptOutable() = default;
  Event<IOptOutable*> OnOptOutSucceed, OnOptOutFailed;
  virtual bool IsOptedOut() const = 0;
  virtual void OptOut() = 0;
  virtual std::string ServiceClassName() const = 0;  ///< for the log
};

}  // namespace QX::Analytics
