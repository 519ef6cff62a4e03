/*
 * Turns the value of an analytics parameter into plain text or JSON. Text hands a collection to
 * Json, and Json asks Text for the single entries, so a nested list is written from the inside
 * out.
 */
#include "QXBase/analytics/AnalyticsParameters.h"

#include <chrono>
#include <cstdio>

#include "engine/data/LetterCase.h"
#include "engine/data/Numbers.h"

namespace QX::Base {
namespace {

std::string Written(const AnalyticsDate& date) {
  char text[40];
  std::snprintf(text, sizeof text, "%04d-%02d-%02d", date.year, date.month, date.day);
  return text;
}

}  // namespace

long long AnalyticsDate::Ticks() const {
  using namespace std::chrono;
  // Counts days in the civil calendar, leap years included. A day has 86,400 seconds of 10,000,000
  // ticks, so 2 January of the year 1 gives 864,000,000,000 and the default date gives 0.
  const auto count = [](int y, int m, int d) { return sys_days(std::chrono::year(y) / m / d).time_since_epoch().count(); };
  return (count(year, month, day) - count(1, 1, 1)) * 864'000'000'000LL;
}

std::string AnalyticsValue::Text() const {
  if (auto* v = As<bool>()) return *v ? "True" : "False";
  if (auto* v = As<int>()) return engine::Numbers::Write(*v);
  if (auto* v = As<long long>()) return engine::Numbers::Write(*v);
  if (auto* v = As<float>()) return engine::Numbers::Write(*v);
  if (auto* v = As<double>()) return engine::Numbers::Write(*v);
  if (auto* v = As<std::string>()) return *v;
  if (auto* v = As<AnalyticsDate>()) return Written(*v);
  if (auto* v = As<engine::Color>()) return v->ToText();
  if (auto* v = As<QXAnalyticsJsonStringObject>()) return v->StringValue;
  if (IsCollection()) return Json();
  return "";
}

std::string AnalyticsValue::Json() const {
  if (As<std::string>() || As<AnalyticsDate>()) return '"' + Text() + '"';
  if (auto* v = As<QXAnalyticsJsonStringObject>()) return v->StringValue;
  auto* list = As<List>();
  // Lower case turns "True" into the JSON word true.
  if (!list) return engine::LowerCase(Text());
  std::string text;
  // Entries are quoted whatever their type: a list of 1 and true becomes ["1","True"].
  for (auto& entry : *list) text += (text.empty() ? "\"" : ",\"") + entry.Text() + '"';
  return '[' + text + ']';
}

}  // namespace QX::Base
