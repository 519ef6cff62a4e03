#pragma once
#include "game/content/Belvane/Atlantis/SaveRecords.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

/// A shell that turns: on one side is the throne, on the other a golden ball. Whoever sits there is celebrated instead.
class AtlantisThrone : public SaveableObjectStatic {
  DESCRIBED(AtlantisThrone, SaveableObjectStatic, "QX.Vesk.Belvane.AtlantisThrone")
 public:
  ThroneTypeEnum ThroneType() const { return throneType; }
  void Turn();

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  void Show();
  ThroneTypeEnum throneType{};
  Ref<SceneObject> throne, goldenBall;  ///< its two sides
  Ref<ActionAreaAttachSlot> seat;
  Ref<EffectController> bubbles, stars;
};

}  // namespace QX::Vesk::Belvane
