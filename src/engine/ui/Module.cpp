#include "engine/Modules.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"
#include "engine/ui/Controls.h"

namespace engine {

void StartUI() {
  Registry::Add<UIRect, Canvas, CanvasGroup, PointerTrigger, Graphic, Image, Label, RectMask, Control, Button,
                ToggleGroup, Toggle, Slider, Dropdown, InputField, ScrollView, Layout>();
}

}  // namespace engine
