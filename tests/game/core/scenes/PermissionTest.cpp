/*
 * Checks that the permission to write is requested only if it is missing, and that the game starts
 * whatever the answer. The fake device decides what is granted and counts the requests, which must
 * match the messages shown.
 */
#include "PlaceTest.h"
#include "engine/data/Preferences.h"
#include "game/core/scenes/CheckWritePermissionAndroid.h"

namespace QX::Vesk::Core {
namespace {

struct Device : QXPermissionHelperAndroid {
  Device(bool granted, bool canAsk) : granted(granted), canAsk(canAsk) {}
  bool HasPermission(const QXPermissionData&) override { return granted; }
  bool CanRequestPermission(const QXPermissionData&) override { return canAsk; }
  void RequestPermission(const QXPermissionData&) override { ++asked; }
  bool granted, canAsk;
  size_t asked = 0;
};

TEST_F(PlaceTest, PermissionToSaveIsRequestedWhilePossible) {
  struct Case { bool granted, canAsk; size_t asked; };
  // The order matters, as files outlive the restarts. The second and fourth cases describe the
  // same device, yet the fourth expects no request because earlier rounds have already asked.
  for (auto [granted, canAsk, asked] : {Case{true, true, 0}, {false, false, 1}, {false, true, 1}, {false, false, 0}}) {
    Restart();
    const auto device = std::make_shared<Device>(granted, canAsk);
    auto* check = stage.Add("Check")->Add<CheckWritePermissionAndroid>();
    check->androidPermissionHelper = device;
    stage.Step();
    EXPECT_EQ(stage.Device().messages.size(), asked);
    if (asked) stage.Device().Answer(0);
    EXPECT_TRUE(stage.RunUntil([] { return Here() == "VeskGlobalStart"; }, 2));
    EXPECT_EQ(device->asked, asked);
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
