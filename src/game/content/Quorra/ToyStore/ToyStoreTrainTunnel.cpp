/*
 * Switches the lights of a tunnel on or off with a tap.
 */
#include "game/content/Quorra/ToyStore/ToyStoreTrainTunnel.h"

namespace QX::Vesk::Quorra {

void ToyStoreTrainTunnel::Describe(Description& d) {
  Component::Describe(d);
  d("touchReceiver", touchReceiver)("lights", lights)("on", on);
}

void ToyStoreTrainTunnel::Initialize() {
  if (touchReceiver) touchReceiver->OnTouchAndRelease.AddOnce(this, &ToyStoreTrainTunnel::HandleOnTouch);
}

void ToyStoreTrainTunnel::ToggleLights() {
  // All lights get the shared state, so one that differed falls into line.
  on = !on;
  for (PictureRenderer* light : lights) if (light) light->SetEnabled(on);
}

}  // namespace QX::Vesk::Quorra
