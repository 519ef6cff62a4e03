/*
 * Arranges texts in lines with Pango and answers questions about the result, such as its size,
 * links and caret places. A TextLayout is a handle to shared data, which its constructor looks up
 * in a cache by text, style, width and language. If there is none, the data's constructor
 * separates the mark-up, has Pango lay out the rest at a font size of EmSize, and records lines
 * and links. Lines stay in layout pixels, while links and the results of public methods are
 * multiplied by `unit`. The caret methods ask the kept Pango layout again.
 */
#include "engine/drawing/Text.h"

#include <pango/pangocairo.h>

#include <algorithm>
#include <cstring>
#include <deque>
#include <unordered_map>

#include "engine/drawing/LineEnds.h"
#include "engine/drawing/TextData.h"
#include "engine/objects/Description.h"
#include "engine/platform/Platform.h"

namespace engine {
namespace {

/// Returns the language code that fonts use. For Chinese, it tells traditional from simplified script.
std::string FontLanguage() {
  const std::string language = Platform::Current().Language();
  // Only the script counts, not the region: "zh-Hant-HK" gives "zh-tw", and a plain "zh" gives
  // "zh-cn".
  if (language.starts_with("zh")) return language.find("Hant") != language.npos ? "zh-tw" : "zh-cn";
  return language;
}

// Created at the first call and then shared by all layouts, so the options set here apply to every
// text. The language is left out, as it can change: Data's constructor sets it before each layout.
PangoContext* Context() {
  static PangoContext* context = [] {
    PangoContext* c = pango_font_map_create_context(pango_cairo_font_map_get_default());
    cairo_font_options_t* options = cairo_font_options_create();
    // Without hinting, letters have the same places at every size, so that one layout fits all.
    cairo_font_options_set_hint_style(options, CAIRO_HINT_STYLE_NONE);
    cairo_font_options_set_hint_metrics(options, CAIRO_HINT_METRICS_OFF);
    cairo_font_options_set_antialias(options, CAIRO_ANTIALIAS_GRAY);
    pango_cairo_context_set_font_options(c, options);
    cairo_font_options_destroy(options);
    pango_cairo_context_set_resolution(c, 72);
    // Keeps fractions in the letters' positions. Rounded ones would show as uneven gaps when the
    // layout is scaled up.
    pango_context_set_round_glyph_positions(c, FALSE);
    return c;
  }();
  return context;
}

// Pango counts in 1/1024 of a pixel, so 1536 gives 1.5.
float Pixels(int pangoUnits) { return static_cast<float>(pangoUnits) / PANGO_SCALE; }

/// Returns the font families to try, in order. The default font's medium weight, which plain text uses, is a separate family.
std::string FamiliesOf(const TextStyle& style) {
  // A plain default style gives "Quicksand Medium,Quicksand,Noto Sans", a bold one "Quicksand,Noto
  // Sans".
  const std::string medium = !style.bold && style.font == TextStyle().font ? style.font + " Medium," : "";
  return medium + style.font + ",Noto Sans";
}

// Gives the attribute to the list, which then owns it. The range is in bytes, without `end`. Of
// two attributes with the same start and type, the one added last wins.
void Add(PangoAttrList* to, PangoAttribute* a, int begin, int end) {
  a->start_index = static_cast<guint>(begin);
  a->end_index = static_cast<guint>(end);
  pango_attr_list_insert(to, a);
}

/// Uses one font for all words that aren't in Latin script. The style's font may have only some of their letters, such as the Greek
/// pi.
void UseOneFontForNonLatin(PangoAttrList* to, const std::string& text) {
  PangoScriptIter* at = pango_script_iter_new(text.c_str(), static_cast<int>(text.size()));
  do {
    const char *begin, *end;
    PangoScript script;
    pango_script_iter_get_range(at, &begin, &end, &script);
    // Pango counts digits, spaces and punctuation as part of the script next to them. A range that
    // is still Common has no letters, such as "12:30", and keeps the style's font.
    if (script != PANGO_SCRIPT_LATIN && script != PANGO_SCRIPT_COMMON && script != PANGO_SCRIPT_INHERITED)
      Add(to, pango_attr_family_new("Noto Sans"), static_cast<int>(begin - text.c_str()), static_cast<int>(end - text.c_str()));
  } while (pango_script_iter_next(at));
  pango_script_iter_free(at);
}

// Turns the spans into Pango attributes. Outer spans come first, so where an inner one has the
// same start, it is added later and wins. `pixelsPerUnit` converts sizes in the mark-up to layout
// pixels, and `houseFont` is true for the default font.
void Apply(PangoLayout* layout, const MarkedText& marked, float pixelsPerUnit, bool houseFont) {
  PangoAttrList* attributes = pango_attr_list_new();
  for (auto& span : marked.spans) {
    PangoAttribute* a = nullptr;
    switch (span.kind) {
      case MarkedText::Kind::Bold:
        a = pango_attr_weight_new(PANGO_WEIGHT_BOLD);
        // In a plain style, the first family is the medium one, which would also be used for bold
        // words. TextStyle() is bold, so its families leave that one out.
        if (houseFont) Add(attributes, pango_attr_family_new(FamiliesOf(TextStyle()).c_str()), span.begin, span.end);
        break;
      case MarkedText::Kind::Italic: a = pango_attr_style_new(PANGO_STYLE_ITALIC); break;
      case MarkedText::Kind::Size:
        // With a style of size 0.5, `pixelsPerUnit` is 200, so a marked size of 1 becomes 200
        // pixels, twice EmSize. The limit keeps the product with PANGO_SCALE within an int.
        a = pango_attr_size_new_absolute(static_cast<int>(std::min(span.size * pixelsPerUnit, 5000.0f) * PANGO_SCALE));
        break;
      // The attributes for colours and links only make Pango split the text there. TextDrawing.cpp draws colours and underlines.
      case MarkedText::Kind::Color:
        a = pango_attr_foreground_new(static_cast<guint16>(span.color.r * 65535), static_cast<guint16>(span.color.g * 65535),
                                      static_cast<guint16>(span.color.b * 65535));
        break;
      case MarkedText::Kind::Link: a = pango_attr_underline_new(PANGO_UNDERLINE_SINGLE); break;
    }
    Add(attributes, a, span.begin, span.end);
  }
  // Has to follow the loop: if a Greek word is bold, both family attributes can have the same
  // start, and Noto Sans must win.
  if (houseFont) UseOneFontForNonLatin(attributes, marked.text);
  KeepWordsWhole(attributes, marked.text, FontLanguage());
  pango_layout_set_attributes(layout, attributes);
  pango_attr_list_unref(attributes);
}

/// Finds the left and right edge of a range of bytes in a line. Returns false if the line has none of them.
bool Extent(PangoLayoutLine* line, float lineX, int begin, int end, float& left, float& right) {
  // Both ranges exclude their end, so one that merely touches the line doesn't count: bytes 20 to
  // 25 aren't in a line of bytes 10 to 20.
  if (end <= line->start_index || begin >= line->start_index + line->length) return false;
  int* ranges = nullptr;
  int count = 0;
  // The range is cut to the line, as Pango would otherwise extend it to the layout's edge.
  pango_layout_line_get_x_ranges(line, std::max(begin, line->start_index),
                                 std::min(end, line->start_index + line->length), &ranges, &count);
  // Where writing directions mix, one range of bytes can give several pieces, each as a pair of
  // left and right. The result spans them all. Without pieces, `right` stays below `left`, which
  // gives false.
  left = 1e9f, right = -1e9f;
  for (int i = 0; i < count; ++i) {
    left = std::min(left, Pixels(ranges[2 * i]) - lineX);
    right = std::max(right, Pixels(ranges[2 * i + 1]) - lineX);
  }
  g_free(ranges);
  return right > left;
}

// --- Cache of recent layouts, so that equal texts share one.

struct Cache {
  // Weak, so that an entry doesn't keep its layout alive. It can therefore have expired.
  std::unordered_map<std::string, std::weak_ptr<const TextLayout::Data>> known;
  // Keeps new layouts alive for a while, in order of creation, so that a text whose TextLayout is
  // made anew in each frame is found again.
  std::deque<std::shared_ptr<const TextLayout::Data>> recent;
};
Cache& TheCache() {
  static Cache cache;
  return cache;
}

// Joins everything that affects a layout. A new field of TextStyle that changes the layout must be
// added, or texts that differ only in it would share one. The zero bytes keep language, font and
// text from running into each other.
std::string KeyOf(std::string_view text, const TextStyle& s, float width) {
  const float numbers[] = {s.size, s.lineSpacing, width};
  const char flags[] = {static_cast<char>(s.bold), static_cast<char>(s.markup), static_cast<char>(s.align)};
  std::string key(reinterpret_cast<const char*>(numbers), sizeof numbers);
  key.append(flags, sizeof flags).append(FontLanguage()).append(1, '\0').append(s.font).append(1, '\0').append(text);
  return key;
}

}  // namespace

// Layouts that a TextLayout still holds live on, but the cache no longer knows them, so an equal
// text then gets a new one.
void ClearTextCache() { TheCache() = {}; }

const EnumInfo& EnumOf(TextAlign) {
  static const EnumInfo info("TextAlign", {{"Left", 0}, {"Center", 1}, {"Right", 2}});
  return info;
}
const EnumInfo& EnumOf(TextAnchor) {
  static const EnumInfo info("TextAnchor", {{"Top", 0}, {"Middle", 1}, {"Bottom", 2}});
  return info;
}
void TextStyle::Describe(Description& d) {
  d("font", font)("size", size)("bold", bold)("align", align)("lineSpacing", lineSpacing)("markup", markup);
}

TextLayout::Data::Data(const std::string& text, const TextStyle& style, float width) {
  // A size of zero, below zero or NaN becomes 1e-4, as `unit` is a divisor below and in the caret
  // methods.
  const float em = style.size > 1e-4f ? style.size : 1e-4f;
  // For a size of 0.5, a layout pixel is 0.005 units.
  unit = em / EmSize;
  if (style.markup) marked = ReadMarkup(text);
  else marked.text = text;

  PangoContext* context = Context();
  pango_context_set_language(context, pango_language_from_string(FontLanguage().c_str()));
  layout = pango_layout_new(context);
  PangoFontDescription* font = pango_font_description_new();
  pango_font_description_set_family(font, FamiliesOf(style).c_str());
  pango_font_description_set_absolute_size(font, EmSize * PANGO_SCALE);
  pango_font_description_set_weight(font, style.bold ? PANGO_WEIGHT_BOLD : PANGO_WEIGHT_MEDIUM);
  pango_layout_set_font_description(layout, font);
  pango_font_description_free(font);
  pango_layout_set_text(layout, marked.text.data(), static_cast<int>(marked.text.size()));
  Apply(layout, marked, 1 / unit, style.font == TextStyle().font);
  pango_layout_set_wrap(layout, PANGO_WRAP_WORD_CHAR);
  // The added Pango unit makes up for cutting off the fraction, so that a text doesn't wrap at
  // exactly its own width. The limit of 1e6 keeps the product within an int. Without a width, only
  // line ends in the text start new lines.
  if (width > 0) pango_layout_set_width(layout, static_cast<int>(std::min(width / unit, 1e6f) * PANGO_SCALE) + 1);
  if (style.lineSpacing != 1) pango_layout_set_line_spacing(layout, style.lineSpacing);

  // The x that Pango gives each line. It isn't used to place the lines, only to make Pango's
  // positions relative to their line in Extent.
  std::vector<float> pangoX;
  PangoLayoutIter* at = pango_layout_get_iter(layout);
  do {
    PangoRectangle box;
    pango_layout_iter_get_line_extents(at, nullptr, &box);
    pangoX.push_back(Pixels(box.x));
    lines.push_back({0, Pixels(box.y), Pixels(pango_layout_iter_get_baseline(at)), Pixels(box.width), Pixels(box.height)});
    size = {std::max(size.x, Pixels(box.width)), std::max(size.y, Pixels(box.y + box.height))};
  } while (pango_layout_iter_next_line(at));
  pango_layout_iter_free(at);
  // Pango swaps left and right in lines that are written from the right. Here, left is always left.
  const float share = style.align == TextAlign::Left ? 0 : style.align == TextAlign::Center ? 0.5f : 1;
  // Needs the widest line, so it can't be done in the loop above. If that is 300 wide, a line of
  // 200 gets x = 50 when centred and 100 when aligned right.
  for (auto& line : lines) line.x = (size.x - line.width) * share;

  // Runs after the lines have their final x, which the boxes include. A link that wraps gets a box
  // in each line that it touches.
  for (auto& span : marked.spans) {
    if (span.kind != MarkedText::Kind::Link) continue;
    Link link{span.target, {}};
    for (size_t i = 0; i < lines.size(); ++i) {
      float left, right;
      if (!Extent(pango_layout_get_line_readonly(layout, static_cast<int>(i)), pangoX[i], span.begin, span.end, left, right)) continue;
      link.boxes.push_back({(lines[i].x + left) * unit, lines[i].top * unit, (right - left) * unit, lines[i].height * unit});
    }
    links.push_back(std::move(link));
  }
}

TextLayout::Data::~Data() { g_object_unref(layout); }

TextLayout::TextLayout(std::string_view text, const TextStyle& style, float width) {
  auto& cache = TheCache();
  const std::string key = KeyOf(text, style, width);
  // A new key gets an empty pointer here, so that lock() returns null and the layout is created.
  // The reference stays valid, as entries are only erased after its last use.
  auto& known = cache.known[key];
  data = known.lock();
  if (data) return;
  // Replaces invalid bytes, as Pango and the UTF-8 functions below need valid text. It also adds
  // the final zero that a string_view may lack. Byte indexes thus refer to the repaired text.
  char* valid = g_utf8_make_valid(text.data(), static_cast<gssize>(text.size()));
  data = std::make_shared<Data>(valid, style, width);
  g_free(valid);
  known = data;
  cache.recent.push_back(data);
  if (cache.recent.size() > 200) cache.recent.pop_front();
  // Keys of deleted layouts stay until there are more than 1000 entries, which saves a search at
  // every creation.
  if (cache.known.size() > 1000) std::erase_if(cache.known, [](auto& entry) { return entry.second.expired(); });
}

Vec2 TextLayout::Size() const { return data->size * data->unit; }
int TextLayout::LineCount() const { return static_cast<int>(data->lines.size()); }
std::string TextLayout::WithAllLineBreaks() const {
  int count = 0;
  const PangoLogAttr* at = pango_layout_get_log_attrs_readonly(data->layout, &count);
  std::string pieces;
  // Pango has one attribute for each character, not each byte, so `at` moves on together with `c`.
  for (const char* c = data->marked.text.c_str(); *c; c = g_utf8_next_char(c), ++at) {
    // The attribute allows a break before this character. Spaces and line ends in front of it are
    // replaced by one line end, so "Hello big world" becomes three lines without spaces at their
    // ends.
    if (at->is_line_break && !pieces.empty()) {
      while (pieces.ends_with(' ') || pieces.ends_with('\n')) pieces.pop_back();
      pieces += '\n';
    }
    pieces.append(c, static_cast<size_t>(g_utf8_next_char(c) - c));
  }
  return pieces;
}

const std::vector<TextLayout::Link>& TextLayout::Links() const { return data->links; }

const TextLayout::Link* TextLayout::LinkAt(Vec2 p) const {
  for (auto& link : data->links)
    for (auto& box : link.boxes) if (box.Contains(p)) return &link;
  return nullptr;
}

float TextLayout::CaretX(int byteIndex) const {
  int x = 0;
  const std::string& text = data->marked.text;
  // At the end, no character starts at the index, so the far edge of the last one is used: in
  // "abc", index 3 becomes the trailing edge of the byte at 2. An empty text has no last character
  // and uses index 0.
  const bool atEnd = byteIndex >= static_cast<int>(text.size()) && !text.empty();
  const char* last = atEnd ? g_utf8_prev_char(text.c_str() + text.size()) : nullptr;
  const int index = atEnd ? static_cast<int>(last - text.c_str()) : std::max(byteIndex, 0);
  pango_layout_line_index_to_x(pango_layout_get_line_readonly(data->layout, 0), index, atEnd, &x);
  return (data->lines[0].x + Pixels(x)) * data->unit;
}

int TextLayout::IndexAt(float x) const {
  int index = 0, trailing = 0;
  // The limits keep the product with PANGO_SCALE within an int. Places beyond the line give one of
  // its ends.
  const float inLine = std::clamp(x / data->unit - data->lines[0].x, -1e6f, 1e6f);
  pango_layout_line_x_to_index(pango_layout_get_line_readonly(data->layout, 0), static_cast<int>(inLine * PANGO_SCALE), &index, &trailing);
  const char* text = data->marked.text.c_str();
  // `trailing` counts characters, not bytes. It is 0 in a letter's leading half and otherwise the
  // letter's number of characters. For an "e" with a separate accent, it is 2, which moves the
  // index from 0 to 3.
  return static_cast<int>(g_utf8_offset_to_pointer(text + index, trailing) - text);
}

int TextLayout::NextCaretIndex(int byteIndex, bool forward) const {
  const std::string& text = data->marked.text;
  const char* begin = text.c_str();
  int count = 0;
  const PangoLogAttr* stops = pango_layout_get_log_attrs_readonly(data->layout, &count);
  // The attributes are counted in characters, so the byte index is converted here and back at the
  // end.
  int place = static_cast<int>(g_utf8_pointer_to_offset(begin, begin + std::clamp(byteIndex, 0, static_cast<int>(text.size()))));
  const int step = forward ? 1 : -1;
  // Moves at least one character, then on to the next caret place. There is one more attribute
  // than characters, so `count - 1` is the text's end. The range is checked before `stops` is
  // read, and a step beyond either end is clamped below.
  do place += step;
  while (place > 0 && place < count - 1 && !stops[place].is_cursor_position);
  return static_cast<int>(g_utf8_offset_to_pointer(begin, std::clamp(place, 0, count - 1)) - begin);
}

}  // namespace engine
