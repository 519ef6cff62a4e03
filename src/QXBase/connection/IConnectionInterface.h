#pragma once
#include <string>

#include "QXBase/connection/ConnectionPopupConfig.h"
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// How connecting went, for services that pass it on.
struct ConnectionResult {
  const bool IsOnline;
  const int ConnectionTime;  ///< seconds
};

/// A service that must come online at the start, as the connection manager sees it. It reports once whether it
/// did.
struct IConnectionInterface {
  virtual ~IConnectionInterface() = default;
  Event<IConnectionInterface*> OnReadyToGoOnline;
  Event<std::string> OnConnectionErrorOccurred;
  Event<IConnectionInterface*, const TryAgainConnectionPopupConfig&> OnTryAgainPopupRequested;
  Event<IConnectionInterface*, std::string> OnFailedToConnectOnline;           ///< the reason
  Event<std::string> OnConnectionDurationAfterBackendDataEventRequested;       ///< the name of the event to count
  virtual std::string TargetModuleKey() const = 0;
};

}  // namespace QX::Base
