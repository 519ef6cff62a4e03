#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"
#include "engine/objects/Event.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class SortedRendererData;

/// Changes the drawing order of all renderers of an object together, so that the order among them stays the same. This works only
/// after Initialize, which may be called again at any time.
class SortedRendererController : public Component, public IInitializeable {
  DESCRIBED(SortedRendererController, Component, "QX.Vesk.Core.SortedRendererController")
 public:
  using SortedRendererControllerHandler = Event<>;
  SortedRendererControllerHandler OnControllerUpdated;  ///< raised after each change of the drawing order
  Ref<SortingGroup> sortingGroup;         ///< null: the renderers are sorted individually
  std::vector<Ref<Renderer>> renderers;   ///< without duplicates; if empty, Initialize adds the object's pictures

  const std::vector<Ref<Renderer>>& Renderers() const { return renderers; }
  void Initialize() override;

  /// Puts every renderer on this sorting layer and adds `sortingOrder` to its own order. Returns the highest order that results, or
  /// the lowest int if there are no renderers.
  int SetSortingLayerAndRelativeSortingOrder(int sortingLayerValue, int sortingOrder);
  /// Sets a number that the function above adds to all orders from its next call on.
  void SetSortingOrderShift(int shift) { sortingOrderShift = shift; }

  /// Return the layer and order of the frontmost and the backmost renderer, or of the sorting group. Before Initialize, they log an
  /// error and return 0.
  int GetTopSortingLayerValue() const;
  int GetTopOrderInLayer() const;
  int GetBottomSortingLayerValue() const;
  int GetBottomOrderInLayer() const;

  /// Hides the object with all its parts, or shows it again. Doesn't change which of its renderers are enabled.
  void ToggleRenderers(bool on);
  /// Must be called after a change to a renderer's SortedRendererData.
  void UpdateBaseSortingOrder(const Renderer* renderer, const SortedRendererData& data);
  void RaiseOnControllerUpdated() { OnControllerUpdated(); }

  // The two steps of Initialize:
  void RestoreRenderersToBaseData();  ///< resets the renderers to the orders in their SortedRendererData
  void RefreshRenderersData();        ///< notes these orders, to which later changes are added

  void OnDestroy() override;

 private:
  struct Entry {
    Ref<Renderer> renderer;
    int base = 0;
  };
  std::vector<Entry> entries;
  Ref<Renderer> bottomRenderer, topRenderer;
  int sortingOrderShift = 0;
};

}  // namespace QX::Vesk::Core
