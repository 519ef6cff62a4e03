#pragma once
#include "common/Prelude.h"
#include "engine/objects/Template.h"

namespace QX::Base {

/// Lets a game draw all messages with its own template. The asset must be in assets/data/QXGenericPopup.
class QXGenericPopupCustomUIConfig : public DataAsset {
  DESCRIBED(QXGenericPopupCustomUIConfig, DataAsset, "QXGenericPopupCustomUIConfig")
 public:
  static constexpr const char *FileName = "QXGenericPopupCustomUIConfig", *Folder = "QXGenericPopup/";
  std::shared_ptr<Template> popup;  ///< needs a QXGenericPopupUI on its root
  bool isConfigured = false;        ///< true if `popup` is set; known after LoadConfigSetup

  static std::shared_ptr<QXGenericPopupCustomUIConfig> LoadConfigSetup();  ///< null if the game has no such asset
};

}  // namespace QX::Base
