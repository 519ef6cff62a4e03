#include "../ShopTest.h"
#include "devtools/PlaceInspector.h"

namespace QX::Vesk::Quorra {
namespace {

using PetStoreTest = ShopTest;

TEST_F(PetStoreTest, PlaysThrough) {
  for (auto* script : {"petstore", "petfood"}) {
    Restart("Quorra");
    Play(script);
    EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{}) << script;
  }
}

}  // namespace
}  // namespace QX::Vesk::Quorra
