/*
 * Shows a sign with the picture for the current language, chosen on waking if `setupInAwake` is
 * set and again whenever the sign is enabled.
 */
#include "game/core/scenes/map/ComingSoonSign.h"

#include <algorithm>

namespace QX::Vesk::Core {

void ComingSoonSign::LocalizedSignData::Describe(Description& d) { d("language", language)("signSVG", signSVG); }

void ComingSoonSign::Describe(Description& d) {
  Component::Describe(d);
  d("game", game)("setupInAwake", setupInAwake)("logoRenderer", logoRenderer)("language", language)("visual", visual);
  d("signDataLookUp", signDataLookUp);
}

void ComingSoonSign::Awake() {
  if (setupInAwake) Setup();
}

void ComingSoonSign::Setup() {
  language = QXBaseLanguageChecker::GetLanguage();
  // English is the second choice. If it has no entry either, the renderer keeps its present
  // picture.
  for (auto wanted : {language, QXBaseLanguage::English}) {
    const auto sign = std::ranges::find(signDataLookUp, wanted, &LocalizedSignData::language);
    if (sign == signDataLookUp.end()) continue;
    if (logoRenderer) logoRenderer->picture = sign->signSVG;
    return;
  }
}

// Without a `visual`, this switches the component's whole owner.
void ComingSoonSign::ToggleEnable(bool enable) {
  (visual ? *visual : Owner()).SetActive(enable);
  if (enable) Setup();
}

}  // namespace QX::Vesk::Core
