#pragma once

namespace QX::MyCenter {

/// One of the hub's own services.
struct IQXMyCenterSubService {
  virtual ~IQXMyCenterSubService() = default;
  virtual bool IsShowing() const = 0;  ///< its own screen is open
};

}  // namespace QX::MyCenter
