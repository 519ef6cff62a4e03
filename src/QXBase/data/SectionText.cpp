/*
 * Turns text into JSON objects, builds objects from ready members and makes the callback through
 * which problems reach the log.
 */
#include "QXBase/data/SectionText.h"

#include "common/logging/QXLogger.h"

namespace QX::Base {

std::optional<engine::Json> ParseObject(const std::string& text, std::string& error) {
  auto json = engine::Json::Parse(text, &error);
  if (json && json->IsObject()) return json;
  // A text such as [1] parses, so the reason must be set here.
  if (json) error = "this is no JSON object";
  return std::nullopt;
}

engine::Json ObjectOf(std::vector<engine::Json::Member> members) {
  engine::Json object = engine::Json::Object();
  object.Members() = std::move(members);
  return object;
}

engine::Complain ComplainAbout(const std::string& what) {
  return [what](int line, const std::string& problem) { QXLogger::Log(what, "line " + std::to_string(line) + ": " + problem); };
}

}  // namespace QX::Base
