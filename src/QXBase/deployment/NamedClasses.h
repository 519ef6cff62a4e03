#pragma once
#include <functional>
#include <memory>
#include <string>

#include "QXBase/utilities/QXBaseReflectionHelper.h"

namespace QX::Deploy {

/// Creates an object of the interface's first class whose name `isIt` accepts. Returns null if there is none.
template <class Interface>
std::unique_ptr<Interface> MakeNamed(const std::function<bool(const std::string&)>& isIt) {
  using Helper = QX::Base::QXBaseReflectionHelper;
  const auto names = Helper::GetInterfaceImplementers<Interface>();
  for (size_t i = 0; i < names.size(); ++i) if (isIt(names[i])) return std::move(Helper::CreateInstance<Interface>()[i]);
  return nullptr;
}
template <class Interface> std::unique_ptr<Interface> MakeNamed(const std::string& name) {
  return MakeNamed<Interface>([&](const std::string& other) { return other == name; });
}

void ListNamedClasses();  ///< registers the classes that MakeNamed can find; call it once

}  // namespace QX::Deploy
