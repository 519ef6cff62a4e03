#pragma once
#include <functional>
#include <memory>
#include <string>

#include "QXBase/utilities/QXBaseReflectionHelper.h"

namespace QX::Deploy {

/// Returns a new object of the first class that implements `Interface` and whose name `isIt` accepts, or null.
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

void RegisterNamedClasses();  ///< registers the classes that MakeNamed can find; call it once

}  // namespace QX::Deploy
