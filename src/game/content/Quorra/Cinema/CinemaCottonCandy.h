#pragma once
#include <string>

#include "common/touch/QXRaycastHit.h"
#include "game/content/Prelude.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }
namespace QX::Vesk::Core { class OstrelToggleParticle; }

namespace QX::Vesk::Quorra {

/// A head of cotton candy. Its first child object is the visible part, which grows in the machine. A finger can't take the head off
/// a stick.
class CinemaCottonCandy : public ItemConsumable {
  DESCRIBED(CinemaCottonCandy, ItemConsumable, "QX.Vesk.Quorra.CinemaCottonCandy")
 public:
  void Reset() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void CreateCottonCandy();  ///< resets the candy to its first picture
};

/// Makes cotton candy. While the machine runs, candy grows on each stick that is held over it or stands in its bowl.
class CinemaCottonCandyMachine : public SaveableObjectStatic {
  DESCRIBED(CinemaCottonCandyMachine, SaveableObjectStatic, "QX.Vesk.Quorra.CinemaCottonCandyMachine")
 public:
  Ref<QXRaycastReceiver> button;
  Ref<OstrelSVGAnimator> animator, animatorRotor;
  Ref<ActionAreaAttach> createCandyArea;  ///< candy grows on sticks that are held here
  Ref<ActionAreaAttach> startArea;        ///< an empty stick that is held here switches the machine on
  Ref<ActionAreaAttach> bowl;             ///< sticks can stand here while their candy grows
  Ref<Collider2D> candyAreaCollider;
  Ref<OstrelToggleParticle> particle;
  Ref<ActionAreaAttach> cottonPool;
  std::string machineSound = "Theater_CottonCandyMachine";

  bool IsOn() const { return on; }
  void Initialize() override;
  void Update() override;
  void OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void ToggleMachine();
  void TurnOn();
  void TurnOff();

 private:
  void HandleOnTouch(QXRaycastHit) { ToggleMachine(); }
  void SpinOnto(ItemDraggable& stick);
  bool on = false;
};

}  // namespace QX::Vesk::Quorra
