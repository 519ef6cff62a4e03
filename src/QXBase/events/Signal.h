#pragma once
#include <algorithm>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Listener.h"

namespace QX::Base {

/// A list of callbacks. Some are called by every dispatch, others only by the next one.
template <class... Args>
class Signal {
 public:
  using Callback = Listener<Args...>;
  void AddListener(Callback callback) { Add(list, std::move(callback)); }  ///< ignored if the list contains the callback already
  void AddOnce(Callback callback) { Add(listOnce, std::move(callback)); }
  void RemoveListener(const Callback& callback) { Remove(list, callback); }
  void RemoveOnce(const Callback& callback) { Remove(listOnce, callback); }

  /// Calls the callbacks of AddListener, then those of AddOnce. A callback may add new ones to its own list. They are called in the
  /// same dispatch.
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
      const Callback callback = callbacks[i];  // a copy, as the callback may change the list
      if (!callback.IsLost()) callback(args...);
    }
  }
  Callbacks list, listOnce;
};

}  // namespace QX::Base
