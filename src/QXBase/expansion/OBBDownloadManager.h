#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/objects/Component.h"

namespace QX::Base {

class GoogleOBBHandler;

/// What the shop needs to know of a build, from a text asset. It comes from whoever makes the build.
class GoogleLVLKeyData : public Described {
  DESCRIBED(GoogleLVLKeyData, Described, "QX.Starter2.GoogleLVLKeyData")
 public:
  std::string LVLKey, packageName;
  int bundleVersionNumber = 1;
};

/// Opens the program. On phones of one kind it first waits for the game's expansion file; everywhere else the next
/// scene of the build comes at once.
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
