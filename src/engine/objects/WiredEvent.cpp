#include "engine/objects/WiredEvent.h"

#include "engine/data/Describe.h"
#include "engine/data/Log.h"
#include "engine/objects/Description.h"
#include "engine/objects/Object.h"

namespace engine {
namespace {

/// Skips all fields and finds the method with the wanted name.
class MethodFinder : public Description {
 public:
  explicit MethodFinder(std::string_view wanted) : wanted(wanted) {}
  engine::Method found;

  bool WantsMethods() const override { return true; }
  void Method(const char* name, const engine::Method& method) override {
    if (name == wanted) found = method;  // a subclass's method comes last and replaces that of its base class
  }
  bool Begin(const char*) override { return false; }
  void Value(bool&) override {}
  void Value(int&) override {}
  void Value(long long&) override {}
  void Value(float&) override {}
  void Value(double&) override {}
  void Value(std::string&) override {}
  void Value(Vec2&) override {}
  void Value(Vec3&) override {}
  void Value(Quaternion&) override {}
  void Value(Color&) override {}
  void Value(LayerMask&) override {}
  void Enum(int&, const EnumInfo&) override {}
  void Reference(ReferenceSlot) override {}
  void AssetReference(AssetSlot) override {}
  void Record(RecordSlot) override {}
  void List(ListSlot) override {}
  void Dictionary(DictionarySlot) override {}
  void Wired(WiredCalls&) override {}
  bool HasValue(bool has) override { return has; }

 private:
  std::string_view wanted;
};

}  // namespace

Method FindMethod(Described& on, std::string_view name) {
  MethodFinder finder(name);
  on.Describe(finder);
  return finder.found;
}

void WiredCalls::Invoke(const Argument& carried) const {
  // A copy, as a call may change the list or destroy the object that contains it.
  for (auto& call : std::vector(calls)) {
    Object* target = call.target;
    if (!target) continue;
    const Method method = FindMethod(*target, call.method);
    const Argument& argument = call.constant.kind == Argument::Kind::None ? carried : call.constant;
    if (!method.call) Log::Error(ReferencePath(target) + " has no method " + call.method);
    else if (!method.call(method, target, argument)) Log::Error(ReferencePath(target) + "." + call.method + " doesn't accept the argument of this call");
  }
}

}  // namespace engine
