#pragma once
#include <functional>
#include <memory>

#include "common/Prelude.h"

namespace QX::Base {

/// A fixed number of threads that take tasks in the order in which they came. The one that has been idle longest
/// takes the next. A task must not throw.
class QXBaseThreadPool {
 public:
  explicit QXBaseThreadPool(int size);
  ~QXBaseThreadPool();  ///< disposes
  /// Throws once the pool is on its way out.
  void QueueTask(std::function<void()> task);
  /// Waits until every task has been begun and every thread has ended.
  void Dispose();

 private:
  struct Inside;
  std::unique_ptr<Inside> inside;
};

}  // namespace QX::Base
