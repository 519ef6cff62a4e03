/*
 * Reads a bool from text by comparing its lower-case form with fixed spellings.
 */
#include "QXBase/utilities/QXBaseBoolConverter.h"

#include <stdexcept>

#include "engine/data/LetterCase.h"

namespace QX::Base {

bool QXBaseBoolConverter::ToBoolean(std::string_view value) {
  const std::string text = LowerCase(value);
  if (text == "true" || text == "t" || text == "1") return true;
  if (text == "false" || text == "f" || text == "0" || text.empty()) return false;
  // Nothing is trimmed here, so a spelling with a space around it ends up here, too.
  throw std::invalid_argument("You can't cast a weird value to a bool!");
}

}  // namespace QX::Base
