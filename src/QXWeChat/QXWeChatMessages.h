#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"

namespace QX::WeChat {

/// Chinese texts for the screens that bind the user's account to the messaging app. Each text has a key.
class QXWeChatMessages {
 public:
  static const std::map<std::string, std::string>& GetDictionary();
  static std::string GetLocalizedMessage(const std::string& targetMessage);  ///< returns the key itself if it has no text
  static void Initialize();                                                  ///< sets the built-in texts, and removes all others
  /// Adds the translation of this key, unless the key already has a text.
  static void AddLocalizedMessageToDictionary(const std::string& referenceString);

 private:
  static inline std::map<std::string, std::string> localizedDictionary;
};

}  // namespace QX::WeChat
