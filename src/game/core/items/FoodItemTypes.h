#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

/// Most values from 100 on are prepared dishes. Saves contain the names.
NAMED_ENUM(FoodItemTypes, Rice = 1, Pasta, Tomato, Cheese, Wrap, Lettuce, Bread, Potato, Egg, Spinach, Cauliflower,
           Mushroom, Tofu, Broccoli, Chocolate, Orange, Banana, Apple, Watermelon, Grapes, Cake, Candy, Cookie, Pie,
           Donut, Milk, Water, Fruitjuice, Sodacan, IceCream, IceCreamBall, IceCreamCone, PetFoodWrapped,
           PetFoodUnWrapped, Popcorn, PetMedicineBottle, BBQ, SnowManNose, ShakeDecoration, CannonBall, DIYCake,
           Cupcake, DIYStarCookie, DIYBearCookie, DIYHeartCookie, CafeIcecreamCone = 47, CafeIcecreamBall,
           CafeIcecreamAddOnFruit, BigCakePiece, DumplingWrapper, DumplingStuffing, BreadWithFriedEgg = 100,
           BroccoliCheeseStuffedMushroomCaps, BroccoliWithCheeseCasserole, BrownRiceWithMushroom, Burrito,
           CauliflowerBroccoliBalls, CauliflowerCheeseOcenDish, CauliflowerStampot, CheeseCroissant, FriedRice,
           MacAndCheese, Murtabak, MushroomSpinachQuiche, PastaBolognese, Pizza, PotatoAndEggSalad,
           PotatoSpinachPancakes, RoundBreadSandwich, ShiitakeMushroomLettuceWraps, SpaghettiWithTofuMeatballs,
           SpanishPoachedEggsInTomatoSauce, SpinachOmelet, SpinachPasta, TofuBurger, TofuCurry, TofuTacos,
           VeggieSalad, CottonHead, SteamedTomatoes, EggplantNaan, Asparagus, TofuToast, EggplantPancake, CurryBread,
           Meatballs, TiraMisu, Cheesecake, Flan, Eggplant, Dumpling,
           IceCreamDipped, CheesecakeDipped, CupcakeDipped, DonutDipped, BananaDipped, AppleDipped)

}  // namespace QX::Vesk::Core
