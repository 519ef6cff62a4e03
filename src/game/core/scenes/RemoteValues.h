#pragma once
#include <cstdint>
#include <string>
#include <string_view>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace engine { class Json; }

namespace QX::Vesk::Core {

/// What a service could choose its answers by: the build ...
struct AppAttributes {
  std::string BundleVersion;
  bool IsAndroid = false, IsTestMode = false;
  std::string QXEnv;
};
/// ... and the family, of which nothing is ever filled in.
struct UserAttributes {
  std::string Email, MobileNumber;
  std::int64_t ActiveKidId = 0;
  bool IsLoyal = false, IsRegistered = false, IsSubscribed = false;
  std::string UserSegment;
};

/// Values set from afar, by key. There is no service behind them: they come from the file "remote.json" in the
/// edition's data folder, for trying things out, and without it every reader gets its own default.
class RemoteValues {
 public:
  static inline Event<> OnUpdated;  ///< after every reading

  static std::string GetText(std::string_view key, std::string_view fallback = {});
  static int GetInt(std::string_view key, int fallback);
  static bool GetBool(std::string_view key, bool fallback);
  static const Json& All();
  /// Reads the file anew. It is the same for everybody, and the attributes go nowhere.
  static void Fetch(const UserAttributes& user = {}, const AppAttributes& app = {});
  static void Forget();  ///< reads it at the next question
};

}  // namespace QX::Vesk::Core
