#pragma once
#include <memory>
#include <string>
#include <typeinfo>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// The class's name without its namespace, for logs.
std::string ShortNameOf(const std::type_info& type);

/// Finds the classes that plug into the framework by implementing one of its interfaces. The program lists them
/// in one place (app/FrameworkClasses.cpp); their order there is the order here.
class QXBaseReflectionHelper {
 public:
  /// Sets all implementers of the interface. Each needs a constructor without arguments.
  template <class Interface, class... Classes> static void SetInterfaceImplementers() {
    makers<Interface> = {{ShortNameOf(typeid(Classes)), [] { return std::unique_ptr<Interface>(new Classes); }}...};
  }
  template <class Interface> static std::vector<std::string> GetInterfaceImplementers() {
    std::vector<std::string> names;
    for (auto& m : makers<Interface>) names.push_back(m.name);
    return names;
  }
  /// A new object of each.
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
