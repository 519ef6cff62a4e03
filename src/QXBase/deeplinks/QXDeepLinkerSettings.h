#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Base {

/// From assets/data/QXBase/QXDeepLinkerSettings.json, for whoever makes a build.
class QXDeepLinkerSettings : public DataAsset {
  DESCRIBED(QXDeepLinkerSettings, DataAsset, "QX.Base.QXDeepLinkerSettings")
 public:
  std::string homePage;           ///< the maker's, for players whose shop the backend doesn't know
  static std::string HomePage();  ///< empty when none is set
};

}  // namespace QX::Base
