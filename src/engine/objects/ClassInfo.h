#pragma once
#include <memory>
#include <string_view>
#include <type_traits>

namespace engine {

class Described;
class Description;

/// One for each class: its name in data files, its parent and how to make one.
struct ClassInfo {
  std::string_view name;           ///< full, as data files write it: "QX.Vesk.Core.Animal"
  const ClassInfo* parent = nullptr;
  Described* (*create)() = nullptr;  ///< null for an abstract class
  unsigned callbacks = 0;          ///< which frame calls the class answers, see Component
  int updateOrder = 0;             ///< lower ones are called first within a phase

  bool IsKindOf(const ClassInfo& other) const {
    for (auto* c = this; c; c = c->parent) if (c == &other) return true;
    return false;
  }
  std::string_view ShortName() const { return name.substr(name.find_last_of(".+") + 1); }
};

/// Root of everything that data files can name: components, records and data assets.
class Described {
 public:
  virtual ~Described() = default;
  static const ClassInfo& Info();
  virtual const ClassInfo& GetClass() const { return Info(); }
  virtual void Describe(Description&) {}
};

/// Filled in for components by Component.h; nothing for the rest.
template <class T> constexpr unsigned CallbacksOf() {
  if constexpr (requires { T::template Callbacks<T>(); }) return T::template Callbacks<T>();
  else return 0;
}
template <class T> constexpr int UpdateOrderOf() {
  if constexpr (requires { T::updateOrder; }) return T::updateOrder;
  else return 0;
}
template <class T> Described* CreateDescribed() { return new T(); }

template <class T, class ParentClass>
ClassInfo MakeClassInfo(std::string_view name) {
  ClassInfo info{name, &ParentClass::Info(), nullptr, CallbacksOf<T>(), UpdateOrderOf<T>()};
  if constexpr (!std::is_abstract_v<T> && std::is_default_constructible_v<T>) info.create = &CreateDescribed<T>;
  return info;
}

/// Gives a class its name and parent. Write it first in the class; what follows is private.
/// A class with fields or wired methods uses DESCRIBED and defines `Describe`, which calls its
/// parent's first.
#define NAMED(Class, Parent, Name)                                                      \
 public:                                                                                \
  using DescribedClass = Class;                                                         \
  static const ::engine::ClassInfo& Info() {                                            \
    static const ::engine::ClassInfo info = ::engine::MakeClassInfo<Class, Parent>(Name); \
    return info;                                                                        \
  }                                                                                     \
  const ::engine::ClassInfo& GetClass() const override { return Info(); }               \
                                                                                        \
 private:
#define DESCRIBED(Class, Parent, Name)                  \
  NAMED(Class, Parent, Name)                            \
 public:                                                \
  void Describe(::engine::Description& d) override;     \
                                                        \
 private:

}  // namespace engine
