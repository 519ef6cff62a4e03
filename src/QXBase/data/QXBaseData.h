#pragma once
#include <string>

#include "QXBase/data/QXBaseRuntimeCoreData.h"

namespace QX::Base {

/// Reads the framework's settings for this build from a file.
class QXBaseData {
 public:
  static constexpr const char* BaseRuntimeDataResource = "QXBaseRuntimeData";
  std::string jsonData;
  QXBaseRuntimeCoreData coreData;

  /// Parses the settings file at each call. Missing fields get their defaults.
  const QXBaseRuntimeCoreData& GetRuntimeCoreData();
  /// To be called on devices that have an advertising identifier.
  void OnRequestAdvertisingIdentifierComplete(const std::string& advertisingId, bool trackingEnabled,
                                              const std::string& errorMsg);

 private:
  void ReadDeviceInformationData();
};

}  // namespace QX::Base
