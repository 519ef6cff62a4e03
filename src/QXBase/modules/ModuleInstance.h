#pragma once
#include "QXBase/Single.h"

namespace QX::Base {

/// Gives access to the only object of a module. Before the module is initialised and after it is destroyed, `Get` returns a spare
/// object that does nothing. A module uses it like this:
///
///     static QXMyCenter& Instance() { return ModuleInstance<QXMyCenter>::Get(); }
///     ModuleInstance<QXMyCenter> instance{this};     // Initialize calls instance.Set()
template <class Module>
class ModuleInstance {
 public:
  explicit ModuleInstance(Module* own) : own(own) {}
  ModuleInstance(const ModuleInstance&) = delete;
  ~ModuleInstance() { if (current == own) current = nullptr; }
  void Set() { current = own; }
  static Module& Get() { return current ? *current : Single<Module>::Get(); }

 private:
  Module* own;
  static inline Module* current = nullptr;
};

}  // namespace QX::Base
