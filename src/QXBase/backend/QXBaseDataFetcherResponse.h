#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

struct QXBaseDataFetcherResponseCode {
  static constexpr int NoData = -1, Success = 0;
};

/// The part of the backend's answer that tells whether the request succeeded.
struct QXBaseDataFetcherResponse {
  std::string msg, message;
  int code = QXBaseDataFetcherResponseCode::NoData;
  /// Throws std::invalid_argument if the text is no JSON object or its code is no number.
  static QXBaseDataFetcherResponse Parse(const std::string& body);
};

}  // namespace QX::Base
