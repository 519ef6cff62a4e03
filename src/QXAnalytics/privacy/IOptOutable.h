#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Analytics {

/// A counting service that grown-ups can leave. Whoever isn't out yet answers OptOut with one of the two events.
struct IOptOutable {
  virtual ~IOptOutable() = default;
  Event<IOptOutable*> OnOptOutSucceed, OnOptOutFailed;
  virtual bool IsOptedOut() const = 0;
  virtual void OptOut() = 0;
  virtual std::string ServiceClassName() const = 0;  ///< for the log
};

}  // namespace QX::Analytics
