#pragma once
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

namespace engine {

/// A JSON value that keeps the order of its members and knows its line, so that complaints can say where.
/// Whole and floating numbers stay apart: 2 and 2.0 are written as they were.
class Json {
 public:
  enum class Kind { Null, Bool, Int, Float, Text, List, Object };
  using Member = std::pair<std::string, Json>;

  Json() = default;
  Json(bool v) : kind(Kind::Bool), integer(v) {}
  Json(int v) : kind(Kind::Int), integer(v) {}
  Json(long long v) : kind(Kind::Int), integer(v) {}
  Json(double v) : kind(Kind::Float), number(v) {}
  Json(float v);  ///< as the shortest number that reads back as the same float
  Json(std::string v) : kind(Kind::Text), text(std::move(v)) {}
  Json(const char* v) : Json(std::string(v)) {}
  static Json List() { Json j; j.kind = Kind::List; return j; }
  static Json Object() { Json j; j.kind = Kind::Object; return j; }

  /// Empty on bad text, with `error` telling line and column.
  static std::optional<Json> Parse(std::string_view text, std::string* error = nullptr);
  static std::optional<Json> ReadFile(const std::string& file, std::string* error = nullptr);
  /// Four spaces a level, or in one line with `indent` -1. A number that isn't one (NaN) throws.
  std::string Write(int indent = 4) const;

  Kind GetKind() const { return kind; }
  bool IsNull() const { return kind == Kind::Null; }
  bool IsNumber() const { return kind == Kind::Int || kind == Kind::Float; }
  bool IsText() const { return kind == Kind::Text; }
  bool IsList() const { return kind == Kind::List; }
  bool IsObject() const { return kind == Kind::Object; }
  // Each gives the fallback when the value is of another kind.
  bool Bool(bool fallback = false) const { return kind == Kind::Bool ? integer != 0 : fallback; }
  double Number(double fallback = 0) const { return kind == Kind::Int ? double(integer) : kind == Kind::Float ? number : fallback; }
  int Int(int fallback = 0) const;
  long long Long(long long fallback = 0) const;
  const std::string& Text() const { return text; }  ///< empty for other kinds
  std::string Text(std::string_view fallback) const { return kind == Kind::Text ? text : std::string(fallback); }

  int Count() const { return static_cast<int>(kind == Kind::List ? items.size() : members.size()); }
  const std::vector<Json>& Items() const { return items; }
  std::vector<Json>& Items() { return items; }
  const std::vector<Member>& Members() const { return members; }
  std::vector<Member>& Members() { return members; }
  const Json* Find(std::string_view name) const;
  Json* Find(std::string_view name);
  const Json& operator[](std::string_view name) const;  ///< null when it isn't there
  bool Has(std::string_view name) const { return Find(name); }
  Json& Set(std::string name, Json value);               ///< replaces, or adds at the end
  Json& Add(Json value);
  void Remove(std::string_view name);
  int Line() const { return line; }
  bool operator==(const Json& o) const;                  ///< lines don't count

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
