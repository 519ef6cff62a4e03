/*
 * Converts between time points and date texts with seven decimals of a second and an offset from
 * UTC. DateText writes the local time with that offset, and ParseDate subtracts the offset again,
 * so a text stays valid if the device's time zone changes later. Both count in ticks of 100
 * nanoseconds, which is the last decimal's step.
 */
#include "QXBase/caching/DateText.h"

#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <ctime>

namespace QX::Base {

using std::chrono::system_clock;
using Ticks = std::chrono::duration<long long, std::ratio<1, 10'000'000>>;

std::string DateText(system_clock::time_point time) {
  const auto ticks = std::chrono::duration_cast<Ticks>(time.time_since_epoch()).count();
  const time_t seconds = static_cast<time_t>(ticks / 10'000'000);
  tm local{};
  localtime_r(&seconds, &local);
  // The offset in minutes without its sign, which is printed separately: -12600 seconds give 210,
  // hence "-03:30".
  const long offset = std::labs(local.tm_gmtoff) / 60;
  char text[80];
  std::snprintf(text, sizeof text, "%04d-%02d-%02dT%02d:%02d:%02d.%07lld%c%02ld:%02ld", local.tm_year + 1900, local.tm_mon + 1,
                local.tm_mday, local.tm_hour, local.tm_min, local.tm_sec, ticks % 10'000'000, local.tm_gmtoff < 0 ? '-' : '+',
                offset / 60, offset % 60);
  return text;
}

std::optional<system_clock::time_point> ParseDate(const std::string& text) {
  tm date{};
  int read = 0;
  // `%n` stores how many characters were read but doesn't count as a field, so six is a full
  // match.
  if (std::sscanf(text.c_str(), "%4d-%2d-%2dT%2d:%2d:%2d%n", &date.tm_year, &date.tm_mon, &date.tm_mday, &date.tm_hour,
                  &date.tm_min, &date.tm_sec, &read) != 6) return std::nullopt;
  date.tm_year -= 1900;
  date.tm_mon -= 1;
  double fraction = 0;
  const char* rest = text.c_str() + read;
  if (*rest == '.') {
    double place = 0.1;
    for (++rest; *rest >= '0' && *rest <= '9'; ++rest, place /= 10) fraction += (*rest - '0') * place;
  }
  int hours = 0, minutes = 0;
  // A "Z" or a missing zone leaves both numbers at 0, which means UTC.
  if (*rest && *rest != 'Z' && std::sscanf(rest + 1, "%2d:%2d", &hours, &minutes) != 2) return std::nullopt;
  // "+02:00" gives 7200 seconds, which are subtracted below: 10:20:30 becomes 08:20:30 UTC.
  const int offset = (hours * 60 + minutes) * (*rest == '-' ? -60 : 60);
  const auto ticks = Ticks(static_cast<long long>(timegm(&date) - offset) * 10'000'000 + std::llround(fraction * 1e7));
  return system_clock::time_point(std::chrono::duration_cast<system_clock::duration>(ticks));
}

}  // namespace QX::Base
