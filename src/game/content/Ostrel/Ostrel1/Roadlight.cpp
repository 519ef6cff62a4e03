/*
 * Switches a lamp post between its lit and unlit pictures and passes the change to the light.
 * Toggle flips `on` and plays a sound; DoToggle brings pictures and light in line with it, and
 * also runs silently from Awake and Initialize.
 */
#include "game/content/Ostrel/Ostrel1/Roadlight.h"

#include "game/core/scenes/props/LightController.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Ostrel {

void OstrelOstrel1Roadlight::Describe(Description& d) {
  Component::Describe(d);
  d("onRender", onRender)("offRender", offRender)("onRenderList", onRenderList)("offRenderList", offRenderList);
  d("light", light)("lightValue", lightValue)("on", on)("Toggle", &OstrelOstrel1Roadlight::Toggle);
}

void OstrelOstrel1Roadlight::Toggle() {
  on = !on;
  PlaceSounds::Play("OstrelLight", Owner());
  DoToggle(on);
}

void OstrelOstrel1Roadlight::DoToggle(bool to) {
  const auto show = [](PictureRenderer* part, bool visible) { if (part) part->Owner().SetActive(visible); };
  show(onRender, to);
  show(offRender, !to);
  for (auto& part : onRenderList) show(part, to);
  for (auto& part : offRenderList) show(part, !to);
  ToggleLight(to);
}

void OstrelOstrel1Roadlight::ToggleLight(bool to) {
  // Light() and Dark() add up, so they are only called when the lamp has changed.
  if (!light || to == shines) return;
  // With `on` true from the start, Awake lightens by `lightValue`, and Initialize then finds
  // `shines` already true and adds nothing.
  shines = to;
  to ? light->Light(lightValue) : light->Dark(lightValue);
}

}  // namespace QX::Vesk::Ostrel
