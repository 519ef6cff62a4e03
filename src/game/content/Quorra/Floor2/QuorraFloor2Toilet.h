#pragma once
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ObjectRecords.h"
#include "game/core/world/ICameraBlocker.h"

namespace engine { class Collider2D; }
namespace QX::Vesk::Core { class OstrelSVGAnimator; }
namespace QX::Vesk::Core { class DoorMechanism; }

namespace QX::Vesk::Quorra {

class QuorraFloor2ToiletBowl;

/// The lamp of a toilet cubicle. Its two pictures mean free and occupied.
class QuorraFloor2ToiletLamp : public Component {
  DESCRIBED(QuorraFloor2ToiletLamp, Component, "QX.Vesk.Quorra.QuorraFloor2ToiletLamp")
 public:
  Ref<OstrelSVGAnimator> animator;
  void Toggle(bool isEnable);
};

/// The toilet paper holder on the wall.
class QuorraFloor2ToiletPaper : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor2ToiletPaper, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor2ToiletPaper")
 public:
  Ref<Collider2D> touchCollider;
  void Toggle(bool isEnable);
};

class ToiletSaveData : public ObjectRecord {
  DESCRIBED(ToiletSaveData, SaveData, "QX.Vesk.Quorra.ToiletSaveData")
 public:
  bool isOpen = false;
  ToiletSaveData() = default;
  explicit ToiletSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// A toilet cubicle. The toilet and the paper can only be used while its door is open. Saves keep whether it is open.
class QuorraFloor2Toilet : public SaveableObjectStatic, public ICameraBlocker {
  DESCRIBED(QuorraFloor2Toilet, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor2Toilet")
 public:
  Ref<DoorMechanism> door;
  Ref<QuorraFloor2ToiletLamp> lamp;
  Ref<QuorraFloor2ToiletBowl> bowl;
  Ref<QuorraFloor2ToiletPaper> paper;

  void Toggle(bool isEnable);  ///< called when the door opens (true) or closes (false)
  void OnItemAttachedToBowl(bool isAttached);
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
};

}  // namespace QX::Vesk::Quorra
