#pragma once
#include <functional>
#include <memory>

#include "common/Prelude.h"

namespace QX::Base {

/// A fixed number of threads that run tasks in the order in which they were queued. The thread that has been idle longest takes the
/// next task. A task must not throw.
class QXBaseThreadPool {
 public:
  explicit QXBaseThreadPool(int size);
  ~QXBaseThreadPool();  ///< calls Dispose
  /// Throws an exception after Dispose was called.
  void QueueTask(std::function<void()> task);
  /// Finishes all queued tasks, then ends the threads.
  void Dispose();

 private:
  struct Inside;
  std::unique_ptr<Inside> inside;
};

}  // namespace QX::Base
