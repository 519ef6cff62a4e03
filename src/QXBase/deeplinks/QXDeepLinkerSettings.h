#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Base {

/// Settings that depend on the build's publisher, from assets/data/QXBase/QXDeepLinkerSettings.json.
class QXDeepLinkerSettings : public DataAsset {
  DESCRIBED(QXDeepLinkerSettings, DataAsset, "QX.Base.QXDeepLinkerSettings")
 public:
  std::string homePage;           ///< the maker's page, which opens if the backend names no shop
  static std::string HomePage();  ///< empty if no page is set
};

}  // namespace QX::Base
