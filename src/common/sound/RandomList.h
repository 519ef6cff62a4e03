#pragma once
#include <algorithm>
#include <sstream>
#include <vector>

#include "common/maths/Mathf2.h"
#include "engine/data/Log.h"

namespace QXCommon {

/// Returns the items of a list in random order. Each round returns every item once, and no item comes twice in a row. The source
/// isn't copied, so it must exist as long as this list. Changes to it count from the next round on.
template <class T>
class RandomList {
 public:
  explicit RandomList(const std::vector<T>& source) : source(&source) { Reset(); }
  explicit RandomList(const std::vector<T>&& source) = delete;

  bool debug = false;  ///< logs every item that is returned

  void Reset() { list = *source; }
  /// Returns an empty item if the source is empty.
  T GetAny() { return GetAny([](int count) { return Mathf2::BetterRandomInt(0, count - 1); }); }
  T GetAny(int (*anyBelow)(int)) {
    if (list.empty()) Reset();
    const auto stale = std::ranges::partition(list, [&](auto& item) { return item != last; });
    const auto fresh = static_cast<int>(list.size() - stale.size());
    return list.empty() ? T{} : Take(anyBelow(fresh > 0 ? fresh : static_cast<int>(list.size())));
  }
  /// Returns the next item in the source's order, not a random one.
  T GetNext() {
    if (list.empty()) Reset();
    return list.empty() ? T{} : Take(0);
  }

  std::vector<T> GetSource() const { return *source; }
  std::vector<T> GetRemaining() const { return list; }
  void RemoveFromRemaining(const T& option) {
    if (auto at = std::ranges::find(list, option); at != list.end()) list.erase(at);
  }
  void AddToRemaining(const T& option) { list.push_back(option); }

 private:
  T Take(int index) {
    last = list[index];
    list.erase(list.begin() + index);
    if (debug) Log::Info("randomlist ret " + Shown(last));
    if (list.empty()) {
      if (debug) Log::Info("randomlist reset");
      Reset();
    }
    return last;
  }
  static std::string Shown(const T& item) {
    std::ostringstream out;
    if constexpr (requires { out << item->Name(); }) out << item->Name();
    else if constexpr (requires { out << item; }) out << item;
    return out.str();
  }
  std::vector<T> list;
  T last{};
  const std::vector<T>* source;
};

}  // namespace QXCommon
