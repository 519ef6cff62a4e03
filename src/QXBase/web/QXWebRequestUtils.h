#pragma once
#include <string>
#include <utility>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Json.h"

namespace QX::Base {

/// Names and values, in order.
using UrlParameters = std::vector<std::pair<std::string, std::string>>;

class QXWebRequestUtils {
 public:
  /// The new parameters come first and take the place of old ones of the same name. The value of "q" goes in as it
  /// is, all others escaped.
  static std::string AddParametersToUrl(const std::string& url, const UrlParameters& parameters);
  static UrlParameters GetUrlParameters(const std::string& url);
  /// One flat JSON object. A missing value becomes an empty text.
  static std::string DictionaryToJSONString(const std::vector<std::pair<std::string, Json>>& table);
};

}  // namespace QX::Base
