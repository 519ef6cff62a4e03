#pragma once
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace engine {

/// A JSON value. It keeps the order of its members, and its line in the file for error messages. Whole and floating-point numbers
/// are different kinds, so 2.0 isn't written as 2.
class Json {
 public:
  enum class Kind { Null, Bool, Int, Float, Text, List, Object };
  using Member = std::pair<std::string, Json>;

  Json() = default;
  Json(bool v) : kind(Kind::Bool), integer(v) {}
  Json(int v) : kind(Kind::Int), integer(v) {}
  Json(long long v) : kind(Kind::Int), integer(v) {}
  Json(double v) : kind(Kind::Float), number(v) {}
  Json(float v);  ///< 0.1f is stored as 0.1, not as 0.10000000149
  Json(std::string v) : kind(Kind::Text), text(std::move(v)) {}
  Json(const char* v) : Json(std::string(v)) {}
  static Json List() { Json j; j.kind = Kind::List; return j; }
  static Json Object() { Json j; j.kind = Kind::Object; return j; }

  /// Returns no value if the text is invalid. `error` then tells the line.
  static std::optional<Json> Parse(std::string_view text, std::string* error = nullptr);
  static std::optional<Json> ReadFile(const std::string& file, std::string* error = nullptr);
  /// Writes `indent` spaces for each level, or a single line if `indent` is -1. Throws if a number is infinite or NaN.
  std::string Write(int indent = 4) const;

  Kind GetKind() const { return kind; }
  bool IsNull() const { return kind == Kind::Null; }
  bool IsNumber() const { return kind == Kind::Int || kind == Kind::Float; }
  bool IsText() const { return kind == Kind::Text; }
  bool IsList() const { return kind == Kind::List; }
  bool IsObject() const { return kind == Kind::Object; }
  // These functions return `fallback` if the value is of another kind.
  bool Bool(bool fallback = false) const { return kind == Kind::Bool ? integer != 0 : fallback; }
  double Number(double fallback = 0) const { return kind == Kind::Int ? double(integer) : kind == Kind::Float ? number : fallback; }
  int Int(int fallback = 0) const;
  long long Long(long long fallback = 0) const;
  const std::string& Text() const { return text; }  ///< empty if the value isn't a text
  std::string Text(std::string_view fallback) const { return kind == Kind::Text ? text : std::string(fallback); }

  int Count() const { return static_cast<int>(kind == Kind::List ? items.size() : members.size()); }
  const std::vector<Json>& Items() const { return items; }
  std::vector<Json>& Items() { return items; }
  const std::vector<Member>& Members() const { return members; }
  std::vector<Member>& Members() { return members; }
  const Json* Find(std::string_view name) const;
  Json* Find(std::string_view name);
  const Json& operator[](std::string_view name) const;  ///< returns a null value if there is no such member
  bool Has(std::string_view name) const { return Find(name); }
  Json& Set(std::string name, Json value);               ///< replaces the member, or adds it at the end
  Json& Add(Json value);
  void Remove(std::string_view name);
  int Line() const { return line; }
  bool operator==(const Json& o) const;                  ///< ignores the line numbers

 private:
  friend struct JsonBuilder;
  Kind kind = Kind::Null;
  int line = 0;
  long long integer = 0;
  double number = 0;
  std::string text;
  std::vector<Json> items;
  std::vector<Member> members;
};

}  // namespace engine
