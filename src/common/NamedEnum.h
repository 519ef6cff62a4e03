#pragma once
#include "engine/objects/Enums.h"

/// An enum whose members are listed once and known by name: NAMED_ENUM(Fruit, Apple = 1, Pear, Plum = 10).
/// It must stand in a namespace. For an enum within a class write `EnumOf` by hand.
#define NAMED_ENUM(Name, ...)                                                                      \
  enum class Name : int { __VA_ARGS__ };                                                           \
  inline const ::engine::EnumInfo& EnumOf(Name) {                                                  \
    static const ::engine::EnumInfo info = ::QXCommon::ReadEnumMembers(#Name, #__VA_ARGS__);       \
    return info;                                                                                   \
  }

namespace QXCommon {

/// `members` as source code writes them; the text must live for ever.
engine::EnumInfo ReadEnumMembers(std::string_view name, std::string_view members);

}  // namespace QXCommon
