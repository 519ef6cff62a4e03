/*
 * Goes through the text line by line and pairs each msgid with the line directly below it, then
 * stores the translation with its escapes resolved.
 */
#include "QXBase/LanguageCatalogue.h"

#include <sstream>

namespace QX::Base {
namespace {

/// What stands in quotes behind the keyword; false when the line has another form.
bool ReadQuoted(const std::string& line, const std::string& keyword, std::string& out) {
  const std::string start = keyword + " \"";
  const size_t end = line.rfind('"');
  // The last quote on the line closes the text, so quotes inside it are kept. If a line ends after
  // msgid and one quote, that quote is at 6, below the start length of 7, and the line is refused.
  if (!line.starts_with(start) || end < start.size()) return false;
  out = line.substr(start.size(), end - start.size());
  return true;
}

std::string ResolveEscapes(const std::string& text) {
  std::string out;
  for (size_t i = 0; i < text.size(); ++i) {
    // A backslash at the very end has nothing to escape and is kept.
    if (text[i] != '\\' || i + 1 == text.size()) out += text[i];
    else if (const char c = text[++i]; c == 'n') out += '\n';
    else if (c == 't') out += '\t';
    else out += c;
  }
  return out;
}

}  // namespace

std::map<std::string, std::string> ReadLanguageCatalogue(const std::string& text) {
  std::map<std::string, std::string> table;
  std::istringstream lines(text);
  std::string line, key, value;
  while (std::getline(lines, line)) {
    if (!ReadQuoted(line, "msgid", key) || !std::getline(lines, line) || !ReadQuoted(line, "msgstr", value)) continue;
    // emplace keeps the first translation when a key occurs twice.
    if (value.find_first_not_of(" \t") != value.npos) table.emplace(key, ResolveEscapes(value));
  }
  return table;
}

}  // namespace QX::Base
