#pragma once
#include <map>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/math/Color.h"
#include "engine/math/Quaternion.h"
#include "engine/objects/ClassInfo.h"
#include "engine/objects/Enums.h"
#include "engine/objects/Method.h"
#include "engine/objects/Ref.h"

namespace engine {

class Asset;
class WiredCalls;
struct LayerMask;

/// Visits the fields of an object in the order in which its class lists them. Scene files, copies of templates, saves and the asset
/// check all use such visitors, so a class lists its fields only once:
///
///     void Fish::Describe(Description& d) {
///       Component::Describe(d);
///       d("swimSpeed", swimSpeed)("boundaries", boundaries)("OnClick", &Fish::OnClick);
///     }
///
/// A field can be a bool, number, text, vector, colour, enum (with an `EnumOf`), `Ref` to an object, asset, `shared_ptr` to a
/// record, plain struct with its own `Describe`, wired event, or a list, optional or dictionary of those. Visitors that read data
/// write directly into the fields.
class Description {
 public:
  virtual ~Description() = default;

  template <class T> Description& operator()(const char* name, T& field) {
    if (Begin(name)) { Visit(field); End(); }
    return *this;
  }
  template <class C, class R, class... A> Description& operator()(const char* name, R (C::*method)(A...)) {
    if (WantsMethods()) Method(name, MakeMethod(method));
    return *this;
  }
  template <class T> void Visit(T& v);

  /// Access to a `Ref` of any type. `set` returns false if the object has another type.
  struct ReferenceSlot {
    void* ref;
    Object* (*get)(void* ref);
    bool (*set)(void* ref, Object* object);
    const ClassInfo* wanted;  ///< the class of the `Ref`; null for an interface
  };
  struct AssetSlot {
    void* pointer;
    std::shared_ptr<Asset> (*get)(void* pointer);
    bool (*set)(void* pointer, std::shared_ptr<Asset> asset);
    const ClassInfo* wanted;
  };
  struct RecordSlot {
    void* pointer;
    std::shared_ptr<Described> (*get)(void* pointer);
    bool (*set)(void* pointer, std::shared_ptr<Described> record);
    const ClassInfo* declared;
  };
  struct ListSlot {
    void* list;
    int (*count)(void* list);
    void (*resize)(void* list, int count);
    void (*visit)(void* list, int index, Description& d);
  };
  /// Access to a dictionary. `visit` and `insert` visit the key first, then the value. If a visitor throws an exception, `insert`
  /// adds nothing.
  struct DictionarySlot {
    void* dictionary;
    bool textKeys;  ///< true if the keys are texts or enums, which JSON can use as member names
    int (*count)(void* dictionary);
    void (*clear)(void* dictionary);
    void (*visit)(void* dictionary, int index, Description& key, Description& value);
    void (*insert)(void* dictionary, Description& key, Description& value);
  };

  // A visitor overrides the following functions. Most are for one kind of field.
  virtual bool Begin(const char* name) = 0;  ///< called before each field; false skips the field
  virtual void End() {}
  virtual void Value(bool& v) = 0;
  virtual void Value(int& v) = 0;
  virtual void Value(long long& v) = 0;
  virtual void Value(float& v) = 0;
  virtual void Value(double& v) = 0;
  virtual void Value(std::string& v) = 0;
  virtual void Value(Vec2& v) = 0;
  virtual void Value(Vec3& v) = 0;
  virtual void Value(Quaternion& v) = 0;
  virtual void Value(Color& v) = 0;
  virtual void Value(LayerMask& v) = 0;
  virtual void Enum(int& v, const EnumInfo& info) = 0;
  virtual void Reference(ReferenceSlot slot) = 0;
  virtual void AssetReference(AssetSlot slot) = 0;
  virtual void Record(RecordSlot slot) = 0;
  virtual void List(ListSlot slot) = 0;
  virtual void Dictionary(DictionarySlot slot) = 0;
  virtual void Wired(WiredCalls& calls) = 0;
  /// Called before and after the fields of a plain struct.
  virtual void BeginStruct() {}
  virtual void EndStruct() {}
  /// Called for each `std::optional`. `has` is true if it has a value. Returns true if it should have one afterwards.
  virtual bool HasValue(bool has) = 0;
  virtual bool WantsMethods() const { return false; }
  virtual void Method(const char*, const engine::Method&) {}
};

namespace detail {
template <class T> struct Kind { static constexpr int value = 0; };
template <class T> struct Kind<Ref<T>> { static constexpr int value = 1; using Type = T; };
template <class T> struct Kind<std::shared_ptr<T>> { static constexpr int value = 2; using Type = T; };
template <class T, class A> struct Kind<std::vector<T, A>> { static constexpr int value = 3; using Type = T; };
template <class T> struct Kind<std::optional<T>> { static constexpr int value = 4; using Type = T; };
template <class K, class V, class C, class A> struct Kind<std::map<K, V, C, A>> {
  static constexpr int value = 5;
  using Key = K;
  using Type = V;
};
template <class T> const ClassInfo* InfoOrNull() {
  if constexpr (requires { T::Info(); }) return &T::Info();
  else return nullptr;
}
template <class T> Object* RefGet(void* r) {
  T* t = static_cast<Ref<T>*>(r)->Get();
  if constexpr (std::is_convertible_v<T*, Object*>) return t;
  else return t ? dynamic_cast<Object*>(t) : nullptr;
}
template <class T> bool RefSet(void* r, Object* o) {
  T* t = o ? dynamic_cast<T*>(o) : nullptr;
  *static_cast<Ref<T>*>(r) = t;
  return t || !o;
}
template <class T, class Base> std::shared_ptr<Base> SharedGet(void* p) { return *static_cast<std::shared_ptr<T>*>(p); }
template <class T, class Base> bool SharedSet(void* p, std::shared_ptr<Base> v) {
  auto t = std::dynamic_pointer_cast<T>(v);
  *static_cast<std::shared_ptr<T>*>(p) = t;
  return t || !v;
}
}  // namespace detail

template <class T> void Description::Visit(T& v) {
  constexpr int kind = detail::Kind<T>::value;
  if constexpr (std::is_enum_v<T>) {
    int n = static_cast<int>(v);
    Enum(n, EnumOf(v));
    v = static_cast<T>(n);
  } else if constexpr (kind == 1) {
    using X = typename detail::Kind<T>::Type;
    Reference({&v, &detail::RefGet<X>, &detail::RefSet<X>, detail::InfoOrNull<X>()});
  } else if constexpr (kind == 2) {
    using X = typename detail::Kind<T>::Type;
    if constexpr (std::is_convertible_v<X*, Asset*>)
      AssetReference({&v, &detail::SharedGet<X, Asset>, &detail::SharedSet<X, Asset>, &X::Info()});
    else
      Record({&v, &detail::SharedGet<X, Described>, &detail::SharedSet<X, Described>, &X::Info()});
  } else if constexpr (kind == 3) {
    List({&v, [](void* l) { return static_cast<int>(static_cast<T*>(l)->size()); },
          [](void* l, int n) { static_cast<T*>(l)->resize(n); },
          [](void* l, int i, Description& d) { d.Visit((*static_cast<T*>(l))[i]); }});
  } else if constexpr (kind == 4) {
    if (HasValue(v.has_value())) {
      if (!v) v.emplace();
      Visit(*v);
    } else v.reset();
  } else if constexpr (kind == 5) {
    using K = typename detail::Kind<T>::Key;
    using X = typename detail::Kind<T>::Type;
    Dictionary({&v, std::is_enum_v<K> || std::is_same_v<K, std::string>,
                [](void* m) { return static_cast<int>(static_cast<T*>(m)->size()); },
                [](void* m) { static_cast<T*>(m)->clear(); },
                [](void* m, int i, Description& key, Description& value) {
                  auto at = std::next(static_cast<T*>(m)->begin(), i);
                  K k = at->first;
                  key.Visit(k);
                  value.Visit(at->second);
                },
                [](void* m, Description& key, Description& value) {
                  K k{};
                  key.Visit(k);
                  T& map = *static_cast<T*>(m);
                  // `map.end()` is a guess where the key belongs. It saves time, as most files list their keys in order.
                  const auto at = map.insert_or_assign(map.end(), std::move(k), X{});
                  try { value.Visit(at->second); }
                  catch (...) { map.erase(at); throw; }
                }});
  } else if constexpr (std::is_convertible_v<T*, WiredCalls*>) {
    Wired(v);
  } else if constexpr (requires { v.Describe(*this); }) {
    BeginStruct();
    v.Describe(*this);
    EndStruct();
  } else {
    Value(v);
  }
}

}  // namespace engine
