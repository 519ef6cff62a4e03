/*
 * Compares the place with the left and right edges of the main camera's view, then plays the sound
 * through PlaceSounds.
 */
#include "game/content/Quorra/Arcade/PlayByItself.h"

#include <optional>

#include "common/sound/UnaskedSound.h"
#include "engine/drawing/Camera.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Quorra {

int PlayByItself(const std::string& sound, SceneObject& at) {
  const auto* camera = Camera::Main();
  const Rect view = camera ? camera->View() : Rect();
  // Lives until the function returns, so it covers the call to Play.
  std::optional<QXCommon::UnaskedSound> softly;
  if (at.Position().x < view.x || at.Position().x > view.x + view.width) softly.emplace();
  return PlaceSounds::Play(sound, at);
}

}  // namespace QX::Vesk::Quorra
