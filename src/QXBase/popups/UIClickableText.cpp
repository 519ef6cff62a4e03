/*
 * Turns text with link tags into the markup that Label shows, and turns taps back into link names.
 * SetText stores the source in `written`; Rebuild derives `text` from it, using a link's index as
 * its target and keeping the real names in `names`. Links maps the indexes back to names and moves
 * the layout's boxes into local coordinates, where OnPointerClick tests them.
 */
#include "QXBase/popups/UIClickableText.h"

#include <algorithm>
#include <cstdio>
#include <optional>
#include <string_view>

#include "engine/data/Numbers.h"
#include "engine/objects/Description.h"

namespace QX::Base {
namespace {

struct FoundLink { size_t begin, end; std::string_view name, label; };

// A name that is empty or followed by whitespace is skipped, and the search goes on one character
// later. A missing closing tag ends the search at once, since no later link could have one either.
// The returned views point into `text`, which must outlive them.
std::optional<FoundLink> FindLink(std::string_view text, size_t from) {
  constexpr std::string_view opening = "<a href=", closing = "</a>";
  for (size_t at = text.find(opening, from); at != text.npos; at = text.find(opening, at + 1)) {
    const size_t name = at + opening.size(), nameEnd = text.find_first_of("> \t\r\n\v\f", name);
    if (nameEnd == text.npos || text[nameEnd] != '>' || nameEnd == name) continue;
    const size_t end = text.find(closing, nameEnd);
    if (end == text.npos) return std::nullopt;
    return FoundLink{at, end + closing.size(), text.substr(name, nameEnd - name), text.substr(nameEnd + 1, end - nameEnd - 1)};
  }
  return std::nullopt;
}

/// Puts an invisible character into everything that looks like a link tag, so that the label shows it as plain text.
std::string EscapeLinkTags(std::string_view text) {
  std::string out;
  for (size_t i = 0; i < text.size(); ++i) {
    out += text[i];
    if (text[i] != '<') continue;
    const auto next = text.substr(i + 1, 2);
    // An unescaped stray tag would reach the layout as a real link, and its target needn't be an
    // index that Links can convert.
    if (next == "a " || next == "A " || next == "/a" || next == "/A") out += "\u2060";
  }
  return out;
}

/// Replaces tags such as `<quad name=Star size=20 width=1.5 />` by room for a picture. `width` is a multiple of `size`, rounded to
/// quarters.
std::string WithRoomForPictures(std::string text, float lineSize) {
  for (size_t at = text.find("<quad name="); at != text.npos; at = text.find("<quad name=", at + 1)) {
    const size_t end = text.find(" />", at), values = text.rfind(" size=", end);
    if (end == text.npos || values == text.npos || values < at || end - at > 200) continue;
    std::string_view said = std::string_view(text).substr(values + 6, end - values - 6);
    auto size = Numbers::Take<float>(said);
    if (size && said.starts_with('%')) *size *= lineSize / 100, said.remove_prefix(1);
    if (!size || !said.starts_with(" width=")) continue;
    said.remove_prefix(7);
    const auto width = Numbers::Take<float>(said);
    if (!width) continue;
    std::string room;
    // U+2005 is a quarter of an em wide, so width=1.5 gives int(1.5 * 4 + 0.5) = 6 of them. The
    // limits keep the count between 1 and 200.
    for (int quarters = int(std::clamp(*width, 0.25f, 50.0f) * 4 + 0.5f); quarters > 0; --quarters) room += "\u2005";
    text.replace(at, end + 3 - at, "<size=" + Numbers::Write(std::max(*size, 1.0f)) + ">" + room + "</size>");
  }
  return text;
}

std::string Hex(const Color& c) {
  const auto byte = [](float v) { return int(std::clamp(v, 0.0f, 1.0f) * 255 + 0.5f); };
  char text[8];
  std::snprintf(text, sizeof text, "#%02X%02X%02X", byte(c.r), byte(c.g), byte(c.b));
  return text;
}

}  // namespace

void UIClickableText::Describe(Description& d) {
  Label::Describe(d);
  d("hyperlinkColor", hyperlinkColor)("boldHyperlinks", boldHyperlinks);
}

void UIClickableText::Awake() {
  Label::Awake();
  style.markup = true;
  // If SetText ran before Awake, `text` is already converted, and a second pass would take the
  // indexes for names.
  if (written.empty()) SetText(text);
}

void UIClickableText::SetText(std::string to) {
  std::erase(to, '\r');
  written = std::move(to);
  Rebuild();
}

void UIClickableText::Rebuild() {
  const std::string_view all = written;
  names.clear();
  text.clear();
  size_t done = 0;
  while (const auto link = FindLink(all, done)) {
    text += EscapeLinkTags(all.substr(done, link->begin - done));
    // The index is written before the name is added, so the first link gets 0 and finds names[0].
    text += "<a href=" + std::to_string(names.size()) + "><color=" + Hex(hyperlinkColor) + ">" + (boldHyperlinks ? "<b>" : "") +
            EscapeLinkTags(link->label) + (boldHyperlinks ? "</b>" : "") + "</color></a>";
    names.emplace_back(link->name);
    done = link->end;
  }
  text = WithRoomForPictures(text + EscapeLinkTags(all.substr(done)), style.size);
}

std::vector<UIClickableText::HrefInfo> UIClickableText::Links() const {
  std::vector<HrefInfo> links;
  const auto* rect = Get<UIRect>();
  const Vec2 topLeft = rect ? TopLeft(rect->LocalRect()) : Vec2{};
  for (auto& link : Layout().Links()) {
    HrefInfo info{names.at(std::stoul(link.target)), {}};
    // Layout boxes count y downwards from the top, local rectangles upwards: with a top of 50, a
    // box at y 10 with height 20 starts at 50 - 10 - 20 = 20.
    for (auto& box : link.boxes) info.boxes.push_back({topLeft.x + box.x, topLeft.y - box.y - box.height, box.width, box.height});
    links.push_back(std::move(info));
  }
  return links;
}

void UIClickableText::OnPointerClick(const PointerData& p) {
  const Vec2 at = Get<UIRect>()->ScreenToLocal(p.position);
  // Links returns copies, so `link.name` stays valid even if a listener sets a new text.
  for (auto& link : Links())
    for (auto& box : link.boxes) if (box.Contains(at)) return OnLinkClicked(link.name);
}

}  // namespace QX::Base
