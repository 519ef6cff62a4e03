/*
 * Turns the text of a gettext catalogue into pairs of key and translation. ReadCatalogue takes
 * lines from a LineReader, cuts out the quoted part with Quoted, and passes the translation
 * through an EscapeReader, while the key keeps its escape sequences as written. Errors travel
 * upwards as nullopt or false, and ReadCatalogue logs them with the line's number and goes on with
 * the next pair. The readers hold views only, so the text must outlive the call.
 */
#include "QXBase/language/CatalogueText.h"

#include <charconv>
#include <cstdint>
#include <optional>

#include "engine/data/Log.h"

namespace QX::Base {
namespace {

// Writes one character as one to four bytes. For example, 0xE9 is below 0x800 and becomes 0xC3
// 0xA9.
void AppendUtf8(std::string& out, std::uint32_t code) {
  if (code >= 0xD800 && code < 0xE000) code = 0xFFFD;  // half of a surrogate pair isn't a character
  if (code < 0x80) out += char(code);
  else if (code < 0x800) out += {char(0xC0 | code >> 6), char(0x80 | (code & 63))};
  else if (code < 0x10000) out += {char(0xE0 | code >> 12), char(0x80 | (code >> 6 & 63)), char(0x80 | (code & 63))};
  else out += {char(0xF0 | code >> 18), char(0x80 | (code >> 12 & 63)), char(0x80 | (code >> 6 & 63)), char(0x80 | (code & 63))};
}

/// Replaces escape sequences such as \n by the characters that they stand for. `rest` is the text that is still to be read.
class EscapeReader {
 public:
  explicit EscapeReader(std::string_view text) : rest(text) {}

  // Copies the text up to each backslash, then lets One read the sequence after it. A single bad
  // sequence rejects the whole text.
  std::optional<std::string> All() {
    std::string out;
    for (size_t at; (at = rest.find('\\')) != rest.npos;) {
      out += rest.substr(0, at);
      rest.remove_prefix(at + 1);
      if (!One(out)) return std::nullopt;
    }
    return out += rest;
  }

 private:
  bool One(std::string& out) {
    if (rest.empty()) return false;
    const char sign = rest.front();
    // Octal numbers have one to three digits. The first digit is still in `rest` here, since it
    // belongs to the number: \101 gives 65, an "A".
    if (sign >= '0' && sign <= '7') return AppendNumber(out, std::min<size_t>(rest.find_first_not_of("01234567"), 3), 8);
    rest.remove_prefix(1);
    constexpr std::string_view letters = "abefnrtv", meanings = "\a\b\x1b\f\n\r\t\v";
    if (const size_t at = letters.find(sign); at != letters.npos) return out += meanings[at], true;
    if (sign == 'x') return AppendNumber(out, 2, 16);
    if (sign == 'u') return AppendNumber(out, 4, 16);
    if (sign == 'c') return AppendControl(out);
    // Unknown letters, 8, 9 and the underscore are errors. Other signs stand for themselves, such
    // as \" and \\.
    if (IsLetter(sign) || sign == '8' || sign == '9' || sign == '_') return false;
    return out += sign, true;
  }

  static bool IsLetter(char c) { return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z'); }

  bool AppendControl(std::string& out) {
    if (rest.empty() || !IsLetter(rest.front())) return false;
    // Keeps the lower five bits, so that \ca and \cA both give character 1.
    out += char(rest.front() & 31);
    rest.remove_prefix(1);
    return true;
  }

  // Succeeds only if exactly this many digits can be read. On failure `rest` stays as it was.
  std::optional<std::uint32_t> Number(size_t digits, int base) {
    const auto text = rest.substr(0, digits);
    std::uint32_t code = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), code, base);
    if (error != std::errc() || size_t(end - text.data()) != digits) return std::nullopt;
    rest.remove_prefix(digits);
    return code;
  }

  bool AppendNumber(std::string& out, size_t digits, int base) {
    // Octal numbers may be cut short by the end of the text. For hexadecimal ones, the extra 1
    // asks for more digits than are left, so that \x4 at the end fails.
    auto code = Number(std::min(digits, rest.size() + (base == 16)), base);
    if (!code) return false;
    // Three octal digits reach 511, so larger values wrap around: \777 gives 255.
    if (base == 8) *code %= 256;
    if (*code >= 0xD800 && *code < 0xDC00 && rest.starts_with("\\u")) {  // a surrogate pair: two escape sequences for one character
      const auto before = rest;
      rest.remove_prefix(2);
      const auto second = Number(4, 16);
      if (second && *second >= 0xDC00 && *second < 0xE000) code = 0x10000 + ((*code - 0xD800) << 10) + (*second - 0xDC00);
      else rest = before;
    }
    AppendUtf8(out, *code);
    return true;
  }

  std::string_view rest;
};

class LineReader {
 public:
  explicit LineReader(std::string_view text) : rest(text) {}
  int number = 0;  // the line that was read last, counted from 1

  bool Next(std::string_view& line) {
    if (rest.empty()) return false;
    // The last line may have no line break. The search then returns npos, which is cut to the
    // text's length.
    const size_t end = std::min(rest.find_first_of("\r\n"), rest.size());
    line = rest.substr(0, end);
    rest.remove_prefix(end);
    // \r\n counts as one line break, or the line numbers in the log would be too high.
    if (!rest.empty()) rest.remove_prefix(rest.starts_with("\r\n") ? 2 : 1);
    ++number;
    return true;
  }

 private:
  std::string_view rest;
};

/// Returns the text between the keyword and the closing quote. Nullopt if the line ends after the keyword.
std::optional<std::string_view> Quoted(std::string_view line, std::string_view keyword) {
  if (line.size() <= keyword.size()) return std::nullopt;
  return line.substr(keyword.size(), line.size() - keyword.size() - 1);
}

void Complain(int line, std::string_view text) {
  Log::Error("QXBaseLanguageFileReader: line " + std::to_string(line) + " can't be read: " + std::string(text));
}

}  // namespace

std::vector<std::pair<std::string, std::string>> ReadCatalogue(std::string_view text) {
  constexpr std::string_view PrefixMsgId = "msgid \"", PrefixMsgStr = "msgstr \"";
  std::vector<std::pair<std::string, std::string>> entries;
  LineReader lines(text);
  for (std::string_view line; lines.Next(line);) {
    if (!line.starts_with(PrefixMsgId)) continue;
    const auto key = Quoted(line, PrefixMsgId);
    if (!key) Complain(lines.number, line);
    // The translation must be on the very next line. At the end of the text, an empty line takes
    // its place.
    if (!lines.Next(line)) line = {};
    // Stays empty if the next line isn't a msgstr, as with plurals. Such a pair is still returned,
    // and ParseLanguageText skips it because its value is blank.
    std::optional<std::string> value = "";
    if (line.starts_with(PrefixMsgStr)) {
      const auto quoted = Quoted(line, PrefixMsgStr);
      value = quoted ? EscapeReader(*quoted).All() : std::nullopt;
    }
    if (!value) Complain(lines.number, line);
    if (key && value) entries.emplace_back(*key, std::move(*value));
  }
  return entries;
}

}  // namespace QX::Base
