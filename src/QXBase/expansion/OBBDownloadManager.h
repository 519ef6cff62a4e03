#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/objects/Component.h"

namespace QX::Base {

class GoogleOBBHandler;

/// Identifies this build to the app shop. Read from a JSON text asset that the publisher of the build must provide.
class GoogleLVLKeyData : public Described {
  DESCRIBED(GoogleLVLKeyData, Described, "QX.Starter2.GoogleLVLKeyData")
 public:
  std::string LVLKey, packageName;
  int bundleVersionNumber = 1;
};

/// Runs in the program's first scene, and loads the next one. On Android it first waits for the game's expansion file.
class OBBDownloadManager : public Component {
  DESCRIBED(OBBDownloadManager, Component, "QX.Starter2.Core.OBBDownloadManager")
 public:
  std::shared_ptr<TextAsset> googlePlayGoogleLvlKeyHolder;
  Ref<GoogleOBBHandler> googleOBBDownloadHandler;
  void Start() override;

 private:
  void LoadNextScene();
};

}  // namespace QX::Base
