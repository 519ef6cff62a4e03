#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

struct QXBaseDataFetcherResponseCode {
  static constexpr int NoData = -1, Success = 0;
};

/// The backend's status code and messages, which come together with the modules' sections.
struct QXBaseDataFetcherResponse {
  std::string msg, message;
  int code = QXBaseDataFetcherResponseCode::NoData;
  /// Throws std::invalid_argument if the text doesn't have the expected form.
  static QXBaseDataFetcherResponse Parse(const std::string& body);
};

}  // namespace QX::Base
