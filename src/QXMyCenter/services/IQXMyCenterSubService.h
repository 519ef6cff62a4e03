#pragma once

namespace QX::MyCenter {

/// A service that is part of the parents' area itself, such as "About us".
struct IQXMyCenterSubService {
  virtual ~IQXMyCenterSubService() = default;
  virtual bool IsShowing() const = 0;  ///< true while the service's own page is open
};

}  // namespace QX::MyCenter
