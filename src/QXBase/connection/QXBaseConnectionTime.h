#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// Measures how long connecting takes, in whole seconds.
struct IQXBaseConnectionTime {
  virtual ~IQXBaseConnectionTime() = default;
  virtual int ConnectionDuration() const = 0;
  virtual int TimeSinceBackendDataReceived() const = 0;
  virtual int BackendDataFetchingDuration() const = 0;  ///< 0 until the backend's configuration has been fetched
  virtual void Initialize() = 0;
  virtual void StartTrackingConnection() = 0;
  virtual void StopTrackingConnection() = 0;
  virtual void HandleOnBackendDataFetched() = 0;
};

class QXBaseConnectionTime : public IQXBaseConnectionTime {
 public:
  /// The object that was initialised last, or null.
  static QXBaseConnectionTime* Instance() { return instance; }
  ~QXBaseConnectionTime() override;
  int ConnectionDuration() const override;
  int TimeSinceBackendDataReceived() const override { return ConnectionDuration() - backendDataFetchingDuration; }
  int BackendDataFetchingDuration() const override { return backendDataFetchingDuration; }
  void Initialize() override;
  void StartTrackingConnection() override;
  void StopTrackingConnection() override;
  void HandleOnBackendDataFetched() override { backendDataFetchingDuration = ConnectionDuration(); }

 private:
  double Running() const;
  // In seconds. `started` is the time when measuring began, or -1. `elapsed` is the sum of earlier measurements.
  double started = -1, elapsed = 0;
  int backendDataFetchingDuration = 0;
  static inline QXBaseConnectionTime* instance = nullptr;
};

}  // namespace QX::Base
