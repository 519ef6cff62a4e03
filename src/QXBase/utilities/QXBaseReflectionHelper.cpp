/*
 * Extracts a readable class name from type information.
 */
#include "QXBase/utilities/QXBaseReflectionHelper.h"

#include <cxxabi.h>

#include <cstdlib>

namespace QX::Base {

std::string ShortNameOf(const std::type_info& type) {
  // The demangled text comes from malloc, so std::free must release it. If demangling fails, the
  // raw name is used.
  const std::unique_ptr<char, void (*)(void*)> readable(abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), &std::free);
  const std::string name = readable ? readable.get() : type.name();
  // Without a colon, rfind returns npos, and npos + 1 is 0, so the whole name stays.
  return name.substr(name.rfind(':') + 1);
}

}  // namespace QX::Base
