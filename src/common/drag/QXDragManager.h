#pragma once
#include <vector>

#include "common/touch/QXInput.h"

namespace QXCommon {

class QXDrag;

/// Moves everything that is being dragged, right after the fingers were read and before all else, so that
/// whatever follows a dragged thing sees it where it is.
class QXDragManager : public Component {
  NAMED(QXDragManager, Component, "QXCommon.QXDragManager")
 public:
  static constexpr int updateOrder = QXInput::updateOrder + 100;

  /// Made at first use; lives through scene changes.
  static QXDragManager& Instance();

  void RegisterQXUpdate(QXDrag* drag) { updated.Add(drag); }
  void UnRegisterQXUpdate(QXDrag* drag) { updated.Remove(drag); }
  void RegisterQXFixedUpdate(QXDrag* drag) { fixedUpdated.Add(drag); }
  void UnRegisterQXFixedUpdate(QXDrag* drag) { fixedUpdated.Remove(drag); }

  void Awake() override;
  void Update() override;
  void FixedUpdate() override;

 private:
  /// May change while it is walked: nobody is left out or called twice.
  class DragList {
   public:
    void Add(QXDrag* drag);
    void Remove(QXDrag* drag);
    void Each(void (QXDrag::*tick)(), const char* name);

   private:
    std::vector<QXDrag*> drags;
    size_t next = 0;
  };
  DragList updated, fixedUpdated;
};

}  // namespace QXCommon
