#pragma once
#include "common/Prelude.h"
#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/drawing/Renderer.h"

namespace QXCommon { class QXRaycastReceiver; }

namespace QX::Vesk::Core {

/// Gives a touchable object the depth of another object or renderer. Where objects overlap, the frontmost one gets the touch.
class ObjectSortingLink : public Component, public IQXRaycastReceiverSortingProxy {
  DESCRIBED(ObjectSortingLink, Component, "QX.Vesk.Core.ObjectSortingLink")
 public:
  enum class ObjectSortingLinkType { SortingProxy, SortingRenderer };
  friend const EnumInfo& EnumOf(ObjectSortingLinkType);
  ObjectSortingLinkType sortingLinkType = ObjectSortingLinkType::SortingProxy;
  Ref<SceneObject> sortingProxyObject;
  Ref<Renderer> linkedSortingRenderer;

  IQXRaycastReceiverSortingProxy* SortingProxy();
  QXRaycastReceiver* RaycastReceiver();
  virtual void OnValidate();  ///< removes the link that `sortingLinkType` doesn't use; call it after changing the fields
  virtual void ValidateLinkedSortingProxy();
  bool IsLinkToSortingProxy() const { return sortingLinkType == ObjectSortingLinkType::SortingProxy; }
  bool IsLinkToSortingRenderer() const { return sortingLinkType == ObjectSortingLinkType::SortingRenderer; }
  int GetSortingLayerValue() override;
  int GetOrderInLayer() override;

 private:
  Ref<IQXRaycastReceiverSortingProxy> sortingProxy;
  Ref<QXRaycastReceiver> raycastReceiver;
};

}  // namespace QX::Vesk::Core
