// The part of ActionArea that sets the drawing order of areas and of the things in them.
#include <algorithm>

#include "engine/data/Log.h"
#include "engine/drawing/Renderer.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/scenes/ISortingProxy.h"
#include "game/core/scenes/ObjectSorter.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(ActionArea::ActionAreaSortingMode) {
  static const EnumInfo info("ActionAreaSortingMode", {{"Absolute", 0}, {"SortingRenderer", 10}, {"ExternalSortingProxy", 20}});
  return info;
}

void ActionArea::ActionAreaAbsoluteSortingSettings::Describe(Description& d) {
  d("sortingLayerName", sortingLayerName)("sortingLayerValue", sortingLayerValue)("sortingOrder", sortingOrder);
}
void ActionArea::ActionAreaSortingRendererSettings::Describe(Description& d) {
  d("sortingRenderer", sortingRenderer)("sortingOrderOffset", sortingOrderOffset);
}
void ActionArea::ActionAreaExternalSortingProxySettings::Describe(Description& d) {
  d("externalSortingProxyObject", externalSortingProxyObject)("sortingOrderOffset", sortingOrderOffset);
}
void ActionArea::ActionAreaSortingShiftingSettings::Describe(Description& d) {
  d("isSortingShiftingEnabled", isSortingShiftingEnabled)("sortingOrderLevelsToShift", sortingOrderLevelsToShift);
}

// The settings form two groups. The own ones give the depth of the area itself, through OwnDepth;
// the items ones give the depth of the things in it, through ItemsReference.
void ActionArea::DescribeSorting(Description& d) {
  d("ownSortingMode", ownSortingMode)("ownAbsoluteSortingSettings", ownAbsoluteSortingSettings);
  d("ownSortingRendererSettings", ownSortingRendererSettings);
  d("ownExternalSortingProxySettings", ownExternalSortingProxySettings);
  d("itemsSortingMode", itemsSortingMode)("itemsSortingRendererSettings", itemsSortingRendererSettings);
  d("itemsExternalSortingProxySettings", itemsExternalSortingProxySettings);
  d("itemsSortingShiftingSettings", itemsSortingShiftingSettings);
}

// Completes only the settings that the chosen modes use, so unused ones may stay empty.
void ActionArea::ValidateSorting() {
  if (IsOwnSortingWithExternalSortingProxy()) ValidateExternalSettings(ownExternalSortingProxySettings);
  if (IsOwnSortingAbsolute()) {
    auto& own = ownAbsoluteSortingSettings;
    // Scene files that are written by hand contain only the layer's name.
    if (own.sortingLayerValue == 0) own.sortingLayerValue = SortingLayers::Find(own.sortingLayerName);
    // The inner max keeps the upper bound at 0 when there are no layers, as clamp needs ordered
    // bounds. With five layers, a value of 7 becomes 4.
    own.sortingLayerValue = std::clamp(own.sortingLayerValue, 0, std::max(SortingLayers::Count() - 1, 0));
    // The name is rewritten from the number, so a nonzero number wins if the two disagree.
    own.sortingLayerName = SortingLayers::NameOf(own.sortingLayerValue);
  }
  if (IsItemsSortingWithExternalSortingProxy()) ValidateExternalSettings(itemsExternalSortingProxySettings);
  // The default is the nearest renderer on this object or its parents: usually the picture of the furniture.
  for (auto* settings : {IsOwnSortingWithSortingRenderer() ? &ownSortingRendererSettings : nullptr,
                         IsItemsSortingWithSortingRenderer() ? &itemsSortingRendererSettings : nullptr})
    if (settings && !settings->sortingRenderer) settings->sortingRenderer = Transform().GetAbove<Renderer>();
  // Clears the switch where shifting isn't allowed, whatever the scene data says.
  if (!IsItemsSortingShiftingAllowed()) itemsSortingShiftingSettings.isSortingShiftingEnabled = false;
}

// Finds the proxy behind the configured object: either the object itself or what its Get returns.
// On failure the object is cleared, so later calls return at the null check and the error isn't
// logged again.
void ActionArea::ValidateExternalSettings(ActionAreaExternalSortingProxySettings& settings) {
  Component* object = settings.externalSortingProxyObject;
  if (!object) return;
  auto* proxy = dynamic_cast<IQXRaycastReceiverSortingProxy*>(object);
  settings.externalSortingProxy = proxy ? proxy : object->Get<IQXRaycastReceiverSortingProxy>();
  if (settings.externalSortingProxy) return;
  Log::Error(Path() + ": External sorting proxy has to implement IQXRaycastReceiverSortingProxy.");
  settings.externalSortingProxyObject = nullptr;
}

// The shift is a distance in sorting orders that ItemsReference subtracts. If a level were 100
// orders wide, two levels would lower things by 200.
int ActionArea::GetSortingOrderShift() const {
  return IsItemsSortingShiftingEnabled()
      ? SortedRendererStaticValues::SortingOrderDistancePerLevel * itemsSortingShiftingSettings.sortingOrderLevelsToShift : 0;
}

// Gives the layer and order that things in this area take, or nothing if the mode sets none or its
// renderer or proxy is absent. An empty result makes SortInArea fall back to ObjectSorter.
std::optional<SortedRendererCoordinates> ActionArea::ItemsReference() {
  if (IsItemsSortingWithSortingRenderer()) {
    auto& settings = itemsSortingRendererSettings;
    // Read anew on each call, so the result follows changes to the renderer. An order of 50 with
    // an offset of 3 and a shift of 10 gives 43.
    if (Renderer* renderer = settings.sortingRenderer)
      return {{renderer->sortingLayer.value, renderer->sortingOrder + settings.sortingOrderOffset - GetSortingOrderShift()}};
    // Things may be sorted here many times, so the error is logged once. The code then goes on to
    // the empty result.
    Log::Once(Log::Level::Error, Path() + " || WRONG !!");
  }
  if (IsItemsSortingWithExternalSortingProxy()) {
    auto& settings = itemsExternalSortingProxySettings;
    // Looks the proxy up again if the reference is empty, for instance because ValidateSorting
    // hasn't run yet.
    if (!settings.externalSortingProxy) ValidateExternalSettings(settings);
    if (auto* proxy = settings.externalSortingProxy.Get())
      return {{proxy->GetSortingLayerValue(), proxy->GetOrderInLayer() + settings.sortingOrderOffset - GetSortingOrderShift()}};
  }
  return {};
}

// With a reference, all things in the area get the same layer and order, and position is ignored.
// Position matters only in the fallback.
void ActionArea::SortInArea(ISortingProxy* proxy, Vec2 position) {
  if (const auto reference = ItemsReference())
    proxy->SetSortingLayerValueAndOrder(reference->sortingLayerValue, reference->sortingOrder);
  else
    ObjectSorter::SortInArea(proxy, position);
}

// The area's own depth follows the same pattern as ItemsReference, but the shift for items isn't
// applied. If the renderer or proxy is absent, the result is a default SortedRendererCoordinates
// rather than an empty optional, so callers can't tell the two cases apart.
SortedRendererCoordinates ActionArea::OwnDepth() {
  if (IsOwnSortingAbsolute()) return {ownAbsoluteSortingSettings.sortingLayerValue, ownAbsoluteSortingSettings.sortingOrder};
  if (IsOwnSortingWithSortingRenderer()) {
    Renderer* renderer = ownSortingRendererSettings.sortingRenderer;
    return renderer ? SortedRendererCoordinates{renderer->sortingLayer.value,
                                                renderer->sortingOrder + ownSortingRendererSettings.sortingOrderOffset}
                    : SortedRendererCoordinates{};
  }
  // The other two modes have returned by now, so this is the external proxy.
  auto& settings = ownExternalSortingProxySettings;
  if (!settings.externalSortingProxy) ValidateExternalSettings(settings);
  auto* proxy = settings.externalSortingProxy.Get();
  return proxy ? SortedRendererCoordinates{proxy->GetSortingLayerValue(), proxy->GetOrderInLayer() + settings.sortingOrderOffset}
               : SortedRendererCoordinates{};
}

int ActionArea::GetSortingLayerValue() { return OwnDepth().sortingLayerValue; }
int ActionArea::GetOrderInLayer() { return OwnDepth().sortingOrder; }

}  // namespace QX::Vesk::Core
