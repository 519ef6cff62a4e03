/*
 * Picks the title logo for the current language and hands its picture to the renderer. Initialize
 * does this once; ApplyLogo can be called again for another language.
 */
#include "game/core/scenes/title/StartSceneLogoLocalizator.h"

#include <algorithm>

namespace QX::Vesk::Core {

void StartSceneLogoLocalizator::StartSceneLogoData::Describe(Description& d) {
  d("logoLanguage", logoLanguage)("logoSVG", logoSVG);
}

void StartSceneLogoLocalizator::Describe(Description& d) {
  Component::Describe(d);
  d("logoRenderer", logoRenderer)("logoLanguage", logoLanguage)("logoDataLookUp", logoDataLookUp);
}

void StartSceneLogoLocalizator::Initialize() {
  logoLanguage = QXBaseLanguageChecker::GetLanguage();
  ApplyLogo(logoLanguage);
}

void StartSceneLogoLocalizator::ApplyLogo(QXBaseLanguage language) {
  // If there is no logo to be found, the renderer keeps the picture it has.
  if (const auto* data = GetLogoData(language)) logoRenderer->picture = data->logoSVG;
}

const StartSceneLogoLocalizator::StartSceneLogoData* StartSceneLogoLocalizator::GetLogoData(QXBaseLanguage language) const {
  for (auto wanted : {language, QXBaseLanguage::English}) {
    const auto found = std::ranges::find(logoDataLookUp, wanted, &StartSceneLogoData::logoLanguage);
    // The first entry wins if a language is listed twice. The pointer leads into logoDataLookUp,
    // so it is valid only until that list changes.
    if (found != logoDataLookUp.end()) return &*found;
  }
  return nullptr;
}

}  // namespace QX::Vesk::Core
