#include "game/content/Ostrel/House2/Mural.h"

#include "../../HomeTest.h"

namespace QX::Vesk::Core {
namespace {

TEST_F(HomeTest, APaintedPictureStaysPainted) {
  const auto colour = [](const char* field) {
    return Scenes::FindObject(std::string("/House2/Downstairs/Mural/") + field)->Get<Renderer>()->color;
  };
  Go(10200);
  const Color rose = colour("Rose");
  ASSERT_NE(colour("Meadow"), rose);
  std::string failure;
  // One finger moves from the sea to the meadow, and paints both.
  EXPECT_TRUE(stage.RunScript("tap /House2/Downstairs/Mural/Rose\npress world:13.4,6.6\nmove world:19,6.8 in 0.5\nrelease", &failure)) << failure;
  Go(10700);
  Restart();
  Go(10200);
  for (auto* field : {"Sea", "Meadow"}) EXPECT_EQ(colour(field), rose) << field;
  EXPECT_NE(colour("House"), rose);

  // A finger that starts on a tin paints in that tin's colour.
  EXPECT_TRUE(stage.RunScript("press /House2/Downstairs/Mural/Yellow\nmove /House2/Downstairs/Mural/Cloud in 0.5\nmove world:16.6,9.9\nrelease", &failure)) << failure;
  EXPECT_EQ(colour("Cloud"), colour("Yellow"));

  // A finger that starts on the brush paints in the colour of the tin in which the brush stands.
  EXPECT_TRUE(stage.RunScript("tap /House2/Downstairs/Mural/Rose\nwait 0.5\npress /House2/Downstairs/Mural/Brush/Picture\nmove /House2/Downstairs/Mural/Cloud in 0.5\nrelease", &failure)) << failure;
  EXPECT_EQ(colour("Cloud"), rose);

  // The paint is still there after a night.
  EXPECT_TRUE(stage.RunScript("tap StudioWindow\nwait 3\ntap StudioWindow\nwait 3", &failure)) << failure;
  EXPECT_EQ(colour("Cloud"), rose);

  // A swipe across the picture, which scrolls the view, paints nothing.
  EXPECT_TRUE(stage.RunScript("tap /House2/Downstairs/Mural/Teal\ndrag 88%,75% to 12%,75% in 0.4\nwait 0.5", &failure)) << failure;
  for (auto* field : {"Sky", "Sea", "Tree", "House", "Hill", "Cloud", "Boat", "Sail"}) EXPECT_NE(colour(field), colour("Teal")) << field;
}

TEST_F(HomeTest, TheBrushTakesPaintFromTheTinItIsHeldTo) {
  const auto colour = [](const char* part) { return Scenes::FindObject(std::string("/House2/Downstairs/Mural/") + part)->Get<Renderer>()->color; };
  const auto play = [&](const std::string& script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  };
  const std::string mural = "/House2/Downstairs/Mural/", takeBrush = "wait 0.5\npress " + mural + "Brush/Picture\n";
  Go(10200);
  const Color blank = colour("Sea");

  play("tap " + mural + "Rose\n" + takeBrush + "move " + mural + "Green in 0.5\nrelease");
  EXPECT_EQ(colour("Brush/Bristles"), colour("Green")) << "the brush was dropped on the green tin";

  play(takeBrush + "move " + mural + "Orange in 0.5\nwait 0.5\nmove " + mural + "Cloud in 0.4\nrelease");
  EXPECT_EQ(colour("Brush/Bristles"), colour("Orange")) << "the brush was held to the orange tin";
  EXPECT_EQ(colour("Cloud"), colour("Orange"));
  for (auto* passed : {"Sea", "Sky"}) EXPECT_EQ(colour(passed), blank) << passed;

  play(takeBrush + "move " + mural + "Purple in 0.4\nmove " + mural + "Cloud in 0.4\nrelease");
  EXPECT_EQ(colour("Cloud"), colour("Orange")) << "the brush only passed the purple tin";
}

}  // namespace
}  // namespace QX::Vesk::Core
