#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Hands texts and files to the device, for people to send on. How that went is only logged.
class QXBaseNativeSharing : public Component {
  DESCRIBED(QXBaseNativeSharing, Component, "QX.Base.QXBaseNativeSharing")
 public:
  static QXBaseNativeSharing& Instance();
  void Share(const std::string& data);
  void ShareFiles(const std::vector<std::string>& filePaths);
  // By the device's plug-in.
  void OnSharingComplete(const std::string& msg);
  void OnSharingFailed(const std::string& msg);

 private:
  static inline Ref<QXBaseNativeSharing> instance;
};

}  // namespace QX::Base
