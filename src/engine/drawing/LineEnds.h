#pragma once
#include <string>

typedef struct _PangoAttrList PangoAttrList;

namespace engine {

/// Keeps whole, at the ends of lines, what Pango would take apart: words of Korean, phrases of Japanese, Thai words of several
/// parts. Nor does a sign stand there alone, like a question mark that French sets off. What doesn't fit into a line at all
/// is still cut.
void KeepWordsWhole(PangoAttrList* to, const std::string& text, const std::string& language);

}  // namespace engine
