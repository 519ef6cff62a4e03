#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Vesk::Core {

/// The game's own texts in the child's language. The English text is the key.
class VeskLocalizationHelper {
 public:
  static inline Event<std::string> OnLocalizationLoaded;  ///< raised with "Vesk" once the texts are loaded

  static void Initialize();  ///< later calls do nothing
  /// Returns a text of the module `moduleKey`. "[GameName]" is replaced by the edition's title.
  static std::string GetLocalizedMessage(const std::string& moduleKey, const std::string& referenceString,
                                         bool isCustomLocalization);
  /// Returns a text of the module "Vesk". It is cached, so a text that is requested too early stays English.
  static std::string GetLocalizedMessage(const std::string& targetMessage);
  /// Returns a text of the module "Vesk" even before the framework has started. "[GameName]" isn't replaced.
  static std::string MessageBeforeStart(const std::string& targetMessage);
  static std::string GetAndTryAddToDictionary(const std::string& moduleKey, const std::string& referenceString);
  static bool IsModuleLanguageLoaded(const std::string& moduleKey);

  static std::string LocalizedOk() { return GetLocalizedMessage("OK"); }
  static std::string LocalizedCancel() { return GetLocalizedMessage("Cancel"); }
  static std::string LocalizedYes();
  static std::string LocalizedNo();
  static std::string QuitGameHeader();
  static void ResetStatics();

 private:
  static inline std::map<std::string, std::string> LocalizedMessagesDictionary;
  static inline bool initialized = false;
};

}  // namespace QX::Vesk::Core
