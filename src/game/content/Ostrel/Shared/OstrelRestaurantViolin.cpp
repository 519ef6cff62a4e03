/*
 * Runs a particle effect while the violin plays, started and stopped just after the base class's
 * own actions; without particles, only those actions run.
 */
#include "game/content/Ostrel/Shared/OstrelRestaurantViolin.h"

#include "game/core/world/EffectController.h"

namespace QX::Vesk::Ostrel {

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

}  // namespace QX::Vesk::Ostrel
