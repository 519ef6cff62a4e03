#pragma once
#include "engine/drawing/Renderer.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A suitcase that a tap opens or closes. Its contents can be seen and reached only while it is open. It is closed whenever the
/// place opens.
class ItemCase : public ItemDraggable {
  DESCRIBED(ItemCase, ItemDraggable, "QX.Vesk.Core.ItemCase")
 public:
  void ToggleCase(bool open);
  void ToggleRenders(bool open);
  bool IsOpen() const { return openned; }

  void Initialize() override;
  void ToggleOwnedAreas(ObjectState state, bool withChildren) override;
  void Reset() override;
  void AnswerTap() override;

 private:
  std::vector<Ref<Renderer>> opennedRenders, closedRenders;
  Ref<SceneObject> front;  ///< touch box on the front of the open case; may be null
  bool openned = false;
};

}  // namespace QX::Vesk::Core
