#pragma once
#include <string>
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

/// Shells in a row are a tune: each has a voice of its own, wherever it lies. It sings when it is put there, and all
/// sing one after the other when they are asked.
class DeepSeaShellSong : public Component, public IInitializeable {
  DESCRIBED(DeepSeaShellSong, Component, "QX.Vesk.Belvane.DeepSeaShellSong")
 public:
  void Initialize() override;
  void Sing();  ///< from the beginning; empty places are rests
  bool IsSinging() const { return next.Running(); }
  /// Which voice a thing has, 0 the lowest; -1 for what can't sing.
  static int VoiceOf(int itemId);

 private:
  void OnShellCame(ActionAreaAttach* area, ItemDraggable* shell);
  void SingAt(int place);
  void Sound(const ItemDraggable& shell);

  std::vector<Ref<ActionAreaAttachSlot>> places;
  std::vector<std::string> voices;   ///< sounds, the lowest first
  Ref<EffectController> notes;       ///< rise from whoever sings
  float beat = 0.36f;                ///< seconds
  InvokeHelper::Handle next;
};

}  // namespace QX::Vesk::Belvane
