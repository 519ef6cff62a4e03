#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/drawing/Renderer.h"
#include "engine/objects/Event.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class SortedRendererData;

/// Moves all renderers of one object in depth together, so that the order among them stays as drawn.
/// Sorting does nothing before Initialize, which may be called again at any time.
class SortedRendererController : public Component, public IInitializeable {
  DESCRIBED(SortedRendererController, Component, "QX.Vesk.Core.SortedRendererController")
 public:
  using SortedRendererControllerHandler = Event<>;
  SortedRendererControllerHandler OnControllerUpdated;  ///< after every sort
  Ref<SortingGroup> sortingGroup;         ///< none: the renderers stand in the world one by one
  std::vector<Ref<Renderer>> renderers;   ///< each once; empty: its Belongings

  const std::vector<Ref<Renderer>>& Renderers() const { return renderers; }
  void Initialize() override;

  /// Puts every renderer on this layer, at this order plus its own. Gives the highest order that one of
  /// them has now, or the lowest int when there is none.
  int SetSortingLayerAndRelativeSortingOrder(int sortingLayerValue, int sortingOrder);
  /// Added to every sort from the next one on.
  void SetSortingOrderShift(int shift) { sortingOrderShift = shift; }

  /// Of the frontmost and the backmost renderer, or of the sorting group. 0 with an error before Initialize.
  int GetTopSortingLayerValue() const;
  int GetTopOrderInLayer() const;
  int GetBottomSortingLayerValue() const;
  int GetBottomOrderInLayer() const;

  void ToggleRenderers(bool on);
  /// After the data of a renderer changed.
  void UpdateBaseSortingOrder(const Renderer* renderer, const SortedRendererData& data);
  void RaiseOnControllerUpdated() { OnControllerUpdated(); }

  // The two halves of Initialize: give each renderer its own order back, then read those orders.
  void RestoreRenderersToBaseData();
  void RefreshRenderersData();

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
