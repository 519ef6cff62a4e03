#pragma once
#include <string>

#include "common/touch/QXRaycastHit.h"
#include "game/content/Prelude.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }
namespace QX::Vesk::Core { class OstrelToggleParticle; }

namespace QX::Vesk::Quorra {

/// A head of cotton candy. Its first child is what is seen of it, and how large that is tells how far it has grown.
/// On a stick it stays: whoever touches it takes both.
class CinemaCottonCandy : public ItemConsumable {
  DESCRIBED(CinemaCottonCandy, ItemConsumable, "QX.Vesk.Quorra.CinemaCottonCandy")
 public:
  void Reset() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void CreateCottonCandy();  ///< gives it the first look of its kind
};

/// Spins sugar: a stick that is held over it or stands in its bowl takes a head out of the machine's stock, which grows as long
/// as the stick stays there.
class CinemaCottonCandyMachine : public SaveableObjectStatic {
  DESCRIBED(CinemaCottonCandyMachine, SaveableObjectStatic, "QX.Vesk.Quorra.CinemaCottonCandyMachine")
 public:
  Ref<QXRaycastReceiver> button;
  Ref<OstrelSVGAnimator> animator, animatorRotor;
  Ref<ActionAreaAttach> createCandyArea;  ///< where sticks are held
  Ref<ActionAreaAttach> startArea;        ///< an empty stick that is held here switches it on
  Ref<ActionAreaAttach> bowl;             ///< where sticks stand that were let go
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
