#pragma once
#include "engine/objects/Event.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace engine { class PictureRenderer; }
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A tooth of the clown. It disappears when a ball hits it.
class ArcadeClownTeeth : public ActionAreaAttachHover {
  DESCRIBED(ArcadeClownTeeth, ActionAreaAttachHover, "QX.Vesk.Quorra.ArcadeClownTeeth")
 public:
  Event<int> OnHitClownTeeth;

  void OnHitTeeth();
  void RestTeeth() { Transform().SetActive(true); }

 private:
  int index = 0;                  ///< position in the face's list of teeth
  Ref<EffectController> effect;   ///< played when the tooth disappears
};

/// The clown's face. When all teeth are out, it sinks out of view and comes up with new ones.
class ArcadeClownFace : public ObjectInitializer {
  DESCRIBED(ArcadeClownFace, ObjectInitializer, "QX.Vesk.Quorra.ArcadeClownFace")
 public:
  enum class MoveTypeEnum { Down = 0, Up = 1 };
  Event<> OnWinTheGame;  ///< raised 1.5 seconds after the last tooth was hit

  void Initialize() override;
  void MoveClownFace(MoveTypeEnum moveType);
  void ChangeSVGSortValue(int offsetValue);
  void ResetTeeth();
  void OnHitClownTeeth(int index);
  bool CheckTeethAllHitState() const;
  void WinTheGame();
  void OnDestroy() override;

 private:
  void RaiseWin() { OnWinTheGame(); }
  Ref<SceneObject> upPoint, downPoint;
  std::vector<Ref<ArcadeClownTeeth>> clownTeeth;
  std::vector<Ref<PictureRenderer>> svgRenderArray;
  std::vector<bool> teethHitState;
};

}  // namespace QX::Vesk::Quorra
