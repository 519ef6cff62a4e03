/*
 * Keeps pictures in main memory until they are drawn or read through OpenGL. Creating a texture
 * only stores its size and premultiplied pixels; the first `Id` call while the engine runs uploads
 * them and frees the copy. `MoveToMemory` goes the other way, so a texture can be uploaded again
 * later. Each texture registers itself in one list, through which DrawEngine moves them all.
 */
#include <epoxy/gl.h>

#include <algorithm>
#include <utility>
#include <vector>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/Painter.h"
#include "engine/drawing/PictureDrawing.h"

namespace engine {
namespace {
std::vector<Texture*>& AllTextures() {
  static auto& all = *new std::vector<Texture*>;  // never destroyed, as some textures exist until the program ends
  return all;
}
}  // namespace

Texture::Texture() { AllTextures().push_back(this); }

// After `MoveToMemory` both numbers are 0, so the destructor then makes no OpenGL calls.
Texture::~Texture() {
  std::erase(AllTextures(), this);
  if (framebuffer) glDeleteFramebuffers(1, &framebuffer);
  if (id) glDeleteTextures(1, &id);
}

// Makes no OpenGL calls. Each side is at least 1: a size of 0 by 5 becomes 1 by 5.
std::shared_ptr<Texture> Texture::Create(int width, int height) {
  auto texture = std::make_shared<Texture>();
  texture->width = std::max(width, 1);
  texture->height = std::max(height, 1);
  return texture;
}

std::shared_ptr<Texture> Texture::Create(Pixels pixels) {
  Premultiply(pixels);
  return CreatePremultiplied(std::move(pixels));
}

std::shared_ptr<Texture> Texture::CreatePremultiplied(Pixels pixels) {
  auto texture = Create(pixels.width, pixels.height);
  texture->waiting = std::move(pixels);
  return texture;
}

unsigned Texture::Id() const {
  if (id || !DrawEngine::Running()) return id;
  // A texture without pixels starts with zeros, which is transparent black.
  if (waiting.Empty()) waiting.rgba.resize(static_cast<size_t>(width) * height * 4);
  glGenTextures(1, &id);
  Painter::TextureChanged(id);
  glBindTexture(GL_TEXTURE_2D, id);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, waiting.rgba.data());
  for (auto [name, value] : {std::pair{GL_TEXTURE_MIN_FILTER, GL_LINEAR}, {GL_TEXTURE_MAG_FILTER, GL_LINEAR},
                             {GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE}, {GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE}})
    glTexParameteri(GL_TEXTURE_2D, name, value);
  // From here on, the pixels exist only in the OpenGL texture.
  waiting = {};
  return id;
}

unsigned Texture::Framebuffer() const {
  // `Id` uploads the picture if necessary. While it returns 0, no framebuffer is made either.
  if (framebuffer || !Id()) return framebuffer;
  glGenFramebuffers(1, &framebuffer);
  glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
  glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, id, 0);
  return framebuffer;
}

Pixels Texture::ReadPremultiplied() const {
  // `waiting` is empty after an upload, so the resize provides the space that glReadPixels fills.
  Pixels pixels{width, height, waiting.rgba};
  pixels.rgba.resize(static_cast<size_t>(width) * height * 4);
  if (id) {
    glBindFramebuffer(GL_FRAMEBUFFER, Framebuffer());
    glReadPixels(0, 0, width, height, GL_RGBA, GL_UNSIGNED_BYTE, pixels.rgba.data());
  }
  return pixels;
}

Pixels Texture::Read() const {
  Pixels pixels = ReadPremultiplied();
  Unpremultiply(pixels);
  return pixels;
}

void Texture::MoveToMemory() {
  if (!id) return;
  // Must come before the deletions, as it reads from the texture and may create the framebuffer. A
  // later `Id` call can return another number, so don't keep the old one.
  waiting = ReadPremultiplied();
  if (framebuffer) glDeleteFramebuffers(1, &framebuffer);
  glDeleteTextures(1, &id);
  id = framebuffer = 0;
}

std::shared_ptr<Asset> PictureLoader::ReadTexture(const std::string& file) {
  const auto bytes = Files::Read(file);
  const Pixels pixels = bytes ? DecodeImage(bytes->data(), bytes->size()) : Pixels();
  // A file that can't be read and one that can't be decoded both lead to empty pixels, and so to
  // the error below.
  if (!pixels.Empty()) return Texture::Create(pixels);
  Log::Error(Resources::ShownName(file) + ": this is no PNG or JPEG picture, or it is incomplete");
  return nullptr;
}

void DrawEngine::MoveTexturesToMemory() {
  for (auto* texture : AllTextures()) texture->MoveToMemory();
}

}  // namespace engine
