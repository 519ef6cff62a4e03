/*
 * Fills the fields of described objects from a JSON tree. An object's Describe names each field to
 * Begin, which points `value` at the matching JSON; methods such as Value, Enum, Reference and
 * List then convert whatever `value` points at. `frame` belongs to the struct being read and
 * `outer` holds the frames around it, so each BeginStruct needs its EndStruct. Mistakes go to
 * `complain`, and reading continues with the next field.
 */
#include "engine/data/FieldReader.h"

#include <algorithm>
#include <climits>

#include "engine/data/Asset.h"
#include "engine/data/Palette.h"
#include "engine/objects/Layers.h"
#include "engine/objects/Registry.h"
#include "engine/objects/SceneObject.h"
#include "engine/objects/WiredEvent.h"

namespace engine {

// Builds a location from the class being read and the names in `path`: class Door with the path
// hinge, angle gives "Door.hinge.angle: ". `path` holds bare pointers, so a name passed to Begin
// must live until the matching End.
void FieldReader::Problem(const Json& at, const std::string& what) const {
  std::string where;
  if (reading) where = reading->ShortName();
  for (auto* name : path) where += (where.empty() ? "" : ".") + std::string(name);
  complain(at.Line(), where + ": " + what);
}

// Hands `ok` back, so that callers can test and complain in one condition. The message names the
// kind of `*value`, which must therefore already point at the JSON in question.
bool FieldReader::Expect(bool ok, const char* kind) const {
  if (!ok) Problem(std::string("expected ") + kind + ", found " + KindName(*value));
  return ok;
}

void FieldReader::Read(Described& object, const Json& json) {
  // Read can run inside another Read, through Record. The outer class is kept here and restored at
  // the end, so that later messages name the right class.
  auto* const outerReading = std::exchange(reading, &object.GetClass());
  value = &json;
  BeginStruct();
  if (frame.json) object.Describe(*this);
  EndStruct();
  reading = outerReading;
}

// The old frame is pushed even if the value has the wrong kind, so that EndStruct can pop without
// a check. `frame.json` then stays null, and Begin finds no fields.
void FieldReader::BeginStruct() {
  outer.push_back(frame);
  frame = {};
  if (Expect(value->IsObject() || value->IsList(), "an object")) frame.json = value;
}

void FieldReader::EndStruct() {
  // Must come before the pop, as ReportUnused looks at the current frame and at the depth of
  // `outer`.
  if (frame.json) ReportUnused();
  frame = outer.back();
  outer.pop_back();
}

// Returns false if the JSON has nothing for this field, which then keeps its value. Nothing is
// pushed to `path` in that case, so End may only follow a true result.
bool FieldReader::Begin(const char* name) {
  if (!frame.json) return false;
  if (frame.json->IsList()) {
    // Items of a list go to the fields in order. With [1, 2] and three fields, the third call
    // finds `next` at 2 and returns false.
    if (frame.next == frame.json->Count()) return false;
    value = &frame.json->Items()[frame.next++];
  } else {
    const Json* member = frame.Member(name);
    if (!member) return false;
    value = member;
  }
  path.push_back(name);
  return true;
}

void FieldReader::ReportUnused() const {
  if (frame.json->IsList()) {
    if (frame.next < frame.json->Count()) Problem(frame.json->Items()[frame.next], "the list has more values than the class has fields");
    return;
  }
  frame.EachUnusedMember([&](const Json::Member& member) {
    auto& [name, json] = member;
    // The size is 1 only in the outermost struct, as BeginStruct has pushed a single frame by
    // then.
    if (name == "type" && outer.size() == 1) return;  // the class name was read when the object was created
    const bool twice = std::ranges::count(frame.json->Members(), name, &Json::Member::first) > 1;
    Problem(json, twice ? "\"" + name + "\" occurs twice" : "has no field \"" + name + "\"");
  });
}

void FieldReader::Value(bool& v) {
  if (Expect(value->GetKind() == Json::Kind::Bool, "true or false")) v = value->Bool();
}
void FieldReader::Value(int& v) {
  // Starts with the old value. If the JSON isn't a whole number, `n` is still in range and `v` is
  // only assigned its own value again.
  long long n = v;
  Value(n);
  if (n < INT_MIN || n > INT_MAX) Problem("the number is too large");
  else v = static_cast<int>(n);
}
void FieldReader::Value(long long& v) {
  // Both readings must agree. 2.5 is refused, because no whole number equals it.
  if (Expect(value->IsNumber() && static_cast<double>(value->Long()) == value->Number(), "a whole number")) v = value->Long();
}
void FieldReader::Value(float& v) {
  if (Expect(value->IsNumber(), "a number")) v = static_cast<float>(value->Number());
}
void FieldReader::Value(double& v) {
  if (Expect(value->IsNumber(), "a number")) v = value->Number();
}
void FieldReader::Value(std::string& v) {
  if (Expect(value->IsText(), "a text")) v = value->Text();
}

// Checks the whole list before it writes, so `out` is untouched if the result is false. `out`
// needs room for `most` numbers; if the list is shorter, the rest keep what the caller put there.
bool FieldReader::Numbers(float* out, int least, int most) const {
  bool ok = value->IsList() && value->Count() >= least && value->Count() <= most;
  if (ok) for (auto& n : value->Items()) ok = ok && n.IsNumber();
  if (!ok) return false;
  for (auto& n : value->Items()) *out++ = static_cast<float>(n.Number());
  return true;
}
void FieldReader::Value(Vec2& v) {
  float n[2];
  if (Expect(Numbers(n, 2, 2), "[x, y]")) v = {n[0], n[1]};
}
void FieldReader::Value(Vec3& v) {
  // z starts with the old value, so [1, 2] changes x and y and leaves z as it was.
  float n[3] = {0, 0, v.z};
  if (Expect(Numbers(n, 2, 3), "[x, y] or [x, y, z]")) v = {n[0], n[1], n[2]};
}
void FieldReader::Value(Quaternion& v) {
  float n[3];
  // A single number is the short form, which FieldWriter uses for rotations whose x and y are 0.
  if (value->IsNumber()) v = Quaternion::Turn(static_cast<float>(value->Number()));
  else if (Expect(Numbers(n, 3, 3), "degrees, or [x, y, z] in degrees")) v = Quaternion::Euler({n[0], n[1], n[2]});
}
void FieldReader::Value(Color& v) {
  // A value that isn't text is reported only by Expect, not a second time as an unknown colour.
  if (Expect(value->IsText(), "a colour") && !Palette::Find(value->Text(), v))
    Problem("\"" + value->Text() + "\" is neither written as \"#rrggbb\" nor the name of a colour in the palette");
}

void FieldReader::Value(LayerMask& v) {
  // A default LayerMask stands for all layers. FieldWriter writes the same word for it.
  if (value->Text() == "Everything") return void(v = {});
  if (!Expect(value->IsList(), "a list of layers or \"Everything\"")) return;
  // Starts without any layer, so [] gives an empty mask. Layer 3 adds bit 3, which is 8; an
  // unknown name is reported and adds nothing.
  v.bits = 0;
  for (auto& name : value->Items()) {
    const int layer = Layers::Find(name.Text());
    if (layer >= 0) v.bits |= 1u << layer;
    else Problem(name, "there is no layer \"" + name.Text() + "\"");
  }
}

void FieldReader::Enum(int& v, const EnumInfo& info) {
  auto one = [&](const Json& json, int& n) {
    // Integers are taken as they are, without a look at the names of the enum.
    if (json.GetKind() == Json::Kind::Int) return void(n = json.Int());
    if (auto member = info.ValueOf(json.Text())) n = *member;
    else Problem(json, std::string(info.name) + " has no value \"" + json.Text() + "\"");
  };
  if (!value->IsList()) return one(*value, v);
  v = 0;  // a list of names means combined flags
  for (auto& item : value->Items()) {
    // Stays 0 for an unknown name, so that the other flags still count. Names with the values 1
    // and 4 give 5.
    int flag = 0;
    one(item, flag);
    v |= flag;
  }
}

void FieldReader::Reference(ReferenceSlot slot) {
  // An explicit null clears the reference, while a missing member leaves it alone, as Begin
  // returns false for it.
  if (value->IsNull()) return void(slot.set(slot.ref, nullptr));
  if (!Expect(value->IsText(), "the path of an object")) return;
  const std::string& to = value->Text();
  Object* found = ResolveReference(from, to, slot.wanted);
  if (found && slot.set(slot.ref, found)) return;
  // For a reference to an interface, ResolveReference returns the whole object. Looks for its component with that interface.
  if (auto* object = dynamic_cast<SceneObject*>(found))
    for (auto* c : object->Components()) if (slot.set(slot.ref, c)) return;
  const std::string kind = slot.wanted ? std::string(slot.wanted->ShortName()) : "component of the right kind";
  // Resolves the path again without the part after "#" and without a wanted class, to tell a
  // missing object from a missing component. Without "#", `find` returns npos and `substr` keeps
  // the whole path.
  Problem(ResolveReference(from, to.substr(0, to.find('#')), nullptr) ? "\"" + to + "\" has no " + kind
                                                                     : "there is no object \"" + to + "\"");
}

void FieldReader::AssetReference(AssetSlot slot) {
  if (value->IsNull()) return void(slot.set(slot.pointer, nullptr));
  if (!Expect(value->IsText(), "the name of an asset")) return;
  std::string problem;
  // The pointer takes whatever Load returns, even if there is a problem to report.
  slot.set(slot.pointer, Resources::Load(*slot.wanted, value->Text(), &problem));
  if (!problem.empty()) Problem(problem);
}

void FieldReader::Record(RecordSlot slot) {
  if (value->IsNull()) return void(slot.set(slot.pointer, nullptr));
  const Json& json = *value;
  const Json& type = json["type"];
  auto record = slot.get(slot.pointer);
  // The class comes from "type" if that is given, else from the record that is already there, else
  // from the declaration of the field.
  const ClassInfo* info = type.IsText() ? Registry::Find(type.Text()) : record ? &record->GetClass() : slot.declared;
  if (!info || !info->create || !info->IsKindOf(*slot.declared))
    return Problem("\"" + type.Text() + "\" isn't a class that can be used as " + std::string(slot.declared->ShortName()));
  // A record of the right class is filled in place, so fields that the JSON leaves out keep their
  // values. Otherwise a new record replaces it.
  if (!record || &record->GetClass() != info) {
    record.reset(info->create());
    slot.set(slot.pointer, record);
  }
  // Hides the enclosing objects from Read, which only accepts a field "type" in the outermost object.
  auto outerFrames = std::exchange(outer, {});
  Read(*record, json);
  outer = std::move(outerFrames);
}

void FieldReader::List(ListSlot slot) {
  if (!Expect(value->IsList(), "a list")) return;
  // Kept apart from `value`, which moves on with each element and with anything nested in it.
  const Json& json = *value;
  slot.resize(slot.list, 0);  // new elements must start with default values
  slot.resize(slot.list, json.Count());
  for (int i = 0; i < json.Count(); ++i) {
    value = &json.Items()[i];
    slot.visit(slot.list, i, *this);
  }
}

void FieldReader::Dictionary(DictionarySlot slot) {
  const Json& json = *value;
  if (!Expect(slot.textKeys ? json.IsObject() : json.IsList(), slot.textKeys ? "an object" : "a list of [key, value]")) return;
  slot.clear(slot.dictionary);
  // Key and item are read in the same `insert` call, so each needs a reader with its own `value`.
  // The second reader takes over the class and the path, so that its messages name the same field.
  FieldReader keys(complain, from);
  keys.reading = reading;
  keys.path = path;
  for (auto& [name, item] : json.Members()) {
    const Json key(name);
    keys.value = &key;
    value = &item;
    slot.insert(slot.dictionary, keys, *this);
  }
  for (auto& pair : json.Items()) {
    // Expect describes `*value`, so it must point at the pair before the check. A malformed pair
    // is reported and skipped.
    value = &pair;
    if (!Expect(pair.Count() == 2 && pair.IsList(), "[key, value]")) continue;
    keys.value = &pair.Items()[0];
    value = &pair.Items()[1];
    slot.insert(slot.dictionary, keys, *this);
  }
}

void FieldReader::Wired(WiredCalls& wired) {
  // Emptied before the kind is checked, so a value of the wrong kind leaves no calls behind. A
  // single object counts as a list with one call.
  wired.calls.clear();
  if (value->IsObject()) return ReadCall(*value, wired);
  if (!Expect(value->IsList(), "a call or a list of calls")) return;
  for (auto& call : value->Items()) ReadCall(call, wired);
}

// Builds the call in a local variable and adds it only once target, method and argument fit.
// Unknown members are reported but don't prevent the call.
void FieldReader::ReadCall(const Json& json, WiredCalls& wired) {
  WiredCalls::Call call;
  call.method = json["call"].Text();
  for (auto& [name, item] : json.Members())
    if (name != "on" && name != "call" && name != "with") Problem(item, "a call contains only \"on\", \"call\" and \"with\", not \"" + name + "\"");
  if (call.method.empty()) return Problem(json, "a call needs \"call\", the name of a method");

  const Json& with = json["with"];
  if (with.GetKind() == Json::Kind::Bool) call.constant = Argument::From(with.Bool());
  else if (with.IsNumber()) call.constant = Argument::From(with.Number());
  else if (with.IsText()) call.constant = Argument::From(with.Text());
  else if (with.IsObject()) {
    Object* object = ResolveReference(from, with["object"].Text(), nullptr);
    if (!object) return Problem(with, "there is no object \"" + with["object"].Text() + "\"");
    call.constant = Argument::From(object);
  }

  const std::string on = json["on"].Text(".");
  Object* target = ResolveReference(from, on, nullptr);
  if (!target) return Problem(json, "there is no object \"" + on + "\"");
  engine::Method method = FindMethod(*target, call.method);
  // If the object itself lacks the method, the first component that has it becomes the target.
  if (auto* object = dynamic_cast<SceneObject*>(target); object && !method.call)
    for (auto* c : object->Components())
      if ((method = FindMethod(*c, call.method)).call) {
        target = c;
        break;
      }
  if (!method.call) return Problem(json, "\"" + on + "\" has no method \"" + call.method + "\"");
  // Without a constant there is nothing to check here.
  if (call.constant.kind != Argument::Kind::None && !method.accepts(call.constant))
    return Problem(with, call.method + " doesn't accept this value");
  call.target = target;
  wired.calls.push_back(std::move(call));
}

}  // namespace engine
