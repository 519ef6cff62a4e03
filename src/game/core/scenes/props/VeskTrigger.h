#pragma once
#include "common/Prelude.h"
#include "engine/physics/Body2D.h"

namespace engine { class Collider2D; }

namespace QX::Vesk::Core {

/// Implemented by owners of a VeskTrigger, so that others can tell whose trigger they touch.
struct IVeskTriggerHolder {
  virtual ~IVeskTriggerHolder() = default;
};

/// An owner that is notified when its trigger touches another one. `contactHolder` is the other trigger's owner, or null if it has
/// none.
struct IVeskTriggerListener : IVeskTriggerHolder {
  virtual void OnHolderContactBegin(IVeskTriggerHolder* contactHolder) = 0;
  virtual void OnHolderContactEnd(IVeskTriggerHolder* contactHolder) = 0;
};

/// Notifies its owner when it touches another VeskTrigger. Needs a collider with `isTrigger` on the same object.
///
///     trigger->SetHolder(this);
class VeskTrigger : public Component, public IContactListener2D {
  NAMED(VeskTrigger, Component, "QX.Vesk.Core.VeskTrigger")
 public:
  IVeskTriggerHolder* Holder() const { return myHolder; }
  void SetHolder(IVeskTriggerHolder* holder);
  void ToggleCollider(bool on);

  void OnContactBegin(Collider2D& mine, Collider2D& other) override;
  void OnContactEnd(Collider2D& mine, Collider2D& other) override;

 private:
  Ref<IVeskTriggerHolder> myHolder;
  Ref<IVeskTriggerListener> myListener;  // the holder, or null if it isn't a listener
  Ref<Collider2D> myCollider;
};

}  // namespace QX::Vesk::Core

/// Makes a curtain untouchable for one second after it has appeared, so that a hasty double tap doesn't remove it again.
class ClothesShopDelayCurtain : public engine::Component {
  NAMED(ClothesShopDelayCurtain, engine::Component, "ClothesShopDelayCurtain")
 public:
  void OnEnable() override;

 private:
  engine::Routine Sequence();
};
