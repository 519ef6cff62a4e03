#pragma once
#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "engine/data/FieldReader.h"
#include "engine/data/FieldWriter.h"

namespace QX::Base {

/// The text as a JSON object; nothing, with the reason in `error`, when it is none.
std::optional<engine::Json> ParseObject(const std::string& text, std::string& error);
/// An object with these members, as for a request's body.
engine::Json ObjectOf(std::vector<engine::Json::Member> members);
/// For fields of a record that can't be read: a line in the log that says which.
engine::Complain ComplainAbout(const std::string& what);

/// Reads a record that came from outside: what the text doesn't say keeps its default, what the record doesn't know is
/// passed over. False, with the reason, when the text is no JSON object; `record` is as before then.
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
