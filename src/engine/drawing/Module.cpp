#include "engine/Modules.h"
#include "engine/drawing/Animation.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/FlipBook.h"
#include "engine/drawing/Particles.h"
#include "engine/drawing/Text.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"

namespace engine {

void StartDrawing() {
  Registry::Add<Picture, Texture, Camera, Renderer, SortingGroup, PictureRenderer, TextureRenderer,
                LineRenderer, TextRenderer, ParticleSystem, FlipBook, AnimationClip, ClipPlayer, StateMachine,
                Animator>();
}

}  // namespace engine
