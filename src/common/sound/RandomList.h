#pragma once
#include <algorithm>
#include <sstream>
#include <vector>

#include "common/maths/Mathf2.h"
#include "engine/data/Log.h"

namespace QXCommon {

/// Draws from a list at random, every item once before any comes again. The source is not copied: it must
/// live as long, and what changes in it counts from the next round on.
template <class T>
class RandomList {
 public:
  explicit RandomList(const std::vector<T>& source) : source(&source) { Reset(); }
  explicit RandomList(const std::vector<T>&& source) = delete;

  bool debug = false;  ///< logs every draw

  void Reset() { list = *source; }
  /// An empty source gives an empty item.
  T GetAny() {
    if (list.empty()) Reset();
    if (list.empty()) return T{};
    const auto at = list.begin() + Mathf2::BetterRandomInt(0, static_cast<int>(list.size()) - 1);
    T item = *at;
    list.erase(at);
    if (debug) Log::Info("randomlist ret " + Shown(item));
    if (list.empty()) {
      if (debug) Log::Info("randomlist reset");
      Reset();
    }
    return item;
  }

  std::vector<T> GetSource() const { return *source; }
  std::vector<T> GetRemaining() const { return list; }
  void RemoveFromRemaining(const T& option) {
    if (auto at = std::ranges::find(list, option); at != list.end()) list.erase(at);
  }
  void AddToRemaining(const T& option) { list.push_back(option); }

 private:
  static std::string Shown(const T& item) {
    std::ostringstream out;
    if constexpr (requires { out << item->Name(); }) out << item->Name();
    else if constexpr (requires { out << item; }) out << item;
    return out.str();
  }
  std::vector<T> list;
  const std::vector<T>* source;
};

}  // namespace QXCommon
