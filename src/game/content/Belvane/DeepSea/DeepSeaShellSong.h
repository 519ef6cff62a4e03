#pragma once
#include <string>
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core { class EffectController; }

namespace QX::Vesk::Belvane {

/// Plays a tune on shells that lie in a row. The kind of shell decides the sound. A shell that is put there sounds, too.
class DeepSeaShellSong : public Component, public IInitializeable {
  DESCRIBED(DeepSeaShellSong, Component, "QX.Vesk.Belvane.DeepSeaShellSong")
 public:
  void Initialize() override;
  void Sing();  ///< plays the tune from the beginning, with a pause for each missing shell
  bool IsSinging() const { return next.Running(); }
  /// Returns the index of a shell's sound in `voices`, or -1 for other things.
  static int VoiceOf(int itemId);

 private:
  void OnShellCame(ActionAreaAttach* area, ItemDraggable* shell);
  void SingAt(int place);
  void Sound(const ItemDraggable& shell);

  std::vector<Ref<ActionAreaAttachSlot>> places;
  std::vector<std::string> voices;   ///< names of the sounds, lowest first
  Ref<EffectController> notes;       ///< effect at the shell that sounds
  float beat = 0.36f;                ///< seconds from one shell to the next
  InvokeHelper::Handle next;
};

}  // namespace QX::Vesk::Belvane
