/*
 * Connects the user interface to the engine: it registers the component types, hooks input
 * handling and resets into the main loop, and supplies the canvases to be drawn.
 */
#include "engine/Modules.h"
#include "engine/drawing/CanvasDrawing.h"
#include "engine/drawing/TextData.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "engine/ui/BackKey.h"
#include "engine/ui/CanvasTree.h"
#include "engine/ui/Controls.h"

namespace engine {

void StartUI() {
  Registry::Add<UIRect, Canvas, CanvasGroup, PointerTrigger, Graphic, Image, Label, RectMask, Control, Button,
                ToggleGroup, Toggle, Slider, Dropdown, InputField, ScrollView, Layout>();
  Loop::Hook(Loop::Phase::Input, &BackKey::Update);
  Loop::Hook(Loop::Phase::Input, &UI::Update);
  Loop::HookReset(&BackKey::Clear);
  Loop::HookReset(&UI::Reset);
  Loop::HookReset(&ClearTextCache);
  SetCanvasSource([](std::vector<CanvasPass>& passes) {
    for (auto* canvas : Canvas::All()) {
      const bool overlay = canvas->mode == CanvasMode::Overlay;
      // An overlay canvas is sorted by its `order` and any other by its `depth`; the flag tells
      // the two kinds apart.
      passes.push_back({canvas, overlay, overlay ? static_cast<float>(canvas->order) : canvas->depth, &CanvasTree::Draw});
    }
  });
}

}  // namespace engine
