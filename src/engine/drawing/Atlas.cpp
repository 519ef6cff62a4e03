/*
 * Places images on shared square textures and returns handles to their regions. Add asks the
 * layout of each page for room, adds a page if there is none, and uploads the pixels. When the
 * last handle to a region is gone, the region only joins a queue, and Recycle later frees its
 * space or deletes its texture. Creating, filling and deleting textures needs a current OpenGL
 * context.
 */
#include "engine/drawing/Atlas.h"

#include <epoxy/gl.h>

#include <algorithm>
#include <utility>
#include <vector>

#include "engine/drawing/AtlasPage.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/Painter.h"

namespace engine {
namespace {

constexpr int PageSize = 2048;
constexpr int LargestShared = 1024;  // longest side of an image on a shared texture, in pixels; larger ones get their own
constexpr int WhiteSize = 4;

struct Page {
  unsigned texture;
  AtlasPage layout{PageSize};
  // Counts the regions on the page without the white spot, so 0 means that the page can go
  // although its layout isn't empty.
  int pictures = 0;
};
struct State {
  std::vector<Page> pages;
  struct Freed { unsigned texture; AtlasPage::Spot spot; };  // an x of -1 means the whole texture
  std::vector<Freed> freed;
  int generation = 0;  // increased by Clear; older handles then free nothing
};
State& S() {
  static auto& state = *new State;  // never destroyed, as handles may exist until the program ends
  return state;
}

// For an image with its own texture, `spot` keeps its default x of -1, by which Recycle recognises
// it.
struct Placed : AtlasRegion {
  AtlasPage::Spot spot;
  int generation = S().generation;
  ~Placed() { if (generation == S().generation) S().freed.push_back({texture, spot}); }
};

unsigned CreateTexture(int width, int height, const void* pixels) {
  unsigned texture = 0;
  glGenTextures(1, &texture);
  Painter::TextureChanged(texture);
  glBindTexture(GL_TEXTURE_2D, texture);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA8, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE, pixels);
  // The default filter expects mipmaps, and without them the texture would be incomplete.
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_LINEAR);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_LINEAR);
  // Keeps linear filtering at the border from mixing in pixels of the opposite edge.
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
  return texture;
}

Page& AddPage() {
  auto& pages = S().pages;
  pages.push_back({CreateTexture(PageSize, PageSize, nullptr)});
  pages.back().layout.Take(WhiteSize, WhiteSize);  // reserves the corner at 0, 0 for the white spot
  const std::vector<std::uint8_t> white(WhiteSize * WhiteSize * 4, 255);
  // Relies on CreateTexture leaving the new texture bound.
  glTexSubImage2D(GL_TEXTURE_2D, 0, 0, 0, WhiteSize, WhiteSize, GL_RGBA, GL_UNSIGNED_BYTE, white.data());
  return pages.back();
}

}  // namespace

Atlas::Handle Atlas::Add(int width, int height, const std::uint8_t* rgba) {
  if (!DrawEngine::Running() || width <= 0 || height <= 0) return nullptr;
  auto region = std::make_shared<Placed>();
  region->width = width;
  region->height = height;
  if (std::max(width, height) > LargestShared) {
    region->texture = CreateTexture(width, height, rgba);
    region->uv = {0, 0, 1, 1};
    return region;
  }
  auto& pages = S().pages;
  Page* page = nullptr;
  for (auto& p : pages) {
    region->spot = p.layout.Take(width, height);
    if (region->spot.x < 0) continue;
    page = &p;
    break;
  }
  // A new page has room for every image that gets here: the white spot takes a row 8 pixels high,
  // which leaves 2040 of 2048 for at most 1024.
  if (!page) {
    page = &AddPage();
    region->spot = page->layout.Take(width, height);
  }
  ++page->pictures;
  region->texture = page->texture;
  // An image 256 pixels wide at x = 512 gets a uv with x = 0.25 and width 0.125.
  region->uv = {float(region->spot.x) / PageSize, float(region->spot.y) / PageSize, float(width) / PageSize,
                float(height) / PageSize};
  Painter::TextureChanged(page->texture, region->uv);
  glBindTexture(GL_TEXTURE_2D, page->texture);
  glTexSubImage2D(GL_TEXTURE_2D, 0, region->spot.x, region->spot.y, width, height, GL_RGBA, GL_UNSIGNED_BYTE, rgba);
  return region;
}

int Atlas::PageCount() { return static_cast<int>(S().pages.size()); }

Vec2 Atlas::White(unsigned& texture) {
  auto& pages = S().pages;
  if (pages.empty() && DrawEngine::Running()) AddPage();
  if (std::ranges::find(pages, texture, &Page::texture) == pages.end()) texture = pages.empty() ? 0 : pages[0].texture;
  // This is the centre of the spot, 2 pixels from its edges, so filtering picks up only white. It
  // is the same on every page.
  return Vec2(WhiteSize, WhiteSize) * (0.5f / PageSize);
}

void Atlas::Recycle() {
  for (auto& freed : std::exchange(S().freed, {})) {
    if (freed.spot.x < 0) {
      glDeleteTextures(1, &freed.texture);
      continue;
    }
    auto page = std::ranges::find(S().pages, freed.texture, &Page::texture);
    if (page == S().pages.end()) continue;
    page->layout.Free(freed.spot);
    // The last page stays even when it is empty, so the next image needn't create a new one.
    if (--page->pictures > 0 || S().pages.size() == 1) continue;
    glDeleteTextures(1, &page->texture);
    S().pages.erase(page);
  }
}

void Atlas::Clear() {
  // Empties the queue first. OpenGL may reuse the name of a deleted texture, and an old entry
  // could then free space on a new page.
  Recycle();
  for (auto& page : S().pages) glDeleteTextures(1, &page.texture);
  S().pages.clear();
  ++S().generation;
}

}  // namespace engine
