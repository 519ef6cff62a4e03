/*
 * Names the reasons and the watermark prefix used when the backend's configuration can't be
 * fetched or the player gives up.
 */
#pragma once

namespace QX::Base {

struct QXBaseConnectionErrors {
  static constexpr const char* DataFetchingErrorPrefix = "BaseCDF";
  static constexpr const char* ConnectToQXBackendCanceledByUser = "ConnectToQXBackendCanceledByUser";
  static constexpr const char* ConnectToQXBackendFailed = "ConnectToQXBackendFailed";
  static constexpr const char* DataFetchNotAllowed = "DataFetchNotAllowed";
};

}  // namespace QX::Base
