#pragma once

namespace engine {

/// Passes the back key to handlers, such as open windows, until one returns true. The handler on the frontmost canvas is asked
/// first. On the same canvas, the latest comes first. Handlers without a canvas come last.
class BackKey {
 public:
  struct Handler {
    virtual ~Handler();         ///< removes the handler from the list
    virtual bool OnBack() = 0;  ///< returns false to pass the key on to the next handler
  };
  static void Push(Handler* handler);  ///< adds the handler, or makes it the latest again
  static void Remove(Handler* handler);
  static void Update();                ///< called once per step, before all updates
  static void Clear();
};

}  // namespace engine
