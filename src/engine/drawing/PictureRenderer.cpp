/*
 * Gives pictures, textures and lines their bounds and hands them to the DrawList. LocalBounds and
 * Draw work out the extent separately, so a change to one, such as to flipping or width, must be
 * made in the other too. Without a picture, texture or points, the bounds are empty.
 */
#include "engine/drawing/PictureRenderer.h"

#include "engine/drawing/DrawList.h"

namespace engine {
namespace {
Bounds Widened(const Bounds& b, float by) { return {b.min - Vec3{by, by}, b.max + Vec3{by, by}}; }
}  // namespace

void PictureRenderer::Describe(Description& d) {
  Renderer::Describe(d);
  d("picture", picture)("flipX", flipX)("flipY", flipY);
}

Bounds PictureRenderer::LocalBounds() const {
  if (!picture) return {};
  const Rect area = picture->Area();
  Bounds bounds;
  // Flipping swaps the lower and upper corner, and Add sorts them again: x from 1 to 3 becomes -3
  // to -1.
  for (const Vec2 p : {area.Min(), area.Max()}) bounds.Add(Vec3{flipX ? -p.x : p.x, flipY ? -p.y : p.y});
  return bounds;
}

void PictureRenderer::Draw(DrawList& list) {
  if (picture) list.AddPicture(*picture, DrawnAt(), color * tint, flipX, flipY);
}

void TextureRenderer::Describe(Description& d) {
  Renderer::Describe(d);
  d("texture", texture)("size", size);
}

Bounds TextureRenderer::LocalBounds() const {
  if (!texture) return {};
  return {Vec3(size * -0.5f), Vec3(size * 0.5f)};
}

void TextureRenderer::Draw(DrawList& list) {
  if (texture) list.AddTexture(*texture, {-size.x / 2, -size.y / 2, size.x, size.y}, Owner().World(), color);
}

void LineRenderer::Describe(Description& d) {
  Renderer::Describe(d);
  d("points", points)("width", width)("endWidth", endWidth)("inWorld", inWorld);
}

Bounds LineRenderer::LocalBounds() const {
  Bounds bounds;
  for (const Vec2 p : points) bounds.Add(inWorld ? Owner().ToLocal(Vec3(p, Position().z)) : Vec3(p));
  // An `endWidth` of -1 loses against `width` here, so a width of 0.1 widens the box by 0.05.
  return bounds.Empty() ? bounds : Widened(bounds, std::max(width, endWidth) / 2);
}

Bounds LineRenderer::WorldBounds() const {
  if (!inWorld) return Renderer::WorldBounds();
  Bounds bounds;
  // World points are added directly, as a detour through the local box of a turned object could
  // enlarge the result.
  for (const Vec2 p : points) bounds.Add(Vec3(p, Position().z));
  return bounds.Empty() ? bounds : Widened(bounds, std::max(width, endWidth) / 2);
}

void LineRenderer::Draw(DrawList& list) {
  const Affine place = inWorld ? Affine{.origin = {0, 0, Position().z}} : Owner().World();
  list.AddLine(points, width, endWidth < 0 ? width : endWidth, place, color);
}

}  // namespace engine
