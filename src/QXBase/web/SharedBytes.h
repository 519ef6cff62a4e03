#pragma once
#include <memory>
#include <string>
#include <utility>

#include "common/Prelude.h"

namespace QX::Base {

/// Bytes from a server or the cache, such as a picture. Nobody can change them, so all copies share the same memory.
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
