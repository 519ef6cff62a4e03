#pragma once
#include <memory>
#include <string_view>
#include <type_traits>

namespace engine {

class Described;
class Description;

/// Describes one class: its name in data files, its parent class and how to create an object of it.
struct ClassInfo {
  std::string_view name;           ///< the full name, such as "QX.Vesk.Core.Animal"
  const ClassInfo* parent = nullptr;
  Described* (*create)() = nullptr;  ///< null if no object can be created, as for an abstract class
  unsigned callbacks = 0;          ///< which functions such as Update the class overrides, as Component::Callback flags
  int updateOrder = 0;             ///< classes with lower values are called first

  bool IsKindOf(const ClassInfo& other) const {
    for (auto* c = this; c; c = c->parent) if (c == &other) return true;
    return false;
  }
  std::string_view ShortName() const { return name.substr(name.find_last_of(".+") + 1); }
};

/// The base of all classes that data files can name: components, data assets and records (objects in a `shared_ptr` field).
class Described {
 public:
  virtual ~Described() = default;
  static const ClassInfo& Info();
  virtual const ClassInfo& GetClass() const { return Info(); }
  virtual void Describe(Description&) {}
};

/// Returns which functions such as Update a component class overrides, as flags. Returns 0 for other classes.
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

/// Gives a class its name and its parent. Write it at the start of the class; the members after it are private. If the class has
/// fields or methods for data files, use DESCRIBED and define `Describe`, which must call the parent's `Describe` first.
#define NAMED(Class, Parent, Name)                                                      \
 public:                                                                                \
  using DescribedClass = Class;                                                         \
  using DescribedParent = Parent;                                                       \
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
