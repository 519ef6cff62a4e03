/*
 * Changes the case of UTF-8 text with GLib, whose newly allocated result Taken() copies into a
 * std::string and then frees.
 */
#include "engine/data/LetterCase.h"

#include <glib.h>

namespace engine {
namespace {

std::string Taken(char* text) {
  std::string copy = text;
  g_free(text);
  return copy;
}

}  // namespace

std::string UpperCase(std::string_view text) { return Taken(g_utf8_strup(text.data(), gssize(text.size()))); }
std::string LowerCase(std::string_view text) { return Taken(g_utf8_strdown(text.data(), gssize(text.size()))); }

}  // namespace engine
