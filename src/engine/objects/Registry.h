#pragma once
#include <string_view>
#include <vector>

#include "engine/objects/ClassInfo.h"

namespace engine {

/// All classes that data files can name, in the order in which they were added. Each module adds its classes when the program
/// starts.
class Registry {
 public:
  static void Add(const ClassInfo& info);
  template <class... T> static void Add() { (Add(T::Info()), ...); }

  /// Finds a class by its full name, or by its short name if no other class has the same. Null if there is none.
  static const ClassInfo* Find(std::string_view name);
  static const std::vector<const ClassInfo*>& All();
};

}  // namespace engine
