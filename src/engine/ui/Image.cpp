/*
 * Draws pictures, textures and filled rectangles, and runs the opacity fade that every graphic
 * has. CrossFadeAlpha sets a target and a speed, and Update moves `fade` towards the target frame
 * by frame. An image works out its area first and then draws one source: the texture if set, else
 * the picture, else a rectangle.
 */
#include <algorithm>

#include "engine/drawing/DrawList.h"
#include "engine/objects/Description.h"
#include "engine/time/Time.h"
#include "engine/ui/Elements.h"

namespace engine {

constexpr float PictureUnits = 100;  // units of an SVG file in one world unit; canvases use the file's units

void Graphic::Describe(Description& d) {
  Component::Describe(d);
  d("color", color)("catchesTouches", catchesTouches);
}

void Graphic::Awake() { Owner().GetOrAdd<UIRect>(); }

void Graphic::CrossFadeAlpha(float to, float seconds) {
  fadeTo = to;
  // The speed follows from the distance still to go, so a fade that interrupts another one takes
  // its full time as well: from 0.5 to 1 in 2 seconds is 0.25 per second.
  if (seconds > 0) fadeSpeed = std::abs(to - fade) / seconds;
  else fade = to;
}

void Graphic::Update() {
  if (fade == fadeTo) return;
  const float step = fadeSpeed * Time::RealDelta();
  // min and max land exactly on the target, which lets the comparison above end the fade.
  fade = fade < fadeTo ? std::min(fade + step, fadeTo) : std::max(fade - step, fadeTo);
}

void Image::Describe(Description& d) {
  Graphic::Describe(d);
  d("picture", picture)("texture", texture)("keepAspect", keepAspect)("border", border)("cornerRadius", cornerRadius)("fill", fill)
   ("SetNativeSize", &Image::SetNativeSize);
}

namespace {
Vec2 NativeSize(const Image& image) {
  if (image.texture) return Vec2(image.texture->Width(), image.texture->Height());
  return image.picture ? image.picture->Size() * PictureUnits : Vec2{};
}
}  // namespace

void Image::SetNativeSize() {
  const Vec2 size = NativeSize(*this);
  if (size.x > 0 && size.y > 0) Owner().GetOrAdd<UIRect>()->SetSize(size);
}

void Image::Draw(DrawList& list, const UIRect& rect, const Color& tint) {
  Rect area = rect.LocalRect();
  if (area.width <= 0 || area.height <= 0 || fill <= 0) return;
  const Vec2 native = NativeSize(*this);
  if (keepAspect && native.x > 0 && native.y > 0) {
    // The smaller ratio makes the whole picture fit: 200 by 100 units in an area of 300 by 300
    // become 300 by 150, centred.
    const Vec2 size = native * std::min(area.width / native.x, area.height / native.y);
    area = {area.Center().x - size.x / 2, area.Center().y - size.y / 2, size.x, size.y};
  }
  const Affine& place = rect.Owner().World();
  if (fill < 1) {
    // The image is drawn at full width and cut off, not squeezed. min and abs keep the clip's size
    // positive if the object is mirrored.
    const Vec3 from = place.Point({area.x, area.y}), to = place.Point({area.x + area.width * fill, area.y + area.height});
    list.PushClip({std::min(from.x, to.x), std::min(from.y, to.y), std::abs(to.x - from.x), std::abs(to.y - from.y)});
  }
  if (texture) list.AddTexture(*texture, area, place, tint);
  else if (picture) list.AddPicture(*picture, area, place, tint, border ? &*border : nullptr);
  else list.AddRect(area, place, tint, std::min(cornerRadius, std::min(area.width, area.height) / 2));
  if (fill < 1) list.PopClip();
}

}  // namespace engine
