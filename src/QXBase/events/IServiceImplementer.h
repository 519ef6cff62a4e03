#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// A module or page that has a button in the parents' area.
struct IServiceImplementer {
  virtual ~IServiceImplementer() = default;
  virtual std::string ServiceName() const = 0;
  virtual int ServiceOrder() const = 0;  ///< position among the buttons; lower numbers come first
};

}  // namespace QX::Base
