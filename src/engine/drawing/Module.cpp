/*
 * Registers the drawing types and the functions that load pictures and textures, by file ending.
 * The two endings for textures share one reader.
 */
#include "engine/Modules.h"
#include "engine/drawing/Animation.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/FlipBook.h"
#include "engine/drawing/Particles.h"
#include "engine/drawing/PictureDrawing.h"
#include "engine/drawing/Text.h"
#include "engine/objects/Registry.h"

namespace engine {

void StartDrawing() {
  Registry::Add<Picture, Texture, Camera, Renderer, SortingGroup, PictureRenderer, TextureRenderer,
                LineRenderer, TextRenderer, ParticleSystem, FlipBook, AnimationClip, ClipPlayer, StateMachine,
                Animator>();
  Resources::AddLoader({&Picture::Info(), "pictures", ".svg", &PictureLoader::Read, &PictureLoader::Placeholder});
  // Only the entry for .svg names a placeholder function; those for textures pass null in its
  // place.
  Resources::AddLoader({&Texture::Info(), "pictures", ".png", &PictureLoader::ReadTexture, nullptr});
  Resources::AddLoader({&Texture::Info(), "pictures", ".jpg", &PictureLoader::ReadTexture, nullptr});
}

}  // namespace engine
