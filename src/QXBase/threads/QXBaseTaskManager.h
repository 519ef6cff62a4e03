#pragma once
#include "QXBase/threads/QXBaseTask.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// The component that runs the routines of all tasks. It stays when the scene changes.
class QXBaseTaskManager : public Component {
  NAMED(QXBaseTaskManager, Component, "QX.Base.QXBaseTaskManager")
 public:
  static QXBaseTaskManager& Instance();
  static std::shared_ptr<QXBaseTaskState> CreateTask(Routine routine);

 private:
  static inline Ref<QXBaseTaskManager> instance;
};

}  // namespace QX::Base
