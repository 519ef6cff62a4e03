#pragma once
#include "common/Prelude.h"
#include "engine/physics/Body2D.h"

namespace engine { class Collider2D; }

namespace QX::Vesk::Core {

/// The owner of a trigger: something that others can meet.
struct IVeskTriggerHolder {
  virtual ~IVeskTriggerHolder() = default;
};

/// An owner that wants to know whom its trigger meets. Null: one that belongs to nobody.
struct IVeskTriggerListener : IVeskTriggerHolder {
  virtual void OnHolderContactBegin(IVeskTriggerHolder* contactHolder) = 0;
  virtual void OnHolderContactEnd(IVeskTriggerHolder* contactHolder) = 0;
};

/// Tells its owner which other owner's trigger its own one touches. It stands beside a collider with `isTrigger`.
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
  Ref<IVeskTriggerListener> myListener;  // the holder, when it listens
  Ref<Collider2D> myCollider;
};

}  // namespace QX::Vesk::Core

/// Keeps a curtain that has just been shown from being drawn aside within its first second.
class ClothesShopDelayCurtain : public engine::Component {
  NAMED(ClothesShopDelayCurtain, engine::Component, "ClothesShopDelayCurtain")
 public:
  void OnEnable() override;

 private:
  engine::Routine Sequence();
};
