#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

struct QXBaseDataFetcherResponseCode {
  static constexpr int NoData = -1, Success = 0;
};

/// What stands round the backend's sections.
struct QXBaseDataFetcherResponse {
  std::string msg, message;
  int code = QXBaseDataFetcherResponseCode::NoData;
  /// Throws when the text isn't a JSON object of that shape.
  static QXBaseDataFetcherResponse Parse(const std::string& body);
};

}  // namespace QX::Base
