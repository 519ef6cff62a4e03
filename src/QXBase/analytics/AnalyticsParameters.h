#pragma once
#include <string>
#include <utility>
#include <variant>
#include <vector>

#include "engine/math/Color.h"

namespace QX::Base {

/// JSON text that is sent unchanged.
struct QXAnalyticsJsonStringObject {
  std::string StringValue;
};
struct AnalyticsDate {
  int year = 1, month = 1, day = 1;
  long long Ticks() const;  ///< time since the year 1, in units of 100 ns
};

/// The value of one parameter of an analytics event.
class AnalyticsValue {
 public:
  using List = std::vector<AnalyticsValue>;
  AnalyticsValue() = default;
  AnalyticsValue(bool v) : value(v) {}
  AnalyticsValue(int v) : value(v) {}
  AnalyticsValue(long long v) : value(v) {}
  AnalyticsValue(float v) : value(v) {}
  AnalyticsValue(double v) : value(v) {}
  AnalyticsValue(const char* v) : value(std::string(v)) {}
  AnalyticsValue(std::string v) : value(std::move(v)) {}
  AnalyticsValue(List v) : value(std::move(v)) {}
  AnalyticsValue(AnalyticsDate v) : value(v) {}
  AnalyticsValue(engine::Color v) : value(v) {}
  AnalyticsValue(QXAnalyticsJsonStringObject v) : value(std::move(v)) {}

  template <class T> const T* As() const { return std::get_if<T>(&value); }
  bool IsMissing() const { return As<std::monostate>(); }
  bool IsCollection() const { return As<List>(); }
  std::string Text() const;  ///< as plain text, such as "True", "12" or "1.5"
  std::string Json() const;  ///< as JSON; special characters in texts aren't escaped

 private:
  std::variant<std::monostate, bool, int, long long, float, double, std::string, List, AnalyticsDate, engine::Color, QXAnalyticsJsonStringObject> value;
};

/// The names and values of an analytics event's parameters.
class AnalyticsParameters : public std::vector<std::pair<std::string, AnalyticsValue>> {
 public:
  using vector::vector;
  const AnalyticsValue* Find(const std::string& key) const {
    for (auto& [name, value] : *this) if (name == key) return &value;
    return nullptr;
  }
};
using TextParameters = std::vector<std::pair<std::string, std::string>>;

}  // namespace QX::Base
