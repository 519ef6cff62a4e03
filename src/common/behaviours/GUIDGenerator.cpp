/*
 * Builds an id from the date, the game time and a random number, each written in hexadecimal
 * without leading zeros.
 */
#include "common/behaviours/GUIDGenerator.h"

#include <chrono>
#include <cmath>
#include <cstdint>
#include <cstdio>
#include <random>

#include "engine/time/Time.h"

namespace QXCommon {
namespace {

constexpr double Epoch = 28800;  // 1970-01-01 08:00 UTC as Unix time; the ids count the seconds since then

template <class Clock> std::chrono::duration<double> ReadClock() { return Clock::now().time_since_epoch(); }
// Rounds to the nearest second. Going through a signed 64-bit number keeps the low 32 bits, even
// of a negative value, which couldn't be converted directly.
unsigned Whole(double seconds) { return static_cast<std::uint32_t>(static_cast<std::int64_t>(std::nearbyint(seconds))); }

}  // namespace

std::string GUIDGenerator::GetUniqueID() {
  const auto ticks = static_cast<std::uint32_t>(ReadClock<std::chrono::steady_clock>().count() * 1000);
  std::mt19937 random(ticks);
  const unsigned chance = std::uniform_int_distribution<unsigned>(0, 2147483646)(random);
  // Three numbers of up to 8 digits, two hyphens and the final zero take at most 27 characters.
  char text[32];
  std::snprintf(text, sizeof text, "%X-%X-%X", Whole(ReadClock<std::chrono::system_clock>().count() - Epoch),
                Whole(engine::Time::Now()), chance);
  return text;
}

}  // namespace QXCommon
