#pragma once
#include <optional>

#include "common/touch/QXRaycastReceiver.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ObjectRecords.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

class QuorraVehicle;

class ToyStoreTrainSaveData : public ObjectRecord {
  DESCRIBED(ToyStoreTrainSaveData, SaveData, "QX.Vesk.Quorra.ToyStoreTrainSaveData")
 public:
  Vec3 LocalPosition;
  bool Driving = false;
  ToyStoreTrainSaveData() = default;
  explicit ToyStoreTrainSaveData(const SaveData& baseData) : ObjectRecord(baseData) {}
};

/// A toy train that a tap starts or stops. It enters a tunnel on the left and returns from one on the right.
class ToyStoreTrain : public SaveableObjectStatic {
  DESCRIBED(ToyStoreTrain, SaveableObjectStatic, "QX.Vesk.Quorra.ToyStoreTrain")
 public:
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void Update() override;

  /// True if the train can still stop before the tunnel, which would hide it.
  bool CanInteract() const;
  void ToggleTrain();
  void StartTrain();
  void StopTrain();

 private:
  void HandleOnTouch(QXRaycastHit hit);
  bool IsTrainReachLeftLimit() const;
  void ResetTrainPosition();
  void PlayChooChooSound();

  Ref<QXRaycastReceiver> touchReceiver;
  Ref<QuorraVehicle> toyTrain;
  Ref<SceneObject> leftEnd, rightEnd;     ///< ends of the track, with the same parent as the train
  Ref<SceneObject> inTunnelReference;     ///< the entrance of the tunnel
  Ref<EffectController> smoke;
  std::optional<int> soundId;
  Ref<SceneObject> trainTransfom;
  float resetPoint = 0, chooChooCountdown = 0;
  bool initialized = false;
  bool isAsked = false;  ///< true if a tap has caused the next whistle, which is then louder
};

}  // namespace QX::Vesk::Quorra
