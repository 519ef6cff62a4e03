/*
 * Adds optional particles to an instrument, which start after the base class's start action and
 * stop after its stop action. Without particles, only the base actions run.
 */
#include "game/core/items/instruments/OstrelRestaurantViolin.h"

#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void OstrelRestaurantViolin::Describe(Description& d) {
  ItemInstrument::Describe(d);
  d("particles", particles);
}

void OstrelRestaurantViolin::DoStartPlayingAction() {
  ItemInstrument::DoStartPlayingAction();
  if (particles) particles->Play();
}

void OstrelRestaurantViolin::DoStopPlayingAction() {
  ItemInstrument::DoStopPlayingAction();
  if (particles) particles->Stop();
}

}  // namespace QX::Vesk::Core
