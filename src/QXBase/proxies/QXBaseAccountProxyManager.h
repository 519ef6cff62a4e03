#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// What an account module offers.
struct IQXBaseAccountProxy {
  virtual ~IQXBaseAccountProxy() = default;
  virtual void Initialize() = 0;
  virtual std::string GetUserAccountType() = 0;  ///< "PhoneNumber", "Email", or nothing while signed out
};

/// The way to the grown-up's account, if there is a module for it.
class QXBaseAccountProxyManager {
 public:
  static QXBaseAccountProxyManager& Instance();
  void Initialize();
  std::string GetUserAccountType() const { return accountProxy ? accountProxy->GetUserAccountType() : ""; }

 private:
  bool isInitialized = false;
  std::unique_ptr<IQXBaseAccountProxy> accountProxy;
};

}  // namespace QX::Base
