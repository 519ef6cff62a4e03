#pragma once
#include "game/content/Belvane/Atlantis/SaveRecords.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

/// A throne. A button turns the throne into a golden ball, and back. While a friend sits there, the button plays stars and a
/// fanfare instead.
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
  Ref<SceneObject> throne, goldenBall;  ///< only one of them is shown
  Ref<ActionAreaAttachSlot> seat;
  Ref<EffectController> bubbles, stars;
};

}  // namespace QX::Vesk::Belvane
