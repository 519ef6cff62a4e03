#pragma once
#include <vector>

#include "common/touch/QXInput.h"

namespace QXCommon {

class QXDrag;

/// Moves all dragged objects, right after the fingers were read and before other updates. Code that follows a dragged object
/// therefore sees its new position.
class QXDragManager : public Component {
  NAMED(QXDragManager, Component, "QXCommon.QXDragManager")
 public:
  static constexpr int updateOrder = QXInput::updateOrder + 100;

  /// Creates the manager at first use. It stays when the scene changes.
  static QXDragManager& Instance();

  void RegisterQXUpdate(QXDrag* drag) { updated.Add(drag); }
  void UnRegisterQXUpdate(QXDrag* drag) { updated.Remove(drag); }
  void RegisterQXFixedUpdate(QXDrag* drag) { fixedUpdated.Add(drag); }
  void UnRegisterQXFixedUpdate(QXDrag* drag) { fixedUpdated.Remove(drag); }

  void Awake() override;
  void Update() override;
  void FixedUpdate() override;

 private:
  /// A list of drags. Each() updates every drag once, even if the list changes meanwhile.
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
