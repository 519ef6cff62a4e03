/*
 * Separates mark-up from text in three passes. FindTags collects the tags that ReadTag
 * understands, with their places in the source. Pair matches closing tags with opening ones.
 * ReadMarkup then copies the text without the matched tags and notes where each span begins and
 * ends in the copy. Nothing is reported as an error: whatever isn't a matched tag is copied as
 * text.
 */
#include "engine/drawing/TextMarkup.h"

#include <algorithm>
#include <cctype>
#include <optional>

#include "engine/data/Numbers.h"

namespace engine {
namespace {

using Kind = MarkedText::Kind;

struct Tag {
  Kind kind;
  bool closes = false;
  size_t begin = 0, end = 0;  // position in the source text, with the brackets
  int partner = -1;           // index of the matching tag, or -1
  MarkedText::Span says{};
};

// Ignores case in `a` only, so `lower` must be in lower case.
bool SameWord(std::string_view a, std::string_view lower) {
  return std::ranges::equal(a, lower, [](char x, char y) { return std::tolower(static_cast<unsigned char>(x)) == y; });
}

std::string_view Trim(std::string_view s) {
  while (!s.empty() && s.front() == ' ') s.remove_prefix(1);
  while (!s.empty() && s.back() == ' ') s.remove_suffix(1);
  return s;
}

/// Reads a tag from the text between its brackets. Returns nothing if it is unknown.
std::optional<Tag> ReadTag(std::string_view inside) {
  const bool closes = inside.starts_with('/');
  if (closes) inside.remove_prefix(1);
  // The name ends at a space or "=", so "color=#ff0000" gives the name "color" and the value
  // "=#ff0000". If there is neither, the value is empty.
  const auto nameEnd = std::min(inside.find_first_of(" ="), inside.size());
  const auto name = inside.substr(0, nameEnd);
  auto value = Trim(inside.substr(nameEnd));
  Tag tag{Kind::Bold, closes};
  if (SameWord(name, "b")) tag.kind = Kind::Bold;
  else if (SameWord(name, "i")) tag.kind = Kind::Italic;
  else if (SameWord(name, "color")) tag.kind = Kind::Color;
  else if (SameWord(name, "size")) tag.kind = Kind::Size;
  else if (SameWord(name, "a")) tag.kind = Kind::Link;
  else return std::nullopt;
  tag.says.kind = tag.kind;
  if (closes || tag.kind == Kind::Bold || tag.kind == Kind::Italic) {
    // These tags take no value, so with anything after the name they count as text.
    return value.empty() ? std::optional(tag) : std::nullopt;
  }

  if (tag.kind == Kind::Link) {
    if (!SameWord(value.substr(0, 4), "href")) return std::nullopt;
    value = Trim(value.substr(4));
  }
  if (!value.starts_with('=')) return std::nullopt;
  value = Trim(value.substr(1));
  // The minimum length keeps a single quote from counting as both the opening and the closing one.
  if (value.size() >= 2 && (value[0] == '"' || value[0] == '\'') && value.back() == value[0])
    value = value.substr(1, value.size() - 2);
  if (value.empty()) return std::nullopt;

  if (tag.kind == Kind::Link) tag.says.target = value;
  if (tag.kind == Kind::Color && !Color::Parse(value, tag.says.color)) return std::nullopt;
  if (tag.kind == Kind::Size) {
    const auto size = Numbers::Read<float>(value);
    // Written so that NaN fails too.
    if (!size || !(*size > 0 && *size < 1e5f)) return std::nullopt;
    tag.says.size = *size;
  }
  return tag;
}

constexpr size_t LongestTag = 4000;  // In bytes. Without a limit, a text with many single "<" would take long to read.

std::vector<Tag> FindTags(std::string_view text) {
  std::vector<Tag> tags;
  for (size_t at = text.find('<'); at != text.npos; at = text.find('<', at)) {
    // Finds the end of the tag. A ">" within quotes belongs to an address.
    size_t end = ++at;
    const size_t limit = std::min(text.size(), at + LongestTag);
    for (char quote = 0; end < limit && (quote || text[end] != '>'); ++end) {
      // Only the kind of quote that opened a value closes it, so an address in double quotes can
      // contain an apostrophe.
      if (quote ? text[end] == quote : text[end] == '"' || text[end] == '\'') quote = quote ? 0 : text[end];
      // Another "<" outside quotes shows that the first was plain text, as in "1 < 2". The search
      // then goes on from the new one.
      if (!quote && text[end] == '<') break;
    }
    // `at` is just behind the "<" here, so tags that follow closely are still found.
    if (end >= limit || text[end] != '>') continue;
    if (auto tag = ReadTag(text.substr(at, end - at))) {
      tag->begin = at - 1;
      tag->end = end + 1;
      tags.push_back(*tag);
      at = end;
    }
  }
  return tags;
}

/// Matches each closing tag with the nearest open one of its kind. Tags that were opened in between stay unmatched.
void Pair(std::vector<Tag>& tags) {
  // A stack of the opening tags that are still unmatched, as indexes in `tags`.
  std::vector<int> open;
  for (int i = 0; i < static_cast<int>(tags.size()); ++i) {
    if (!tags[i].closes) {
      open.push_back(i);
      continue;
    }
    for (size_t k = open.size(); k-- > 0;) {
      if (tags[open[k]].kind != tags[i].kind) continue;
      tags[i].partner = open[k];
      tags[open[k]].partner = i;
      // Removes the partner and all tags opened after it. If bold and then italic are opened and
      // bold is closed first, a later closing italic finds no partner, and both italic tags stay
      // in the text.
      open.resize(k);
      break;
    }
  }
}

}  // namespace

MarkedText ReadMarkup(std::string_view text) {
  auto tags = FindTags(text);
  Pair(tags);
  MarkedText result;
  // The index of each opening tag's span. It differs from the tag's index, as closing and
  // unmatched tags have no span.
  std::vector<int> spanOf(tags.size(), -1);
  size_t done = 0;
  for (size_t i = 0; i < tags.size(); ++i) {
    const Tag& tag = tags[i];
    // `done` stays in front of an unmatched tag, so the tag is copied with the next piece of text.
    if (tag.partner < 0) continue;
    result.text += text.substr(done, tag.begin - done);
    done = tag.end;
    // Spans count bytes of the result, not the source. If "a" is followed by "bc" in bold, the
    // span goes from 1 to 3.
    const int here = static_cast<int>(result.text.size());
    if (tag.closes) {
      // A partner always comes earlier in the list, so its span exists by now.
      result.spans[spanOf[tag.partner]].end = here;
    } else {
      spanOf[i] = static_cast<int>(result.spans.size());
      result.spans.push_back(tag.says);
      result.spans.back().begin = here;
    }
  }
  result.text += text.substr(done);
  return result;
}

}  // namespace engine
