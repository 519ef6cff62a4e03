#pragma once
#include "engine/time/Tween.h"
#include "game/core/scenes/portals/SceneDoorBase.h"

namespace QX::Vesk::Core {

/// A door with parts that slide.
class SceneDoorByTweener : public SceneDoorBase {
  DESCRIBED(SceneDoorByTweener, SceneDoorBase, "QX.Vesk.Core.SceneDoorByTweener")
 public:
  struct DoorTweenerHelper {
    /// `door` slides to the local position of `openReference` or `closeReference`
    Ref<SceneObject> door, openReference, closeReference;
    float duration = 0.75f;
    Ease ease = Ease::InOutQuad;
    Event<bool> OnCompleteTweener;  ///< raised with false when the part starts to move, with true when it arrives
    void Describe(Description& d);
    void Open() { MoveTo(openReference); }
    void Close() { MoveTo(closeReference); }
    void TryKillTweener() { doorTweener.Kill(); }

   private:
    void MoveTo(SceneObject* reference);
    Tween doorTweener;
  };
  std::vector<DoorTweenerHelper> doors;

  void Initialize() override;
  void ToggleDoorVisual(bool on) override;
  void OnCompleteTweener(bool complete) { canInteract = complete; }
  void OnDestroy() override;
};

}  // namespace QX::Vesk::Core
