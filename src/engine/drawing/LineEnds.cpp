#include "engine/drawing/LineEnds.h"

#include <pango/pango.h>

#include <algorithm>
#include <string_view>
#include <vector>

namespace engine {
namespace {

using Text = std::u32string_view;

bool IsOneOf(char32_t c, Text these) { return these.find(c) != these.npos; }
bool IsHangul(char32_t c) { return c >= U'가' && c <= U'힣'; }
bool IsHiragana(char32_t c) { return c >= U'ぁ' && c <= U'ゖ'; }
bool IsKatakana(char32_t c) { return c >= U'ァ' && c <= U'ー'; }
bool IsKanji(char32_t c) { return (c >= U'一' && c <= U'鿿') || c == U'々'; }
bool IsThai(char32_t c) { return c >= U'ก' && c <= U'๛'; }

/// True if a Japanese phrase ends before `at`. Most phrases begin with a word in kanji or katakana and end with particles in
/// hiragana.
bool EndsPhrase(Text all, size_t at) {
  const char32_t before = all[at - 1], after = all[at];
  if (IsHiragana(before)) {
    if (before == U'を') return true;
    if (IsHiragana(after) || IsOneOf(before, U"おご")) return false;
    // A single hiragana between kanji may belong to one word, as in 書き込む and 食べ物.
    const bool alone = at > 1 && IsKanji(all[at - 2]) && !IsOneOf(before, U"はがにでともへやかのて");
    return !IsKanji(after) || !(alone || IsOneOf(before, U"きしちみりぎび"));
  }
  if (IsKatakana(before)) return IsKanji(after) && at + 1 < all.size() && IsKanji(all[at + 1]);
  if (IsKanji(before)) return IsOneOf(after, U"「『（");
  return !IsHiragana(after) || IsOneOf(before, U"、。！？：…");
}

/// Parts of Thai words that Pango takes for whole words. Beginnings stay on one line with the next part, endings with the part
/// before.
constexpr Text ThaiBeginnings[] = {U"การ", U"ความ", U"ผู้", U"ข้อ", U"คำ", U"ไม่", U"เกี่ยว"};
constexpr Text ThaiEndings[] = {U"นี้", U"นั้น", U"ได้",  U"ไว้", U"ค่า", U"ต่อ",  U"ตัว",  U"ถึง", U"ขึ้น", U"ไป",
                                U"มา", U"กลับ", U"ครั้ง", U"อย่าง", U"พบ", U"เจอ", U"เตือน", U"เก็บ", U"รับ", U"จอ"};

bool HasLetters(Text piece) { return std::ranges::any_of(piece, [](char32_t c) { return g_unichar_isalnum(c) && !IsOneOf(c, U"ๆฯ"); }); }

bool Opens(Text piece) {
  const auto kind = g_unichar_type(piece[0]);
  return kind == G_UNICODE_OPEN_PUNCTUATION || kind == G_UNICODE_INITIAL_PUNCTUATION;
}

/// True if there must be no line break between two pieces, where Pango would allow one. `at` is where the second begins in `all`.
bool StayTogether(Text all, size_t at, Text first, Text second, bool isJapanese) {
  if (!HasLetters(first) && Opens(first)) return true;
  if (!HasLetters(second) && !Opens(second)) return true;
  const char32_t before = all[at - 1], after = all[at];
  const bool apart = g_unichar_isspace(before);
  if (isJapanese && (IsHiragana(after) || !apart)) return (IsHiragana(after) && apart) || !EndsPhrase(all, at);
  if (apart) return false;
  if (IsHangul(before) || IsHangul(after)) return true;
  const Text word = second.substr(0, std::ranges::find_if_not(second, IsThai) - second.begin());
  return IsThai(before) && (std::ranges::count(ThaiBeginnings, first) || std::ranges::count(ThaiEndings, word));
}

}  // namespace

void KeepWordsWhole(PangoAttrList* to, const std::string& text, const std::string& language) {
  std::u32string all;
  std::vector<guint> bytes;  // the byte at which each letter begins
  for (const char* at = text.c_str(); *at; at = g_utf8_next_char(at)) {
    all += g_utf8_get_char(at);
    bytes.push_back(static_cast<guint>(at - text.c_str()));
  }
  const size_t count = all.size();
  bytes.push_back(static_cast<guint>(text.size()));
  std::vector<PangoLogAttr> places(count + 1);
  pango_get_log_attrs(text.c_str(), static_cast<int>(bytes.back()), -1, pango_language_from_string(language.c_str()), places.data(),
                      static_cast<int>(places.size()));
  const bool isJapanese = language == "ja" || std::ranges::any_of(all, [](char32_t c) { return IsHiragana(c) || IsKatakana(c); });

  const auto pieceFrom = [&](size_t begin) {
    size_t end = begin + 1;
    while (end < count && !places[end].is_line_break) ++end;
    return Text(all).substr(begin, end - begin);
  };
  for (size_t begin = 0, end; begin < count; begin = end) {
    Text piece = pieceFrom(begin);
    end = begin + piece.size();
    const size_t firstEnd = end;
    while (end < count && !places[end].is_mandatory_break) {
      const Text next = pieceFrom(end);
      if (!StayTogether(all, end, piece, next, isJapanese)) break;
      piece = next;
      end += next.size();
    }
    if (end == firstEnd) continue;
    PangoAttribute* word = pango_attr_word_new();
    word->start_index = bytes[begin];
    word->end_index = bytes[end];
    pango_attr_list_insert(to, word);
  }
}

}  // namespace engine
