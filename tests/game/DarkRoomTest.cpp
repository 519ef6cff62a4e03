// Tests how bright things look after a child has turned the lights off.
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/Template.h"
#include "engine/play/Stage.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"

namespace QX::Vesk::Core {
namespace {

// Loads the room anew for each test and compares brightness on the captured screen, so it tests
// what a child really sees.
struct DarkRoomTest : testing::Test {
  void SetUp() override {
    VeskGameName::SelectEdition("Quorra");
    VeskLoader::LoadSceneWithId(20400);
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30));
    Play("look Dresser\nwait 1");
  }
  void Play(const char* script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  /// Returns the average brightness of a square, from 0 to 255. `half` is half its width, in units.
  float Brightness(Vec2 middle, float half) const {
    // Averages red, green and blue and leaves out alpha. Screen points count upwards from the
    // bottom but the rows of the picture start at the top, so y is turned round: in a picture 360
    // high, y = 0 reads row 359.
    const Pixels seen = Screen::Capture();
    const Vec2 low = stage.ScreenPoint(Vec3(middle - Vec2{half, half})), high = stage.ScreenPoint(Vec3(middle + Vec2{half, half}));
    float sum = 0, count = 0;
    for (int y = static_cast<int>(low.y); y < static_cast<int>(high.y); ++y)
      for (int x = static_cast<int>(low.x); x < static_cast<int>(high.x); ++x)
        for (int part = 0; part < 3; ++part, ++count) sum += seen.rgba[((seen.height - 1 - y) * seen.width + x) * 4 + part];
    return sum / count;
  }

  bool registered = (RegisterGame(), true);
  // The small screen keeps the number of pixels low. The members' order matters, as the game has
  // to be registered first.
  Stage stage{{{640, 360}, true}};
};

TEST_F(DarkRoomTest, MirrorsAreAsDarkAsTheRoomAndLanternsShine) {
  // The wall beside the mirror serves as the measure of how dark the room gets.
  const Vec2 mirror = Scenes::FindObject("/HairSalon/Floor/Dresser/Reflection")->Position().XY(), wall = mirror + Vec2{3, -0.5f};
  const Vec2 spot{29.4f, 0.6f};
  auto* lantern = Copy(*Resources::Load<Template>("GameItems/Ostrel/House1/Candle"))->Get<ItemDraggable>();
  lantern->Initialize();
  lantern->Owner().SetPosition(Vec3(spot));
  lantern->TryToAttach();
  Play("tap Candle\nwait 1");
  const Vec2 flame = lantern->Position().XY() + Vec2{0, 0.4f};
  const float mirrorLit = Brightness(mirror, 0.9f), wallLit = Brightness(wall, 0.3f), flameLit = Brightness(flame, 0.25f);
  Play("expect LampGlow1 active\ntap LightSwitch\nwait 2\nexpect LampGlow1 inactive");
  // Compares shares instead of plain brightness, because mirror, wall and flame differ even in
  // full light. If the wall falls from 200 to 100, its share is 0.5, and the mirror's must lie
  // between 0.44 and 0.56. The flame must keep a larger share than the wall.
  const float wallDark = Brightness(wall, 0.3f) / wallLit;
  EXPECT_LT(wallDark, 0.8f);
  EXPECT_NEAR(Brightness(mirror, 0.9f) / mirrorLit, wallDark, 0.06f);
  EXPECT_GT(Brightness(flame, 0.25f) / flameLit, wallDark + 0.01f);

  auto* sparkler = Copy(*Resources::Load<Template>("GameItems/Ostrel/ChineseNewYear/Sparkler"))->Get<ItemDraggable>();
  sparkler->Initialize();
  sparkler->Owner().SetPosition(Vec3(spot + Vec2{0.4f, 0}));
  sparkler->TryToAttach();
  // The tap lands 0.6 above the spot where the sparkler was put down, and lights it.
  Play("tap world:29.8,1.2\nwait 1");
  const Vec2 star = sparkler->Position().XY() + Vec2{0, 1.06f};
  EXPECT_GT(Brightness(star, 0.1f), 200);

  auto* somebody = Copy(*Resources::Load<Template>("characters/HumanChild01"))->Get<ItemDraggable>();
  somebody->Initialize();
  somebody->Owner().SetPosition(Vec3(spot + Vec2{0.2f, -0.3f}));
  somebody->TryToAttach();
  stage.Run(1);
  // Measured with the friend already in front of both lamps. If he covers them properly, hiding
  // the lamps changes nothing. A difference above 2 means that their light is drawn over him.
  const float before[]{Brightness(flame, 0.1f), Brightness(star, 0.1f)};
  for (auto* lamp : {lantern, sparkler}) lamp->Owner().SetActive(false);
  EXPECT_NEAR(Brightness(flame, 0.1f), before[0], 2) << "the lantern shines through the friend in front of it";
  EXPECT_NEAR(Brightness(star, 0.1f), before[1], 2);
}

}  // namespace
}  // namespace QX::Vesk::Core
