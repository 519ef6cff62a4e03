/*
 * Turns SVG files into Picture assets with a size, a pivot and named points. Parse first tries
 * Measure, which takes the size and marks directly from text in one fixed form; for other files,
 * librsvg parses the text and measures the marks that MarksIn has found. Both ways share the same
 * steps: set the size with a pivot in the middle, place the marks with y turned upward, and
 * finally make the points relative to the pivot. A file that can't be used is logged and gives
 * null.
 */
#include "engine/drawing/Picture.h"

#include <librsvg/rsvg.h>

#include <algorithm>
#include <cstring>
#include <optional>
#include <string>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/data/Numbers.h"
#include "engine/drawing/PictureDrawing.h"

namespace engine {
namespace {

constexpr float UnitsPerWorldUnit = 100;

// Makes the marks of the pivot and other points measurable but invisible, however the file draws them.
constexpr char HideMarks[] =
    "#pivot, [id^='point-'] { display: inline !important; visibility: hidden !important }";

constexpr char MissingPicture[] = R"(<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100">
  <rect x="3" y="3" width="94" height="94" rx="12" fill="#ffe3f1" stroke="#e0569b" stroke-width="6"/>
  <path d="M28 28 L72 72 M72 28 L28 72" stroke="#e0569b" stroke-width="8" stroke-linecap="round"/>
</svg>)";

/// Returns the size of the viewBox, or without one, the size at which the file wants to be shown.
Vec2 UnitsOf(RsvgHandle* handle) {
  gboolean hasWidth, hasHeight, hasBox;
  RsvgLength width, height;
  RsvgRectangle box;
  rsvg_handle_get_intrinsic_dimensions(handle, &hasWidth, &width, &hasHeight, &height, &hasBox, &box);
  // The viewBox wins over width and height: a file shown 200 pixels wide with a viewBox 100 wide
  // counts as 100 units.
  if (hasBox) return Vec2(box.width, box.height);
  double w = 0, h = 0;
  if (rsvg_handle_get_intrinsic_size_in_pixels(handle, &w, &h)) return Vec2(w, h);
  // Parse refuses this zero size.
  return {};
}

/// Removes `words` from the beginning of `text`. Returns false if it begins differently.
bool TryRead(std::string_view& text, const char* words) {
  const bool does = text.starts_with(words);
  if (does) text.remove_prefix(std::strlen(words));
  return does;
}
/// Does the same with a number.
bool TryRead(std::string_view& text, float& number) {
  // `number` keeps its old value if no number follows.
  const auto read = Numbers::Take<float>(text);
  if (read) number = *read;
  return read.has_value();
}
// Reads the parts in order and stops at the first that doesn't fit. The parts before it are
// already removed from `text` then, so callers that go on after a failure must read from a copy.
template <class... Parts> bool TryRead(std::string_view& text, Parts&&... parts) { return (TryRead(text, parts) && ...); }

struct Measures {
  Vec2 units;
  std::vector<std::pair<std::string, Vec2>> marks;
};

/// Reads the size and marks of an SVG file that our tools have written. That is a hundred times faster than parsing it. Returns
/// nothing for other files.
std::optional<Measures> Measure(std::string_view svg) {
  Measures measures;
  float width = 0, height = 0;
  // `x` and `y` are references, so reading them below fills `measures.units`.
  auto& [x, y] = measures.units;
  auto head = svg;
  if (!TryRead(head, R"(<svg xmlns="http://www.w3.org/2000/svg" width=")", width, R"(" height=")", height, R"(" viewBox="0 0 )", x, " ", y, R"(">)")) return {};
  // Equal sizes mean that one unit is one pixel, so the marks' coordinates need no scaling. The
  // negated comparison also refuses NaN.
  if (x != width || y != height || !(x > 0 && y > 0)) return {};
  // There is always a character to find, as the text begins with the head matched above.
  const auto dropSpace = [&] { svg.remove_suffix(svg.size() - 1 - svg.find_last_not_of(" \r\n")); };
  dropSpace();
  if (svg.ends_with("-->")) {  // skips a comment at the file's end
    svg = svg.substr(0, svg.rfind("<!--"));
    dropSpace();
  }
  if (!svg.ends_with("</svg>")) return {};
  // Goes backwards from the closing tag and takes off one circle at a time, until an element has
  // another form. The marks are therefore listed last to first.
  for (svg.remove_suffix(6);;) {
    dropSpace();
    auto last = svg.substr(svg.rfind('<'));
    const size_t length = last.size();
    if (!TryRead(last, R"(<circle id=")")) break;
    const auto id = last.substr(0, last.find('"'));
    last.remove_prefix(id.size());
    Vec2 place;
    float radius = 0;
    // Nothing may follow the element, as leftover text would mean that the file has another form.
    if (!TryRead(last, R"(" cx=")", place.x, R"(" cy=")", place.y, R"(" r=")", radius, R"(" fill="none"/>)") || !last.empty()) break;
    measures.marks.emplace_back(id, place);
    svg.remove_suffix(length);
  }
  // A mark left in the rest may be drawn or transformed in a way that only librsvg can measure. A
  // mere mention of these words also ends here, which costs time but gives no wrong position.
  if (svg.find("pivot") != svg.npos || svg.find("point-") != svg.npos) return {};
  return measures;
}

// Finds the ids of marks by searching the text, without parsing the XML.
std::vector<std::string> MarksIn(const std::string& svg) {
  std::vector<std::string> marks;
  for (size_t at = svg.find("id="); at != svg.npos; at = svg.find("id=", at + 3)) {
    // The space before `id=` rules out attributes that only end in these letters, such as
    // `data-id=`.
    if (at == 0 || !std::strchr(" \t\r\n", svg[at - 1]) || at + 4 >= svg.size()) continue;
    // The character after `id=` is the quote, single or double, and the same one must close the
    // value. With `id="pivot"` at 10, the name begins at 14 and the quote is found at 19, which
    // gives 5 letters.
    const size_t end = svg.find(svg[at + 3], at + 4);
    if (end == svg.npos) break;
    const std::string id = svg.substr(at + 4, end - at - 4);
    if (id == "pivot" || id.starts_with("point-")) marks.push_back(id);
  }
  return marks;
}

// Takes ownership of `error` and frees it, so the caller must not use it afterwards. Null is
// allowed.
std::string Text(GError* error) {
  std::string text = error ? error->message : "unknown error";
  g_clear_error(&error);
  while (!text.empty() && std::isspace(static_cast<unsigned char>(text.back()))) text.pop_back();
  return text;
}

}  // namespace

// If several points have the same name, the first wins. `point` stays unchanged if there is none.
bool Picture::FindPoint(std::string_view name, Vec2& point) const {
  for (auto& [id, place] : points) {
    if (id != name) continue;
    point = place;
    return true;
  }
  return false;
}

std::shared_ptr<Asset> PictureLoader::Read(const std::string& file) {
  const auto svg = Files::Read(file);
  if (svg) return Parse(*svg, file);
  Log::Error(Resources::ShownName(file) + ": can't be read");
  return nullptr;
}

std::shared_ptr<Asset> PictureLoader::Placeholder() {
  // Parsed only once; the copies share its drawing.
  static const std::shared_ptr<Picture> shared = Parse(MissingPicture, "placeholder");
  return std::make_shared<Picture>(*shared);  // a copy, as each asset has the name that was asked for
}

RsvgHandle* PictureLoader::Open(const std::string& svg, const std::string& file) {
  GError* error = nullptr;
  // The stream doesn't copy the text, so `svg` must stay alive until the handle has been read
  // below.
  GInputStream* stream = g_memory_input_stream_new_from_data(svg.data(), static_cast<gssize>(svg.size()), nullptr);
  GFile* base = g_file_new_for_path(file.c_str());  // the file may contain other pictures from its folder
  // The caller owns the returned handle.
  RsvgHandle* handle = rsvg_handle_new_from_stream_sync(stream, base, RSVG_HANDLE_FLAGS_NONE, nullptr, &error);
  g_object_unref(base);
  g_object_unref(stream);
  if (!handle) Log::Error(Resources::ShownName(file) + ": " + Text(error));
  return handle;
}

RsvgHandle* PictureLoader::OpenPlaceholder() { return Open(MissingPicture, "placeholder"); }

std::shared_ptr<Picture> PictureLoader::Parse(const std::string& svg, const std::string& file) {
  const std::string shown = Resources::ShownName(file);
  auto picture = std::make_shared<Picture>();
  const auto place = [&](const std::string& id, Vec2 at) {
    if (id == "pivot") picture->pivot = at;
    else if (id.starts_with("point-")) picture->points.emplace_back(id.substr(6), at);
  };
  // Must run before `place`, as it sets the pivot to the middle and would overwrite a pivot mark.
  const auto measure = [&](Vec2 units) {
    picture->size = units * (1 / UnitsPerWorldUnit);
    picture->pivot = picture->size * 0.5f;
  };
  // Runs after all marks have been placed, because the pivot may come later in the file than the
  // points that depend on it.
  const auto finish = [&] {
    for (auto& [id, at] : picture->points) at -= picture->pivot;
    return picture;
  };
  if (const auto measures = Measure(svg)) {
    picture->drawing = std::make_shared<Picture::Drawing>(svg, file, measures->units);
    measure(measures->units);
    // SVG counts y downward from the top: in a picture 200 units high, a mark at 50 lies at (200 -
    // 50) / 100 = 1.5 above the lower edge.
    for (auto& [id, at] : measures->marks) place(id, Vec2(at.x, measures->units.y - at.y) * (1 / UnitsPerWorldUnit));
    return finish();
  }

  RsvgHandle* handle = Open(svg, file);
  if (!handle) return nullptr;
  const Vec2 units = UnitsOf(handle);
  auto drawing = std::make_shared<Picture::Drawing>(handle, units);
  if (!(units.x > 0 && units.y > 0)) {
    Log::Error(shown + ": the svg element needs a viewBox, or a width and height");
    return nullptr;
  }
  // Has to precede the measuring below, as it affects the marks' geometry. The size leaves out the
  // terminating zero.
  rsvg_handle_set_stylesheet(handle, reinterpret_cast<const guint8*>(HideMarks), sizeof HideMarks - 1, nullptr);

  picture->drawing = drawing;
  measure(units);
  const RsvgRectangle viewport{0, 0, units.x, units.y};
  double shownWidth, shownHeight;  // the picture's size in librsvg's measurements of the marks below
  if (!rsvg_handle_get_intrinsic_size_in_pixels(handle, &shownWidth, &shownHeight)) {
    shownWidth = units.x;
    shownHeight = units.y;
  }
  // Converts librsvg's measurements to world units. For a viewBox 100 wide shown at 200 pixels,
  // the factor is 100 / 200 / 100 = 0.005, so a mark at 100 lands at 0.5, the middle of a picture
  // 1 unit wide.
  const Vec2 unit(units.x / shownWidth / UnitsPerWorldUnit, units.y / shownHeight / UnitsPerWorldUnit);
  for (auto& id : MarksIn(svg)) {
    RsvgRectangle ink, shape;
    // A shape without width or height, such as a straight line, still has a centre; only one
    // without both is skipped. A skipped pivot leaves the pivot in the middle.
    if (!rsvg_handle_get_geometry_for_layer(handle, ("#" + id).c_str(), &viewport, &ink, &shape, nullptr) ||
        (shape.width <= 0 && shape.height <= 0)) {
      Log::Warning(shown + ": the mark \"" + id + "\" has no shape, so its position is unknown. Draw the mark as a circle");
      continue;
    }
    place(id, {float(shape.x + shape.width / 2) * unit.x, picture->size.y - float(shape.y + shape.height / 2) * unit.y});
  }
  return finish();
}

}  // namespace engine
