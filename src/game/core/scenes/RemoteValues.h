#pragma once
#include <cstdint>
#include <string>
#include <string_view>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace engine { class Json; }

namespace QX::Vesk::Core {

/// Facts about this build, by which a service on the internet could choose remote settings.
struct AppAttributes {
  std::string BundleVersion;
  bool IsAndroid = false, IsTestMode = false;
  std::string QXEnv;
};
/// Facts about the user, by which remote settings could be chosen. Nothing ever fills them in.
struct UserAttributes {
  std::string Email, MobileNumber;
  std::int64_t ActiveKidId = 0;
  bool IsLoyal = false, IsRegistered = false, IsSubscribed = false;
  std::string UserSegment;
};

/// Settings that could come from a service on the internet. There is no such service: for tests, they are read from the file
/// "remote.json" in the edition's data folder. A caller gets its own default for each missing value.
class RemoteValues {
 public:
  static inline Event<> OnUpdated;  ///< raised whenever the values have been read

  static std::string GetText(std::string_view key, std::string_view fallback = {});
  static int GetInt(std::string_view key, int fallback);
  static bool GetBool(std::string_view key, bool fallback);
  static const Json& All();
  /// Reads the file again. Both parameters are ignored.
  static void Fetch(const UserAttributes& user = {}, const AppAttributes& app = {});
  static void Unload();  ///< drops all values, so that the next request reads the file again
};

}  // namespace QX::Vesk::Core
