#pragma once
#include <string>

typedef struct _PangoAttrList PangoAttrList;

namespace engine {

/// Prevents line breaks that Pango would allow within Korean words, Japanese phrases and Thai words of several parts, or before a
/// sign such as a French question mark.
void KeepWordsWhole(PangoAttrList* to, const std::string& text, const std::string& language);

}  // namespace engine
