#pragma once
#include "engine/objects/Event.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace engine { class PictureRenderer; }
namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Quorra {

/// A tooth of the clown, which a ball knocks out.
class ArcadeClownTeeth : public ActionAreaAttachHover {
  DESCRIBED(ArcadeClownTeeth, ActionAreaAttachHover, "QX.Vesk.Quorra.ArcadeClownTeeth")
 public:
  Event<int> OnHitClownTeeth;

  void OnHitTeeth();
  void RestTeeth() { Transform().SetActive(true); }

 private:
  int index = 0;                  ///< among the face's teeth
  Ref<EffectController> effect;   ///< on an object that stays when the tooth goes
};

/// The clown's face. Without teeth it ducks behind the machine's front and comes up with new ones.
class ArcadeClownFace : public ObjectInitializer {
  DESCRIBED(ArcadeClownFace, ObjectInitializer, "QX.Vesk.Quorra.ArcadeClownFace")
 public:
  enum class MoveTypeEnum { Down = 0, Up = 1 };
  Event<> OnWinTheGame;  ///< 1.5 s after the last tooth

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
  std::vector<Ref<PictureRenderer>> svgRenderArray;  ///< all there is to see of the face
  std::vector<bool> teethHitState;
};

}  // namespace QX::Vesk::Quorra
