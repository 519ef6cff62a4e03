#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace engine { class Description; }

namespace QX::Base {

struct DataFetchingArgument {
  std::string key, value;
  void Describe(Description& d);
};

/// Settings for requesting one section of the backend's configuration. `cmsDataVersion` is the version of the received section.
struct InformationData {
  std::string apiVersion, cmsDataVersion;
  std::vector<DataFetchingArgument> dataFetchingArguments;
  virtual ~InformationData() = default;
  virtual void Describe(Description& d);
};

/// The build's settings for one module.
struct ModuleInformationData : InformationData {
  bool enabled = false;
  std::string version;
  virtual std::string ModuleKey() const = 0;
  void Describe(Description& d) override;
};

}  // namespace QX::Base
