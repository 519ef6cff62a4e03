#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"

namespace QX::WeChat {

/// What the account's screens say about binding the messaging app, by key. Its users read Chinese.
class QXWeChatMessages {
 public:
  static const std::map<std::string, std::string>& GetDictionary();
  static std::string GetLocalizedMessage(const std::string& targetMessage);  ///< the key itself when there is no such text
  static void Initialize();                                                  ///< as it comes with the game
  /// Adds a text of the module's translations; one that is there already stays.
  static void AddLocalizedMessageToDictionary(const std::string& referenceString);

 private:
  static inline std::map<std::string, std::string> localizedDictionary;
};

}  // namespace QX::WeChat
