#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine {
class Label;
class UIRect;
}  // namespace engine

namespace QX::Vesk::Core {

/// Tells parents on the title that nothing can be saved, why, and what helps. It is there only as long as that holds.
class SaveNotice : public Component {
  DESCRIBED(SaveNotice, Component, "QX.Vesk.Core.SaveNotice")
 public:
  static constexpr const char* ResourceLocation = "SaveNotice";
  static void ShowIfNeeded();
  void Start() override;
  void Update() override { Place(); }

 private:
  void Refresh();
  void Place();
  Ref<UIRect> plate;
  Ref<Label> words;
};

}  // namespace QX::Vesk::Core
