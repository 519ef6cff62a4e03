#pragma once
#include <algorithm>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Listener.h"

namespace QX::Base {

/// A list of callbacks that an object can own, for every dispatch or for the next one only.
template <class... Args>
class Signal {
 public:
  using Callback = Listener<Args...>;
  void AddListener(Callback callback) { Add(list, std::move(callback)); }  ///< once each
  void AddOnce(Callback callback) { Add(listOnce, std::move(callback)); }
  void RemoveListener(const Callback& callback) { Remove(list, callback); }
  void RemoveOnce(const Callback& callback) { Remove(listOnce, callback); }

  /// In the order in which they came, those for the next time last. Whoever joins meanwhile is called too.
  void Dispatch(Args... args) {
    CallAll(list, args...);
    CallAll(listOnce, args...);
    listOnce.clear();
  }

 private:
  using Callbacks = std::vector<Callback>;
  static void Add(Callbacks& to, Callback callback) {
    if (std::ranges::find(to, callback) == to.end()) to.push_back(std::move(callback));
  }
  static void Remove(Callbacks& from, const Callback& callback) {
    if (auto at = std::ranges::find(from, callback); at != from.end()) from.erase(at);
  }
  static void CallAll(const Callbacks& callbacks, Args... args) {
    for (size_t i = 0; i < callbacks.size(); ++i) {
      const Callback callback = callbacks[i];  // the list may change under it
      if (!callback.IsLost()) callback(args...);
    }
  }
  Callbacks list, listOnce;
};

}  // namespace QX::Base
