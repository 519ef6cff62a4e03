/*
 * Hands out popup IDs and keeps waiting popups in a map sorted by place number, whose lowest place
 * is the next to show.
 */
#include "QXBase/popups/PendingPopups.h"

#include <algorithm>
#include <atomic>
#include <chrono>
#include <stdexcept>

namespace QX::Base {

long long QXGenericPopupBaseConfiguration::NextPopupID() {
  using Ticks = std::chrono::duration<long long, std::ratio<1, 10'000'000>>;
  constexpr long long ticksBefore1970 = 621'355'968'000'000'000;
  const auto now = std::chrono::duration_cast<Ticks>(std::chrono::system_clock::now().time_since_epoch()).count();
  static std::atomic<long long> last = 0;
  long long before = last, next = 0;
  // If the clock stands still or goes back, the last ID plus one is used: after 500, a clock at
  // 480 gives 501. A failed exchange reloads `before`, so two threads can't get the same ID.
  do next = std::max(now + ticksBefore1970, before + 1);
  while (!last.compare_exchange_weak(before, next));
  return next;
}

namespace {
auto HasId(long long id) {
  return [id](auto& place) { return place.second.PopupConfiguration->PopupID == id; };
}
}  // namespace

void PendingPopups::Add(PendingPopupData data) {
  const long long id = data.PopupConfiguration->PopupID;
  if (std::ranges::any_of(places, HasId(id))) throw std::invalid_argument("popup " + std::to_string(id) + " waits already");
  // With places 0, 1 and 2 taken, removing 0 and adding a popup puts it at 0, ahead of 1 and 2.
  int place = end;
  if (freed.empty()) ++end;
  else place = freed.back(), freed.pop_back();
  places.emplace(place, std::move(data));
}

void PendingPopups::Remove(long long popupId) {
  const auto found = std::ranges::find_if(places, HasId(popupId));
  if (found == places.end()) return;
  freed.push_back(found->first);
  places.erase(found);
}

}  // namespace QX::Base
