#pragma once
#include <functional>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Runs work on other threads, and brings results back to the main thread. Exceptions are logged.
class QXBaseThreadManager : public Component {
  NAMED(QXBaseThreadManager, Component, "QX.Base.QXBaseThreadManager")
 public:
  // Updated before other components, as Update sets the time from which delays are counted.
  static constexpr int updateOrder = -1000;
  static constexpr int maxThreads = 8;  ///< largest number of actions that run at the same time

  static QXBaseThreadManager* Current();
  static void Initialize();
  /// Runs the action on the main thread: in the next step, or after `seconds` of game time. Any thread may call this. Actions of
  /// the same step run in the order in which they were queued, those with a delay last.
  static void QueueOnMainThread(std::function<void()> action, float seconds = 0);
  /// Runs the action on another thread, as soon as one is free. Only the main thread may call this.
  static void RunAsync(std::function<void()> action);

  void Awake() override;
  void OnDisable() override;
  void Update() override;
  static void ResetStatics();  ///< waits for work that is running

 private:
  static Routine RunWhenThreadIsFree(std::function<void()> action);
  static inline Ref<QXBaseThreadManager> current;
  static inline bool initialized = false;
};

}  // namespace QX::Base
