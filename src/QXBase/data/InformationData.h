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

/// What a part of the framework tells the backend when it asks for its section.
struct InformationData {
  std::string apiVersion, cmsDataVersion;
  std::vector<DataFetchingArgument> dataFetchingArguments;
  virtual ~InformationData() = default;
  virtual void Describe(Description& d);
};

/// How a module takes part in this build.
struct ModuleInformationData : InformationData {
  bool enabled = false;
  std::string version;
  virtual std::string ModuleKey() const = 0;
  void Describe(Description& d) override;
};

}  // namespace QX::Base
