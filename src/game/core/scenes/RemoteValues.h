#pragma once
#include <string>
#include <string_view>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Vesk::Core {

/// Values set from afar, by key. There is no service behind them: they come from the file "remote.json" in the
/// edition's data folder, for trying things out, and without it every reader gets its own default.
class RemoteValues {
 public:
  static inline Event<> OnUpdated;  ///< after every reading

  static std::string GetText(std::string_view key, std::string_view fallback = {});
  static int GetInt(std::string_view key, int fallback);
  static bool GetBool(std::string_view key, bool fallback);
  static void Fetch();   ///< reads the file anew
  static void Forget();  ///< reads it at the next question
};

}  // namespace QX::Vesk::Core
