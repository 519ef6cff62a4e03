#pragma once
#include <string>
#include <utility>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Json.h"

namespace QX::Base {

/// Names and values of the parameters in an address, in their order.
using UrlParameters = std::vector<std::pair<std::string, std::string>>;

class QXWebRequestUtils {
 public:
  /// Adds parameters in front of those that the address already has, and replaces those of the same name. Escapes all values except
  /// that of "q", which callers must escape themselves.
  static std::string AddParametersToUrl(const std::string& url, const UrlParameters& parameters);
  static UrlParameters GetUrlParameters(const std::string& url);
  /// Returns the table as a JSON object. Null values become empty texts.
  static std::string DictionaryToJSONString(const std::vector<std::pair<std::string, Json>>& table);
};

}  // namespace QX::Base
