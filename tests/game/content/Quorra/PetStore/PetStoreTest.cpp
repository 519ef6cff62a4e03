#include "../ShopTest.h"
#include "devtools/PlaceInspector.h"

namespace QX::Vesk::Quorra {
namespace {

using PetStoreTest = ShopTest;

TEST_F(PetStoreTest, PlaysThrough) {
  Restart("Quorra");
  Play("petstore");
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

TEST_F(PetStoreTest, FeedsAPet) {
  Restart("Quorra");
  Play("petfood");
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

}  // namespace
}  // namespace QX::Vesk::Quorra
