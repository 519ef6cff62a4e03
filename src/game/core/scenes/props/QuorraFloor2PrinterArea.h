#pragma once
#include <optional>
#include <vector>

#include "engine/time/Tween.h"
#include "common/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core {

/// A printer for photos. Its blank photos can't be taken out. Printed ones slide out and are put on the table.
class QuorraFloor2PrinterArea : public ActionAreaAttach {
  DESCRIBED(QuorraFloor2PrinterArea, ActionAreaAttach, "QX.Vesk.Quorra.QuorraFloor2PrinterArea")
 public:
  Ref<ActionAreaAttach> tableArea;
  Ref<SceneObject> moveOutPoint;

  bool IsPrinting() const { return moveOutTween.IsActive(); }
  bool CanPrint() const;
  void Print(std::vector<unsigned char> picturedata);  ///< `picturedata` is a PNG file

  void Initialize() override;
  void OnDestroy() override;
  bool AcceptsStains() const override { return false; }

 private:
  void OnSceneInitialized();
  void HandOut(ItemDraggable* photo);
  Tween moveOutTween;
  std::optional<Vec2> takenAt;  // centre of the view when the last photo was taken
};

}  // namespace QX::Vesk::Core
