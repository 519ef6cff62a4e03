// The photo corner and the claw machine, where they stand.
#include "../ShopTest.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Quorra/Floor2/CameraPicture.h"
#include "game/content/Quorra/Floor2/QuorraFloor2Camera.h"
#include "game/content/Quorra/Floor2/QuorraFloor2PrinterArea.h"
#include "game/content/Quorra/Floor2/QuorraFloor2ToyMachine.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr int ShoppingCentre = 20100, ClothesStore = 20200;

struct Floor2Test : ShopTest {
  void SetUp() override {
    Restart("Quorra");
    Go(ShoppingCentre);
  }
  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/ShoppingQuorra/Floor2/Floor/" + path, Inactive::Include); }
  template <class T> static T* At(const std::string& path) { return Object(path)->Get<T>(); }
  static std::vector<SaveableObject*> On(const std::string& area) { return At<ActionAreaAttach>(area)->PossessedObjects(); }
};

TEST_F(Floor2Test, APhotoIsPrintedAndKeepsItsPicture) {
  auto* camera = At<QuorraFloor2Camera>("PhotoCamera/Eye");
  auto* printer = At<QuorraFloor2PrinterArea>("PrinterTable/Printer");
  const auto blanks = On("PrinterTable/Printer");
  ASSERT_GE(blanks.size(), 2u);
  auto* photo = dynamic_cast<CameraPicture*>(blanks.front());
  EXPECT_TRUE(photo->Picture().empty() && photo->CurrentState() == ObjectState::InActive);

  camera->TakePicture();
  stage.Run(1.25f);
  EXPECT_NEAR(photo->printEffectSprite->Owner().LocalScale().y, 0.5f, 0.3f);
  camera->TakePicture();
  stage.Run(1.2f);
  EXPECT_TRUE(printer->IsPrinting() && printer->Holds(photo));
  stage.Run(0.6f);
  EXPECT_TRUE(At<ActionAreaAttach>("PrinterTable/Top")->Holds(photo) && photo->CurrentState() == ObjectState::Active);
  EXPECT_EQ(On("PrinterTable/Printer").size(), blanks.size() - 1) << "one at a time";

  const auto picture = photo->Picture();
  EXPECT_FALSE(picture.empty());
  camera->TakePicture();
  stage.Run(1);
  Go(ClothesStore);
  Go(ShoppingCentre);
  stage.Run(1);
  // Both are there, also the one that was still being printed.
  std::vector<SaveableObject*> photos = On("PrinterTable/Top");
  ASSERT_EQ(photos.size(), 2u);
  auto* again = dynamic_cast<CameraPicture*>(photos.front());
  EXPECT_TRUE(again->Picture() == picture && again->pictureSprite->texture && !again->printEffectSprite->Enabled());
  again->Reset();
  EXPECT_TRUE(again->Picture().empty() && !again->pictureSprite->texture && again->printEffectSprite->Enabled());
}

TEST_F(Floor2Test, NoPhotoUnfoldsIntoGigabytes) {
  auto* photo = Make<CameraPicture>("GameItems/Quorra/ShoppingQuorra/CameraPicture");
  Pixels pixels{2, 3, std::vector<std::uint8_t>(24, 200)};
  auto png = EncodePng(pixels);
  photo->Print(png, 0);
  EXPECT_EQ(photo->pictureSprite->texture->Height(), 3);
  png[16] = 0x7f;  // its width
  for (const auto& bad : {png, std::vector<unsigned char>(5, 7)}) {
    photo->Print(bad, 0);
    EXPECT_FALSE(photo->pictureSprite->texture);
    EXPECT_EQ(stage.TakeLog().size(), 1u);
    EXPECT_EQ(static_cast<CameraPictureSaveData&>(*photo->GetSaveData()).picture, bad) << "what can't be shown isn't lost";
  }
}

TEST_F(Floor2Test, TheClawFetchesTheTopmostToy) {
  auto* machine = At<QuorraFloor2ToyMachine>("ToyMachine");
  const auto toys = On("ToyMachine/Toys");
  auto* topmost = toys.front();
  for (auto* toy : toys) if (toy->Position().y > topmost->Position().y) topmost = toy;
  const auto lit = [&] { return std::ranges::count_if(machine->machineLight->lightList, [](auto& bulb) { return bulb->IsActive(); }); };

  machine->GrabToy();
  stage.Run(0.3f);
  EXPECT_EQ(lit(), 2);
  machine->GrabToy();
  stage.Run(6);
  EXPECT_TRUE(machine->toysArea->Holds(topmost) && topmost->CurrentState() == ObjectState::InActive);
  stage.Run(0.4f);
  EXPECT_TRUE(machine->targetToyArea->Holds(topmost) && machine->IsGrabbing());
  EXPECT_EQ(lit(), 9);
  stage.Run(1);
  EXPECT_EQ(topmost->CurrentState(), ObjectState::Active);
  machine->targetToyArea->InterruptAction(dynamic_cast<ItemDraggable*>(topmost));
  At<ActionAreaAttach>("")->TriggerAction(dynamic_cast<ItemDraggable*>(topmost), false);
  stage.Run(1.5f);
  EXPECT_FALSE(machine->IsGrabbing());
  EXPECT_EQ(On("ToyMachine/Toys").size(), toys.size() - 1);

  // Whoever leaves meanwhile finds the toy in the case.
  machine->GrabToy();
  stage.Run(5);
  Go(ClothesStore);
  Go(ShoppingCentre);
  machine = At<QuorraFloor2ToyMachine>("ToyMachine");
  EXPECT_EQ(On("ToyMachine/Toys").size(), toys.size() - 1);

  for (auto* toy : On("ToyMachine/Toys")) machine->toysArea->InterruptAction(dynamic_cast<ItemDraggable*>(toy));
  machine->machineLight->Stop();
  machine->GrabToy();
  stage.Run(0.3f);
  EXPECT_TRUE(!machine->IsGrabbing() && lit() == 9);
}

}  // namespace
}  // namespace QX::Vesk::Quorra
