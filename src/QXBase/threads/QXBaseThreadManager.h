#pragma once
#include <functional>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Takes work off the main thread and brings its results back. What a piece of work throws is logged and goes no
/// further.
class QXBaseThreadManager : public Component {
  NAMED(QXBaseThreadManager, Component, "QX.Base.QXBaseThreadManager")
 public:
  static constexpr int updateOrder = -1000;  // others then reckon from this step's time
  static constexpr int maxThreads = 8;  ///< how many pieces of work run at once

  static QXBaseThreadManager* Current();
  static void Initialize();
  /// From any thread: in the next step, or in the first one after `seconds` of game time. What comes due
  /// together runs in the order in which it was asked for, delayed work last.
  static void QueueOnMainThread(std::function<void()> action, float seconds = 0);
  /// From the main thread: runs the work beside the game, as soon as a thread is free.
  static void RunAsync(std::function<void()> action);

  void Awake() override;
  void OnDisable() override;
  void Update() override;
  static void ResetStatics();  ///< waits for what is running

 private:
  static Routine HandOver(std::function<void()> action);
  static inline Ref<QXBaseThreadManager> current;
  static inline bool initialized = false;
};

}  // namespace QX::Base
