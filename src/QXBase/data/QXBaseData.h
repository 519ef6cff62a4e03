#pragma once
#include <string>

#include "QXBase/data/QXBaseRuntimeCoreData.h"

namespace QX::Base {

/// Reads how the framework is set up for this build. Each reader has a tree of its own.
class QXBaseData {
 public:
  static constexpr const char* BaseRuntimeDataResource = "QXBaseRuntimeData";
  std::string jsonData;
  QXBaseRuntimeCoreData coreData;

  /// Everything stands at its default where the file says nothing.
  const QXBaseRuntimeCoreData& GetRuntimeCoreData();
  /// For a device that has an identifier for advertisers.
  void OnRequestAdvertisingIdentifierComplete(const std::string& advertisingId, bool trackingEnabled,
                                              const std::string& errorMsg);

 private:
  void ReadDeviceInformationData();
};

}  // namespace QX::Base
