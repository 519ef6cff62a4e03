#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace engine {
class Label;
class UIRect;
}  // namespace engine

namespace QX::Vesk::Core {

/// Tells parents on the title screen why nothing can be saved, and what helps. Disappears when saving works again.
class SaveNotice : public Component {
  DESCRIBED(SaveNotice, Component, "QX.Vesk.Core.SaveNotice")
 public:
  static constexpr const char* ResourceLocation = "SaveNotice";
  static void ShowIfNeeded();
  static std::string Text();  ///< tells parents why the save couldn't be written or deleted, and what helps
  void Start() override;
  void Update() override { Place(); }

 private:
  void Refresh();
  void Place();
  Ref<UIRect> plate;
  Ref<Label> words;
};

}  // namespace QX::Vesk::Core
