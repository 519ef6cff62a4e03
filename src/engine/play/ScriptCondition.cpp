/*
 * Turns the words of a script line into a function that tests the running game. The words are read
 * and checked at once, so a badly written condition throws while its line is read. Objects are
 * looked up whenever the function is called, so they may appear, move or vanish in between. The
 * functions keep their own copies of the words, as they outlive the reading of the line.
 */
#include "engine/play/ScriptCondition.h"

#include <cmath>
#include <stdexcept>

#include "engine/data/Json.h"
#include "engine/data/Numbers.h"
#include "engine/objects/Scenes.h"
#include "engine/play/ObjectState.h"
#include "engine/play/ScriptPlace.h"

namespace engine {
namespace {

constexpr double Close = 1e-3;  // numbers that differ by less are equal, as rounding changes them

// Lists are compared item by item with the same tolerance, at whatever depth: [1, 2] equals
// [1.0005, 2]. Other pairs are left to Json's own equality.
bool Same(const Json& a, const Json& b) {
  if (a.IsNumber() && b.IsNumber()) return std::abs(a.Number() - b.Number()) <= Close;
  if (!a.IsList() || !b.IsList()) return a == b;
  if (a.Count() != b.Count()) return false;
  for (int i = 0; i < a.Count(); ++i) if (!Same(a.Items()[i], b.Items()[i])) return false;
  return true;
}

bool Holds(const Json& is, const std::string& comparison, const Json& wanted) {
  if (comparison == "=") return Same(is, wanted);
  if (comparison == "!=") return !Same(is, wanted);
  // Without two numbers there is no order, so < and > don't hold, but nothing is thrown.
  // FieldCondition rejects unknown comparisons, so the last line can only mean >.
  if (!is.IsNumber() || !wanted.IsNumber()) return false;
  if (comparison == "<") return is.Number() < wanted.Number();
  return is.Number() > wanted.Number();
}

std::string Text(const Json& value) { return value.IsText() ? "\"" + value.Text() + "\"" : value.Write(-1); }

ScriptCondition FieldCondition(const std::string& path, const std::string& field, ScriptWords& words) {
  const std::string comparison = words.Next("=, !=, < or >");
  if (comparison != "=" && comparison != "!=" && comparison != "<" && comparison != ">")
    throw std::runtime_error("\"" + comparison + "\" is no comparison; there are =, !=, < and >");
  const std::string text = words.Next("a value");
  // A word that isn't valid JSON, such as Bear, is taken as text, so names need no quotes; 5
  // becomes a number.
  const Json wanted = Json::Parse(text).value_or(Json(text));
  return [=]() -> std::string {
    const Json is = ValueOf(FindForScript(path), field);
    // A text field is compared with the expected value as text, even if that looks like a number.
    if (Holds(is, comparison, is.IsText() ? Json(text) : wanted)) return "";
    return path + " " + field + " is " + Text(is);
  };
}

ScriptCondition NearCondition(const std::string& path, ScriptWords& words) {
  // Takes the option out first, so that it may also stand before the place: after "within 0.1
  // 1.5,2" the next word is 1.5,2.
  const float within = words.Option("within", 0.05f);
  const std::string where = words.Next("a point such as 1.5,2, or another object");
  return [=]() -> std::string {
    const auto point = ScriptWords::Pair(where);
    const Vec2 is = FindForScript(path).Position().XY();
    if (Distance(is, point ? *point : FindForScript(where).Position().XY()) <= within) return "";
    return path + " is at " + Numbers::Write(is.x) + "," + Numbers::Write(is.y);
  };
}

}  // namespace

ScriptCondition ParseCondition(ScriptWords& words) {
  const std::string first = words.Next("a condition");
  if (first == "scene") {
    const std::string name = words.Next("the name of a scene");
    return [=]() -> std::string {
      const std::string is = Scenes::Active() ? Scenes::Active()->Name() : "";
      return is == name ? "" : "the scene is \"" + is + "\"";
    };
  }
  const std::string what = words.Next("the rest of the condition, such as \"exists\"");
  if (what == "exists" || what == "gone") {
    return [=]() -> std::string {
      // An inactive object counts as existing. The lookup must not throw here, as a missing object
      // is a valid answer.
      const bool exists = TryFindForScript(first);
      return exists == (what == "exists") ? "" : exists ? first + " exists" : "there is no object " + first;
    };
  }
  if (what == "active" || what == "inactive") {
    return [=]() -> std::string {
      const bool active = FindForScript(first).IsActive();
      return active == (what == "active") ? "" : first + (active ? " is active" : " is inactive");
    };
  }
  return what == "near" ? NearCondition(first, words) : FieldCondition(first, what, words);
}

}  // namespace engine
