#pragma once
#include <string_view>
#include <vector>

#include "engine/objects/ClassInfo.h"

namespace engine {

/// All classes that data may name, in the order in which the modules list them. Each module has one
/// function that adds its classes; the program calls those functions in a fixed order.
class Registry {
 public:
  static void Add(const ClassInfo& info);
  template <class... T> static void Add() { (Add(T::Info()), ...); }

  /// By full name, or by short name where only one class has it. Null when unknown.
  static const ClassInfo* Find(std::string_view name);
  static const std::vector<const ClassInfo*>& All();
};

}  // namespace engine
