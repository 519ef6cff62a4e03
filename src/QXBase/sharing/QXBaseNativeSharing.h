#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Lets the user send texts and files to others. On a PC, this only copies texts to the clipboard. Success and failure are logged.
class QXBaseNativeSharing : public Component {
  DESCRIBED(QXBaseNativeSharing, Component, "QX.Base.QXBaseNativeSharing")
 public:
  static QXBaseNativeSharing& Instance();
  void Share(const std::string& data);
  void ShareFiles(const std::vector<std::string>& filePaths);
  // Called when sharing has ended. On phones, a plug-in calls these functions.
  void OnSharingComplete(const std::string& msg);
  void OnSharingFailed(const std::string& msg);

 private:
  static inline Ref<QXBaseNativeSharing> instance;
};

}  // namespace QX::Base
