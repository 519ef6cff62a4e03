/*
 * Looks up a set of permission texts by language, with English as the second choice.
 */
#include "game/core/scenes/texts/AndroidPermissionLocalizedText.h"

#include <algorithm>

#include "engine/objects/Description.h"

namespace QX::Vesk::Core {

void AndroidPermissionText::Describe(Description& d) {
  d("Language", Language)("Title", Title)("Content", Content)("Instruction", Instruction)("Confirm", Confirm)("Cancel", Cancel);
}

void AndroidPermissionLocalizedText::Describe(Description& d) {
  DataAsset::Describe(d);
  d("texts", texts);
}

bool AndroidPermissionLocalizedText::TryGetPermissionText(QXBaseLanguage language, AndroidPermissionText& text) const {
  // If a language occurs twice, the first entry counts.
  const auto found = std::ranges::find(texts, language, &AndroidPermissionText::Language);
  // `text` is overwritten even without a match, so the caller then gets the placeholders from the
  // default values of the struct.
  text = found == texts.end() ? AndroidPermissionText() : *found;
  return found != texts.end();
}

AndroidPermissionText AndroidPermissionLocalizedText::GetPermissionText(QXBaseLanguage language) const {
  AndroidPermissionText text;
  if (!TryGetPermissionText(language, text)) TryGetPermissionText(QXBaseLanguage::English, text);
  return text;
}

}  // namespace QX::Vesk::Core
