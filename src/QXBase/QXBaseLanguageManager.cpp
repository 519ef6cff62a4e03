#include "QXBase/QXBaseLanguageManager.h"

#include <memory>

#include "QXBase/LanguageCatalogue.h"
#include "engine/data/Asset.h"

namespace QX::Base {
namespace {

std::unique_ptr<QXBaseLanguageManager> manager;

/// False when there is no such file.
bool ReadTable(const std::string& folder, QXBaseLanguage language, std::map<std::string, std::string>& table) {
  const std::string name = folder + "/" + NameOf(language);
  if (!Resources::Exists(TextAsset::Info(), name)) return false;
  table = ReadLanguageCatalogue(Resources::Load<TextAsset>(name)->text);
  return true;
}

}  // namespace

QXBaseLanguageManager& QXBaseLanguageManager::Instance() {
  if (!manager) manager.reset(new QXBaseLanguageManager);
  return *manager;
}
void QXBaseLanguageManager::ResetStatics() { manager.reset(); }

void QXBaseLanguageManager::LoadModuleLanguage(const std::string& moduleKey, std::function<void()> onComplete) {
  const bool isNew = !IsModuleLanguageLoaded(moduleKey);
  if (isNew) {
    Tables& t = tables[moduleKey];
    for (const QXBaseLanguage from : {language, QXBaseLanguage::English}) {
      if (!ReadTable(moduleKey + "/Language", from, t.normal)) continue;
      ReadTable(moduleKey + "/LanguageCustom", from, t.custom);
      break;
    }
  }
  if (onComplete) onComplete();
  if (isNew) OnModuleLanguageLoaded(moduleKey);
}

std::string QXBaseLanguageManager::GetModuleLocalizedText(const std::string& moduleKey, const std::string& text,
                                                          bool isCustom) const {
  const auto module = tables.find(moduleKey);
  if (module == tables.end()) return text;
  const auto& [normal, custom] = module->second;
  if (auto found = custom.find(text); isCustom && found != custom.end()) return found->second;
  const auto found = normal.find(text);
  return found != normal.end() ? found->second : text;
}

}  // namespace QX::Base
