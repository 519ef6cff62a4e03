#pragma once
#include "engine/objects/Enums.h"

/// Declares an enum together with the names of its members: NAMED_ENUM(Fruit, Apple = 1, Pear, Plum = 10). For an enum within a
/// class, write `EnumOf` by hand.
#define NAMED_ENUM(Name, ...)                                                                      \
  enum class Name : int { __VA_ARGS__ };                                                           \
  inline const ::engine::EnumInfo& EnumOf(Name) {                                                  \
    static const ::engine::EnumInfo info = ::QXCommon::ReadEnumMembers(#Name, #__VA_ARGS__);       \
    return info;                                                                                   \
  }

namespace QXCommon {

/// Parses the members of an enum, as source code lists them. Pass string literals, as the result points into both texts.
engine::EnumInfo ReadEnumMembers(std::string_view name, std::string_view members);

}  // namespace QXCommon
