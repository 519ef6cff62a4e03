#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Somebody with a button in the grown-ups' hub.
struct IServiceImplementer {
  virtual ~IServiceImplementer() = default;
  virtual std::string ServiceName() const = 0;
  virtual int ServiceOrder() const = 0;  ///< lower ones stand first
};

}  // namespace QX::Base
