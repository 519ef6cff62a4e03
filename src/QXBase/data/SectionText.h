#pragma once
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "engine/data/FieldReader.h"
#include "engine/data/FieldWriter.h"

namespace QX::Base {

/// Parses a JSON object. If that fails, returns nothing and sets `error` to the reason.
std::optional<engine::Json> ParseObject(const std::string& text, std::string& error);
engine::Json ObjectOf(std::vector<engine::Json::Member> members);
/// Returns a function that logs problems in the JSON data called `what`.
engine::Complain ComplainAbout(const std::string& what);

/// Fills `record` from JSON. Missing fields get their defaults, and unknown ones are ignored. If the text is no JSON object,
/// returns false, sets `error` to the reason and leaves `record` unchanged.
template <class T> bool FromText(T& record, const std::string& text, const std::string& name, std::string& error) {
  const auto json = ParseObject(text, error);
  if (!json) return false;
  T read;
  const engine::Complain complain = ComplainAbout(name);
  engine::FieldReader(complain).ReadValue(read, *json);
  record = std::move(read);
  return true;
}
template <class T> std::string ToText(const T& record) { return engine::FieldWriter().WriteValue(record).Write(-1); }

}  // namespace QX::Base
