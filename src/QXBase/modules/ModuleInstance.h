#pragma once
#include "QXBase/Single.h"

namespace QX::Base {

/// The object of a module that others call. Until the registry has initialised one, and after that has gone, it is a
/// spare one that does nothing. The module keeps one of these:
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
