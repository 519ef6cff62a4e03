#pragma once

namespace engine {

/// Who answers the back key. What is seen on top is asked first: the handler on the highest canvas, whenever it opened, and of
/// several on one canvas the latest. Those in the world come after all canvases. Whoever takes the key keeps it from the others.
class BackKey {
 public:
  struct Handler {
    virtual ~Handler();        ///< leaves the list by itself
    virtual bool OnBack() = 0; ///< false lets the next one below have it
  };
  static void Push(Handler* handler);  ///< above the others of its canvas, once
  static void Remove(Handler* handler);
  static void Update();                ///< once a step, before all updates
  static void Clear();
};

}  // namespace engine
