#pragma once
#include "common/Prelude.h"
#include "engine/objects/Template.h"

namespace QX::Base {

/// A game that puts such an asset into data/QXGenericPopup gets all messages drawn by its own template.
class QXGenericPopupCustomUIConfig : public DataAsset {
  DESCRIBED(QXGenericPopupCustomUIConfig, DataAsset, "QXGenericPopupCustomUIConfig")
 public:
  static constexpr const char *FileName = "QXGenericPopupCustomUIConfig", *Folder = "QXGenericPopup/";
  std::shared_ptr<Template> popup;  ///< with a QXGenericPopupUI on it
  bool isConfigured = false;        ///< whether there is one; known once loaded

  static std::shared_ptr<QXGenericPopupCustomUIConfig> LoadConfigSetup();  ///< null when the game has none
};

}  // namespace QX::Base
