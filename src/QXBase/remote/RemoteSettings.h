#pragma once
#include <optional>
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Settings that the makers can change on a server. The game sets `source`, which returns the text for a key, or nothing.
struct RemoteSettings {
  using Source = std::optional<std::string> (*)(const std::string& key);
  static inline Source source = nullptr;
  static std::optional<bool> GetBool(const std::string& key) {
    const auto text = source ? source(key) : std::nullopt;
    return text ? std::optional(*text == "true" || *text == "True" || *text == "1") : std::nullopt;
  }
};

}  // namespace QX::Base
