#pragma once
#include <memory>
#include <string>
#include <utility>

#include "common/Prelude.h"

namespace QX::Base {

/// What came from a server or the cache. Many may hold it and nobody changes it, so a copy costs nothing, even of a
/// picture of some megabytes.
class SharedBytes {
 public:
  SharedBytes() = default;
  SharedBytes(std::string bytes) : held(std::make_shared<const std::string>(std::move(bytes))) {}
  operator const std::string&() const { return Text(); }
  const std::string& Text() const {
    static const std::string none;
    return held ? *held : none;
  }
  bool Empty() const { return Text().empty(); }

 private:
  std::shared_ptr<const std::string> held;
};

}  // namespace QX::Base
