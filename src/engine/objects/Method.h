#pragma once
#include <cstring>
#include <string>
#include <string_view>
#include <tuple>
#include <type_traits>
#include <utility>

#include "engine/objects/ClassInfo.h"
#include "engine/objects/Enums.h"
#include "engine/objects/Ref.h"

namespace engine {

/// The argument for a method that data files call by name: a constant from the file, or the value that the event passes on. `To`
/// converts it to the type of the method's parameter.
struct Argument {
  enum class Kind { None, Bool, Number, Text, Object, Other };
  Kind kind = Kind::None;
  bool boolean = false;
  double number = 0;
  std::string text;
  Ref<engine::Object> object;
  const void* other = nullptr;       ///< a value of any other type, such as a touch; only valid during the call
  const void* otherType = nullptr;

  template <class T> static const void* TypeId() { static const char id = 0; return &id; }
  template <class T> static Argument From(const T& v) {
    Argument a;
    if constexpr (std::is_same_v<T, bool>) { a.kind = Kind::Bool; a.boolean = v; }
    else if constexpr (std::is_arithmetic_v<T> || std::is_enum_v<T>) { a.kind = Kind::Number; a.number = static_cast<double>(v); }
    else if constexpr (std::is_convertible_v<T, std::string>) { a.kind = Kind::Text; a.text = v; }
    else if constexpr (std::is_convertible_v<T, engine::Object*>) { a.kind = Kind::Object; a.object = static_cast<engine::Object*>(v); }
    else { a.kind = Kind::Other; a.other = &v; a.otherType = TypeId<T>(); }
    return a;
  }
  /// Returns false if the value can't be converted.
  template <class T> bool To(T& out) const {
    if constexpr (std::is_same_v<T, bool>) { out = kind == Kind::Number ? number != 0 : boolean; return kind == Kind::Bool || kind == Kind::Number; }
    else if constexpr (std::is_arithmetic_v<T>) { out = static_cast<T>(number); return kind == Kind::Number; }
    else if constexpr (std::is_enum_v<T>) {
      if (kind == Kind::Number) { out = static_cast<T>(static_cast<int>(number)); return true; }
      auto v = kind == Kind::Text ? ParseEnum<T>(text) : std::nullopt;
      if (v) out = *v;
      return v.has_value();
    }
    else if constexpr (std::is_same_v<T, std::string>) { out = text; return kind == Kind::Text; }
    else if constexpr (std::is_pointer_v<T>) {
      if (kind == Kind::Other && otherType == TypeId<T>()) { out = *static_cast<const T*>(other); return true; }
      if constexpr (std::is_polymorphic_v<std::remove_pointer_t<T>>) {
        out = object ? dynamic_cast<T>(object.Get()) : nullptr;
        return kind == Kind::Object && (out || !object);
      } else return false;
    }
    else {
      if (kind != Kind::Other || otherType != TypeId<T>()) return false;
      out = *static_cast<const T*>(other);
      return true;
    }
  }
};

/// A method that scene files and animation clips can call by name. It has at most one parameter.
struct Method {
  alignas(void*) unsigned char pointer[2 * sizeof(void*)] = {};
  int arguments = 0;
  /// Returns false if the object or the argument has the wrong type.
  bool (*call)(const Method& self, Described* on, const Argument& argument) = nullptr;
  bool (*accepts)(const Argument& argument) = nullptr;
};

template <class C, class R, class... A> Method MakeMethod(R (C::*method)(A...)) {
  static_assert(sizeof...(A) <= 1, "data calls pass one argument at most");
  Method m;
  m.arguments = sizeof...(A);
  std::memcpy(m.pointer, &method, sizeof method);
  m.call = [](const Method& self, Described* on, const Argument& argument) {
    R (C::*f)(A...);
    std::memcpy(&f, self.pointer, sizeof f);
    C* target = dynamic_cast<C*>(on);
    if (!target) return false;
    if constexpr (sizeof...(A) == 0) {
      (target->*f)();
    } else {
      std::tuple<std::remove_cvref_t<A>...> value{};
      if (!argument.To(std::get<0>(value))) return false;
      (target->*f)(std::get<0>(value));
    }
    return true;
  };
  m.accepts = [](const Argument& argument) {
    if constexpr (sizeof...(A) == 0) return true;
    else {
      std::tuple<std::remove_cvref_t<A>...> value{};
      return argument.To(std::get<0>(value));
    }
  };
  return m;
}

}  // namespace engine
