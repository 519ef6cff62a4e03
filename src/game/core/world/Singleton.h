#pragma once
#include <memory>

#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Base of a class that has only one object, which is created at first use:
///
///     class Statistics : public Singleton<Statistics> { void Initialize() override; … };
///     Statistics::Instance()->…
template <class T>
class Singleton {
 public:
  virtual ~Singleton() = default;
  virtual void Initialize() {}
  virtual void Uninitialize() {}

  static T* Instance() { return CreateSingleton(); }
  static bool HasInstance() { return _instance != nullptr; }
  static T* CreateSingleton() {
    if (!_instance) _instance = NewInstance();
    return _instance.get();
  }
  static std::unique_ptr<T> NewInstance() {
    auto made = std::make_unique<T>();
    static_cast<Singleton&>(*made).Initialize();
    return made;
  }
  static void DestroySingleton() {
    if (!_instance) return;
    static_cast<Singleton&>(*_instance).Uninitialize();
    _instance.reset();
  }

 private:
  static inline std::unique_ptr<T> _instance;
};

}  // namespace QX::Vesk::Core
