/*
 * Keeps a photo as PNG bytes and shows it as a texture behind a cover. Print stores the bytes,
 * decodes them and shrinks the cover's height to 0, after which the cover is disabled. Both resets
 * go through Clear, which makes the paper blank and covered again. Loading a save prints without
 * the animation.
 */
#include "game/core/items/kinds/PrintedPicture.h"

#include "engine/data/Log.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/DefaultDataAuthor.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/Screenshot.h"

namespace QX::Vesk::Core {
namespace {

constexpr float PixelsPerUnit = 100;
constexpr int LargestSide = 1024;

/// True if the data is a PNG of a permitted size. It comes from a save, and a small file could decode to gigabytes. So the size is
/// read from the file's header first.
bool IsPhoto(const std::vector<unsigned char>& png) {
  // A PNG begins with an 8-byte signature, then the length and type of its first chunk, 4 bytes
  // each. So the width starts at byte 16 and the height at byte 20.
  constexpr size_t widthAt = 16, heightAt = 20, head = 24;
  if (png.size() < head || png[0] != 0x89 || png[1] != 'P') return false;
  // The most significant byte comes first: 0, 0, 4, 0 gives 1024, which just fits. A first byte of
  // 0x80 or more gives a negative int, which `fits` refuses too.
  const auto number = [&](size_t at) { return png[at] << 24u | png[at + 1] << 16u | png[at + 2] << 8u | png[at + 3]; };
  const auto fits = [](int side) { return side > 0 && side <= LargestSide; };
  return fits(number(widthAt)) && fits(number(heightAt));
}

}  // namespace

void PrintedPicture::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("pictureSprite", pictureSprite)("printEffectSprite", printEffectSprite)("saveDefaultPicture", saveDefaultPicture);
}

void PrintedPicture::Print(std::vector<unsigned char> bytes, float printSpeed) {
  picture = std::move(bytes);
  ShowPicture();
  printTween.Kill();
  if (printSpeed <= 0 || !printEffectSprite) return OnPrintEffectOver();
  SceneObject& cover = printEffectSprite->Owner();
  printTween = tween::Scale(&cover, {cover.LocalScale().x, 0, cover.LocalScale().z}, printSpeed).OnComplete([this] { OnPrintEffectOver(); });
}

void PrintedPicture::ShowPicture() {
  if (!pictureSprite) return;
  pictureSprite->texture = IsPhoto(picture) ? Screenshot::ByteArrayToTexture(picture, TextureFormat::RGB24) : nullptr;
  if (!pictureSprite->texture) {
    Log::Error(Path() + ": the photo's picture is broken or too large, and isn't shown");
    return;
  }
  // A photo of 512 by 256 pixels becomes 5.12 by 2.56 units, and is then raised by 1.28.
  pictureSprite->size = Vec2(pictureSprite->texture->Width(), pictureSprite->texture->Height()) / PixelsPerUnit;
  pictureSprite->Owner().SetLocalPosition({0, pictureSprite->size.y / 2, 0});
}

void PrintedPicture::OnPrintEffectOver() {
  printTween = {};
  if (!printEffectSprite) return;
  printEffectSprite->Owner().SetLocalScale({});
  printEffectSprite->SetEnabled(false);
}

void PrintedPicture::Clear() {
  printTween.Kill();
  printTween = {};
  picture.clear();
  if (pictureSprite) pictureSprite->texture = nullptr;
  if (!printEffectSprite) return;
  // The end of a printing leaves the cover disabled with a scale of zero, so both must be undone,
  // or the next printing would have nothing to shrink.
  printEffectSprite->Owner().SetLocalScale({1, 1, 1});
  printEffectSprite->SetEnabled(true);
}

void PrintedPicture::Reset() {
  ItemDraggable::Reset();
  Clear();
}

void PrintedPicture::ResetData() {
  ItemDraggable::ResetData();
  Clear();
}

void PrintedPicture::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemDraggable::ApplySaveData(data);
  const auto record = std::dynamic_pointer_cast<CameraPictureSaveData>(data);
  // Blank paper has an empty picture in its record. Printing that would log an error about a
  // broken photo.
  if (record && !record->picture.empty()) Print(record->picture, 0);
}

std::shared_ptr<SaveData> PrintedPicture::GetSaveData() {
  auto record = Extend<CameraPictureSaveData>(ItemDraggable::GetSaveData());
  record->picture = picture;
  // A picture set in the scene never went through Print, so its bytes must be made from the
  // texture.
  if (saveDefaultPicture && DefaultDataAuthor::AtWork() && pictureSprite && pictureSprite->texture)
    record->picture = EncodePng(pictureSprite->texture->Read());
  return record;
}

void PrintedPicture::OnDestroy() {
  ItemDraggable::OnDestroy();
  // The tween's callback uses `this`, so the tween must not outlive the paper.
  printTween.Kill(true);
}

}  // namespace QX::Vesk::Core
