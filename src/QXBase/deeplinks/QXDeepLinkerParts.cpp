/*
 * Provides the deep linker's helpers: the listener that reports a stored link on a focus change,
 * the settings that give the home page, and the translated texts of the update popup. The listener
 * leaves the link in Preferences for the event's handler to read and delete.
 */
#include <map>

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXDeepLinker.h"
#include "QXBase/Single.h"
#include "QXBase/deeplinks/QXDeepLinkerListener.h"
#include "QXBase/deeplinks/QXDeepLinkerMessages.h"
#include "QXBase/deeplinks/QXDeepLinkerSettings.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Preferences.h"
#include "engine/objects/Description.h"

namespace QX::Base {

QXDeepLinkerListener& QXDeepLinkerListener::Instance() { return SingleComponent(instance); }

// Runs both when focus is gained and when it is lost, as the argument is ignored.
void QXDeepLinkerListener::OnFocus(bool) {
  const bool waits = QXDeepLinker::HasAccessPointData();
  const std::string flag = waits ? "True" : "False";
  QXLogger::Log("QXDeepLinkerListener", " has access point data: " + flag);
  // A link that arrives while a module's screen is open stays stored and is tried at a later focus
  // change.
  if (!waits || QXBase::IsOnScreen()) return;
  QXLogger::Log("QXDeepLinkerListener", "Has access point data: " + flag + " || " + Preferences::GetText(QXDeepLinker::AccessPointKey));
  OnFindAccessPointParameterData();
}

void QXDeepLinkerSettings::Describe(Description& d) {
  DataAsset::Describe(d);
  d("homePage", homePage);
}

std::string QXDeepLinkerSettings::HomePage() {
  const auto settings = Resources::Load<QXDeepLinkerSettings>("QXBase/QXDeepLinkerSettings");
  return settings ? settings->homePage : "";
}

namespace {
struct Texts {
  std::map<std::string, std::string> table;
  Texts() {
    using M = QXDeepLinkerMessages;
    for (const std::string text : {M::Yes, M::No, M::MessageNewVersionAvailable}) {
      std::string shown = QXBaseLanguageManager::Instance().GetModuleLocalizedText("QXBase", text);
      // Each backslash followed by n becomes one real line break. The replacement holds no
      // backslash, so the search comes to an end.
      for (size_t at; (at = shown.find("\\n")) != shown.npos;) shown.replace(at, 2, "\n");
      table.emplace(text, shown);
    }
  }
};
}  // namespace

std::string QXDeepLinkerMessages::GetLocalizedMessage(const std::string& targetMessage) {
  const auto& table = Single<Texts>::Get().table;
  const auto found = table.find(targetMessage);
  return found == table.end() ? targetMessage : found->second;
}

}  // namespace QX::Base
