#pragma once
#include <string>

#include "QXBase/connection/ConnectionPopupConfig.h"
#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Tells whether a service is online, and how long connecting took.
struct ConnectionResult {
  const bool IsOnline;
  const int ConnectionTime;  ///< in seconds
};

/// A service that connects when the program starts. It reports once whether it is online.
struct IConnectionInterface {
  virtual ~IConnectionInterface() = default;
  Event<IConnectionInterface*> OnReadyToGoOnline;
  Event<std::string> OnConnectionErrorOccurred;
  Event<IConnectionInterface*, const TryAgainConnectionPopupConfig&> OnTryAgainPopupRequested;
  Event<IConnectionInterface*, std::string> OnFailedToConnectOnline;           ///< raised with the reason
  /// Requests an analytics event with this name. The event will contain the seconds since the backend's configuration arrived.
  Event<std::string> OnConnectionDurationAfterBackendDataEventRequested;
  virtual std::string TargetModuleKey() const = 0;
};

}  // namespace QX::Base
