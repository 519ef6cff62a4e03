#pragma once
#include <memory>
#include <string>
#include <typeinfo>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// Returns the class's name without its namespace, for logs.
std::string ShortNameOf(const std::type_info& type);

/// Creates objects of the classes that implement an interface of the framework. app/FrameworkClasses.cpp registers these classes,
/// and their order there is kept.
class QXBaseReflectionHelper {
 public:
  /// Registers all classes that implement the interface. Each needs a constructor without arguments.
  template <class Interface, class... Classes> static void SetInterfaceImplementers() {
    makers<Interface> = {{ShortNameOf(typeid(Classes)), [] { return std::unique_ptr<Interface>(new Classes); }}...};
  }
  template <class Interface> static std::vector<std::string> GetInterfaceImplementers() {
    std::vector<std::string> names;
    for (auto& m : makers<Interface>) names.push_back(m.name);
    return names;
  }
  template <class Interface> static std::vector<std::unique_ptr<Interface>> CreateInstance() {
    std::vector<std::unique_ptr<Interface>> made;
    for (auto& m : makers<Interface>) made.push_back(m.make());
    return made;
  }

 private:
  template <class Interface> struct Maker {
    std::string name;
    std::unique_ptr<Interface> (*make)();
  };
  template <class Interface> static inline std::vector<Maker<Interface>> makers;
};

}  // namespace QX::Base
