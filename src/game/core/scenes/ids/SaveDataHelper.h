#pragma once
#include <string>

namespace QX::Vesk::Core {

/// Tells the kinds of unique ids apart. Furniture has static ids: "S-" and 8 characters. Things and friends have normal ids: the
/// pack's number and 8 characters. Fixed ids ("F-") aren't used.
class SaveDataHelper {
 public:
  static constexpr const char* STATIC_PREFIX = "S-";
  static constexpr const char* FIXED_ID_PREFIX = "F-";
  static constexpr const char* NORMAL_PREFIX = "";

  static std::string CreateStaticID(const std::string& id) { return STATIC_PREFIX + id; }
  static std::string CreateFixedID(const std::string& id) { return FIXED_ID_PREFIX + id; }
  static bool IsStaticID(const std::string& id) { return id.starts_with(STATIC_PREFIX); }
  static bool IsFixedID(const std::string& id) { return id.starts_with(FIXED_ID_PREFIX); }
  static bool IsNormalID(const std::string& id) { return !IsStaticID(id) && !IsFixedID(id); }
  static std::string CreateNormalID(const std::string& specialid);  ///< removes "S-" or "F-" from the id
};

}  // namespace QX::Vesk::Core
