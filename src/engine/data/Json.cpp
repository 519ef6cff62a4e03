/*
 * Reads JSON text into a tree of Json values and writes such a tree as text. Parse() runs
 * nlohmann's SAX parser over a Cursor, and the parser calls JsonBuilder for each value, name and
 * bracket. Cursor and builder share `reached`, from which the builder works out line numbers.
 * Write() walks the tree recursively and leaves escapes and digits to the same library.
 */
#include "engine/data/Json.h"

#include <algorithm>
#include <charconv>
#include <climits>
#include <cmath>
#include <nlohmann/json.hpp>
#include <stdexcept>

#include "engine/data/Files.h"

namespace engine {
namespace {

/// Limits how deeply lists and objects may be nested. A broken file could otherwise exhaust the stack.
constexpr size_t MaxDepth = 500;

/// The parser's iterator over the text. It stores in `reached` how far the parser has come, to count lines.
struct Cursor {
  using iterator_category = std::forward_iterator_tag;
  using value_type = char;
  using difference_type = std::ptrdiff_t;
  using pointer = const char*;
  using reference = const char&;
  const char* at;
  // A pointer, because the parser copies its iterator and all copies must report to the same
  // place.
  const char** reached;
  reference operator*() const { return *at; }
  Cursor& operator++() { *reached = ++at; return *this; }
  Cursor operator++(int) { Cursor old = *this; ++*this; return old; }
  bool operator==(const Cursor& o) const { return at == o.at; }
};

}  // namespace

/// Receives each value from the parser and builds the tree.
struct JsonBuilder {
  Json root;
  // The lists and objects that aren't closed yet, the innermost last. The pointers stay valid
  // because only the innermost one grows, so no vector that holds an open one is reallocated.
  std::vector<Json*> open;
  Json* slot = &root;  // receives the next value, unless that is a list item
  const char* reached;
  // Everything before this is already counted, so the text is scanned only once in total.
  const char* counted;
  int line = 1;
  std::string error;

  explicit JsonBuilder(std::string_view text) : reached(text.data()), counted(text.data()) {}

  Json* Put(Json value) {
    // Counts the lines up to this value. The parser reads one character beyond a number, so the last one is left out.
    for (; counted < reached - 1; ++counted) line += *counted == '\n';
    Json* at = slot;
    // Outside a list, the value goes to `slot`: the root at first, later the member that key() has
    // just added.
    if (!open.empty() && open.back()->kind == Json::Kind::List) at = &open.back()->items.emplace_back();
    *at = std::move(value);
    // Must follow the assignment, which overwrites the line as well.
    at->line = line;
    return at;
  }
  bool Open(Json value) {
    // With 500 levels open, the next one is refused, and returning false ends the parsing. The
    // limit also bounds the recursion of WriteValue for parsed trees.
    if (open.size() == MaxDepth) {
      for (; counted < reached - 1; ++counted) line += *counted == '\n';
      error = "line " + std::to_string(line) + ": lists and objects are nested more than " + std::to_string(MaxDepth) + " levels deep";
      return false;
    }
    open.push_back(Put(std::move(value)));
    return true;
  }
  bool Close() { open.pop_back(); return true; }

  // The parser requires these function names.
  bool null() { Put({}); return true; }
  bool boolean(bool v) { Put(v); return true; }
  bool number_integer(std::int64_t v) { Put(static_cast<long long>(v)); return true; }
  // The parser reports whole numbers without a minus sign here. 9223372036854775808 is one more
  // than a long long can hold, so it becomes a Float and may lose digits.
  bool number_unsigned(std::uint64_t v) {
    if (v > LLONG_MAX) Put(static_cast<double>(v));
    else Put(static_cast<long long>(v));
    return true;
  }
  bool number_float(double v, const std::string&) { Put(v); return true; }
  bool string(std::string& v) { Put(std::move(v)); return true; }
  bool binary(nlohmann::json::binary_t&) { return false; }
  bool start_object(size_t) { return Open(Json::Object()); }
  // A repeated name is added again, not replaced. Find() then picks the last one.
  bool key(std::string& name) {
    slot = &open.back()->members.emplace_back(std::move(name), Json()).second;
    return true;
  }
  bool end_object() { return Close(); }
  bool start_array(size_t) { return Open(Json::List()); }
  bool end_array() { return Close(); }
  bool parse_error(size_t, const std::string&, const nlohmann::detail::exception& e) {
    const std::string_view text = e.what();
    auto from = text.find("line ");
    if (from == text.npos) from = text.find("] ") + 2;
    error = text.substr(from);
    return false;
  }
};

// Writes the shortest decimal text that identifies the float and reads it back as a double.
// Infinity and NaN keep the plain conversion.
Json::Json(float v) : kind(Kind::Float), number(v) {
  if (!std::isfinite(v)) return;
  char digits[40];
  auto end = std::to_chars(digits, digits + sizeof digits, v).ptr;
  std::from_chars(digits, end, number);
}

std::optional<Json> Json::Parse(std::string_view text, std::string* error) {
  JsonBuilder builder(text);
  const Cursor from{text.data(), &builder.reached}, to{text.data() + text.size(), &builder.reached};
  // The two flags at the end refuse further text after the value and permit comments.
  if (nlohmann::json::sax_parse(from, to, &builder, nlohmann::json::input_format_t::json, true, true))
    return std::move(builder.root);
  if (error) *error = builder.error;
  return std::nullopt;
}

std::optional<Json> Json::ReadFile(const std::string& file, std::string* error) {
  const auto text = Files::Read(file);
  std::string what = "can't be read";
  // `what` keeps its first text if the file can't be read, and Parse() replaces it if the content
  // is invalid.
  if (auto json = text ? Parse(*text, &what) : std::nullopt) return json;
  if (error) *error = file + ": " + what;
  return std::nullopt;
}

namespace {

void WriteText(std::string& out, const std::string& text) {
  // Printable ASCII without quotes or backslashes is copied as it is. Only other texts need the
  // library, which escapes them but keeps UTF-8 letters.
  const bool plain = std::ranges::all_of(text, [](unsigned char c) { return c >= 0x20 && c < 0x7f && c != '"' && c != '\\'; });
  if (plain) {
    out += '"';
    out += text;
    out += '"';
  } else {  // invalid UTF-8 is replaced: better lose a character than the whole file
    out += nlohmann::json(text).dump(-1, ' ', false, nlohmann::json::error_handler_t::replace);
  }
}

void WriteNumber(std::string& out, double v) {
  if (!std::isfinite(v)) throw std::invalid_argument("JSON can't contain an infinite number or NaN");
  char digits[64];
  // The library's function adds ".0" to whole values, so 2.0 is written as "2.0" and is read back
  // as a Float.
  out.append(digits, nlohmann::detail::to_chars(digits, digits + sizeof digits, v));
}

void NewLine(std::string& out, int indent, int depth) {
  if (indent < 0) return;
  out += '\n';
  // An indent of 4 at depth 2 gives 8 blanks.
  out.append(static_cast<size_t>(indent) * depth, ' ');
}

void WriteValue(std::string& out, const Json& json, int indent, int depth) {
  switch (json.GetKind()) {
    case Json::Kind::Null: out += "null"; return;
    case Json::Kind::Bool: out += json.Bool() ? "true" : "false"; return;
    case Json::Kind::Int: out += std::to_string(json.Long()); return;
    case Json::Kind::Float: WriteNumber(out, json.Number()); return;
    case Json::Kind::Text: WriteText(out, json.Text()); return;
    case Json::Kind::List:
      out += '[';
      for (bool first = true; auto& item : json.Items()) {
        if (!std::exchange(first, false)) out += ',';
        NewLine(out, indent, depth + 1);
        WriteValue(out, item, indent, depth + 1);
      }
      // An empty list stays "[]", without a line break inside.
      if (json.Count()) NewLine(out, indent, depth);
      out += ']';
      return;
    case Json::Kind::Object:
      out += '{';
      for (bool first = true; auto& [name, value] : json.Members()) {
        if (!std::exchange(first, false)) out += ',';
        NewLine(out, indent, depth + 1);
        WriteText(out, name);
        out += indent < 0 ? ":" : ": ";
        WriteValue(out, value, indent, depth + 1);
      }
      if (json.Count()) NewLine(out, indent, depth);
      out += '}';
  }
}

}  // namespace

std::string Json::Write(int indent) const {
  std::string out;
  WriteValue(out, *this, indent, 0);
  return out;
}

long long Json::Long(long long fallback) const {
  if (kind == Kind::Int) return integer;
  // 9e18 is just below the limit of long long, about 9.22e18, so the conversion can't overflow.
  // The negated comparison also catches NaN. Decimals are cut off: -2.9 gives -2.
  if (kind != Kind::Float || !(std::abs(number) < 9e18)) return fallback;
  return static_cast<long long>(number);
}

int Json::Int(int fallback) const {
  const long long v = Long(fallback);
  // 3000000000 doesn't fit into an int and gives the fallback, not a wrapped number.
  return v < INT_MIN || v > INT_MAX ? fallback : static_cast<int>(v);
}

const Json* Json::Find(std::string_view name) const {
  // Searches backwards: if a name occurs twice, the last one counts, as in most parsers.
  for (auto m = members.rbegin(); m != members.rend(); ++m) if (m->first == name) return &m->second;
  return nullptr;
}
Json* Json::Find(std::string_view name) { return const_cast<Json*>(std::as_const(*this).Find(name)); }

const Json& Json::operator[](std::string_view name) const {
  static const Json null;
  const Json* found = Find(name);
  return found ? *found : null;
}

// A null value becomes an object. If the name occurs twice, the last one is replaced, which is the
// one that Find() returns. Adding another member later may invalidate the returned reference.
Json& Json::Set(std::string name, Json value) {
  if (kind == Kind::Null) kind = Kind::Object;
  if (Json* old = Find(name)) return *old = std::move(value);
  return members.emplace_back(std::move(name), std::move(value)).second;
}

Json& Json::Add(Json value) {
  if (kind == Kind::Null) kind = Kind::List;
  return items.emplace_back(std::move(value));
}

void Json::Remove(std::string_view name) {
  // Removes all members with this name, as otherwise an earlier duplicate would reappear in
  // Find().
  std::erase_if(members, [&](auto& m) { return m.first == name; });
}

bool Json::operator==(const Json& o) const {
  // The order of members matters, and 2 differs from 2.0 because the kinds differ.
  return kind == o.kind && integer == o.integer && number == o.number && text == o.text && items == o.items &&
         members == o.members;
}

}  // namespace engine
