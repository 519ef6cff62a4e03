#pragma once

namespace QX::MyCenter {

/// A service of the parents' area that doesn't come from another module.
struct IQXMyCenterSubService {
  virtual ~IQXMyCenterSubService() = default;
  virtual bool IsShowing() const = 0;  ///< true while the service's own page is open
};

}  // namespace QX::MyCenter
