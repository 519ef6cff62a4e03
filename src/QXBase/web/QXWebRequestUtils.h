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
  /// Returns the address with the new parameters in front of its own. They replace parameters of the same name. Callers must escape
  /// a new value of "q" themselves; all others are escaped here.
  static std::string AddParametersToUrl(const std::string& url, const UrlParameters& parameters);
  static UrlParameters GetUrlParameters(const std::string& url);
  /// Returns the table as a JSON object. Null values become empty texts.
  static std::string DictionaryToJSONString(const std::vector<std::pair<std::string, Json>>& table);
};

}  // namespace QX::Base
