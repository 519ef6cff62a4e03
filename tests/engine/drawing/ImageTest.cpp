/*
 * Checks that pixels survive encoding, decoding and being kept in a texture. The first test sends
 * a small image through PNG and back, then gives cut-off and foreign data to the same decoder. The
 * second reads one texture before, during and after the life of a drawing stage.
 */
#include <gtest/gtest.h>

#include "DrawingStage.h"
#include "engine/data/Files.h"
#include "engine/drawing/ImageSize.h"

namespace engine {
namespace {

TEST(Image, PngKeepsAllPixelsAndBrokenImagesAreRefused) {
  // Four of the six pixels aren't opaque, and their colours must survive exactly: 90 at alpha 60,
  // multiplied by alpha and divided again, would come back as 89.
  Pixels pixels{3, 2, {255, 0, 0, 255, 10, 200, 30, 128, 0, 0, 0, 0, 1, 2, 3, 255, 90, 80, 70, 60, 255, 255, 255, 1}};
  const auto png = EncodePng(pixels);
  const Pixels back = DecodeImage(png.data(), png.size());
  EXPECT_EQ(back.width, 3);
  EXPECT_EQ(back.rgba, pixels.rgba);
  EXPECT_EQ(ImageSize(png.data(), png.size()), Vec2(3, 2));
  // A PNG starts with 8 bytes of signature and a header chunk of 25, so 33 in all. The height ends
  // at byte 24, so 20 bytes are too few.
  EXPECT_EQ(ImageSize(png.data(), 20), Vec2());
  EXPECT_EQ(ImageSize(png.data(), 33), Vec2(3, 2)) << "the first bytes should be enough, as the rest could be huge";
  EXPECT_TRUE(DecodeImage(png.data(), png.size() / 2).Empty());
  EXPECT_TRUE(DecodeImage("GIF89a, or something else", 25).Empty());
  EXPECT_TRUE(DecodeImage(nullptr, 0).Empty());
  EXPECT_TRUE(EncodePng({}).empty());

  const auto jpeg = Files::Read(Resources::ProjectFolder() + "../tests/engine/drawing/assets/pictures/halves.jpg");
  EXPECT_EQ(ImageSize(jpeg->data(), jpeg->size()), Vec2(32, 16));
  const Pixels photo = DecodeImage(jpeg->data(), jpeg->size());
  ASSERT_EQ(photo.width, 32);
  EXPECT_GT(photo.At(5, 5)[0], 200);
  EXPECT_LT(photo.At(25, 5)[0], 50);
}

/// Most tests run without drawing. Textures must keep their pixels there, too.
TEST(Image, TexturesKeepTheirPixelsWithAndWithoutDrawing) {
  const Pixels pixels{2, 1, {255, 0, 0, 255, 0, 0, 255, 255}};
  const auto texture = Texture::Create(pixels);
  EXPECT_EQ(texture->Read().rgba, pixels.rgba);
  {
    // The texture is older than this stage and outlives it, so its pixels can't depend on the
    // stage's drawing context.
    DrawingStage stage;
    auto* shown = stage.Add("Photo")->Add<TextureRenderer>();
    shown->texture = texture;
    shown->size = {8, 4};
    const Pixels seen = Screen::Capture();
    EXPECT_EQ(ColorAt(seen, {40, 100}), "#ff0000");
    EXPECT_EQ(ColorAt(seen, {160, 100}), "#0000ff");
    EXPECT_EQ(texture->Read().rgba, pixels.rgba);
  }
  EXPECT_EQ(texture->Read().rgba, pixels.rgba) << "the texture lost its pixels with the OpenGL context";
  Stage stage;
  EXPECT_EQ(stage.AddCamera()->Render(40, 30).rgba.size(), 40u * 30 * 4);
}

}  // namespace
}  // namespace engine
