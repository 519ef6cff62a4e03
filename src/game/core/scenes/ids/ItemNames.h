#pragma once
#include "common/NamedEnum.h"

namespace QX::Vesk::Core {

// The things of each place, with the names of their templates. The numbers are the last part of the things' ids. Saves contain
// these, so never change a number.
NAMED_ENUM(House1Items, Flower = 1, Book, Chair, CookingPan, FoodPlate, DrinkingGlass, FishFood, Iron, Umbrella,
           Candle, Towel, Basket, ToothBrushCup, ToothBrush, Paper, Ipad, AlarmClock, Phone, Laptop, Football,
           Dumbell, WashingLiquid, WashingSponge, Spatula1, Spatula2, Broom, WaterBucket, TeaGlass, TeaPlate, TeaPot,
           Salt, Pepper, WateringCan, Key, Box, Coin, Hat1, Hat2, Star, Ball1, Ball2, Ball3, Ball4, Robot, BigBox,
           Chest, RockingHorse, XmasTree, Hat3, Hat4, Hat5, Shampoo, ShowerGel, OldPhoneHead, ToothPaste, Vase,
           SmallPlant1, Spoon, Knive, Fork, Plate, SmallPlant2, SmallPlant3, ToyPiano)
NAMED_ENUM(House2Items, Flower = 1, Book, Chair)
NAMED_ENUM(RestaurantItems, Flower = 1, Book, Chair, Violin, ViolinPart, CookingPan1, CookingPan2, CookingPan1Top,
           PottedPlant)
NAMED_ENUM(SupermarketItems, Flower = 1, Book, Chair, ShoppingBasket, ShoppingCart, FoodPlate, BreadBasket, ToyBall,
           Water, Milk, MilkChocolate, MilkStrawberry, JuiceBanana, JuiceBlackberry, JuiceOrange, SodaBlue, SodaGreen,
           SodaRed, WashingPowder, ToiletPaper, Toothpaste, ShanpooYellow, ShanpooGreen, ToothbrushPink,
           ToothbrushBlue, ToothbrushYellow, BabyShoppingCart, Money, CoffeePot, CoffeeCup, FlowerVase)
NAMED_ENUM(PostofficeItems, Flower = 1, Book, Chair)
NAMED_ENUM(ParkItems, Flower = 1, Book, Chair, DuckFood, PicknickBasket, PizzaBox, ItemFoodIcecreamCone)
NAMED_ENUM(Ostrel1Items, Car = 1, NotUsed, BasketBall, Scooter)
NAMED_ENUM(PoliceStationItems, PrisonerCard = 1, PrisonKey, Wanted, Megaphone, DiamondRing, WaterGun, Badge,
           WalkieTalkie, Flashlight, GoldBar, MagnifyingGlass, MoneyBag, DonutsBox, PrisonLock)
NAMED_ENUM(SchoolItems, ExamPaper = 1, School_Box1, School_Box2, Gypsum1, Gypsum2, Gypsum3, Cuvette1, Cuvette2,
           Cuvette3, Cuvette4, Cuvette5, Cuvette6, School_Ferule, AutoPencil, GreenPencil, BluePencil,
           TrilateralRuler, SchoolWorldGlobe, SchoolBag01, SchoolBag02, SchoolBag03, SchoolBag04, SchoolBag05,
           SchoolBag06, SchoolBag07, SchoolBag08, SchoolBag09)
NAMED_ENUM(ChineseNewYearItems, CNY_Coin = 1, Drumstick, Dumpling, DumplingWrapper, DumplingStuffing,
           DumplingStuffingBowl, DumplingPlate, Fireworks, FirecrackersLantern, LuckyBag, RedPacket, Lantern, Menu,
           Sparkler, CNY_ItemCloth, CNY_ItemHat, CNY_Money, RedDrum)

NAMED_ENUM(QuorraShoppingQuorraItems, WrappingPaper = 1, CameraPicture, PlucheToy, SodaCup, Pallet, Microphone,
           Balloon, Ukelele, UkeleleBox, PopcornBox)
NAMED_ENUM(QuorraClothesStoreItems, Empty, PottedPlant2)
NAMED_ENUM(QuorraToyStoreItems, ToyStoreBasket = 1, Ship, BabyPacifier, BabyRattle, BrickPink, BrickRed, BrickYellow,
           BrickOrange, BrickBlue, BrickGreen, BlockA, BlockB, BlockC, ToyDuck, ToyHippo, ToyPig, ToyFrog,
           ToyElephant, ToyBee, ToyPenguin, ToyBear, ToyPuffer, ToyFox, RubberDucky, Bongo, Cello, Glockenspiel,
           Guitar, Trumpet, ToyCar, GoldenViolin, GoldenViolinPart, GlockenspielStick, ToyArrow, ToyBow, ToyRobot,
           StackingTubeStick, ToyCarBlue, ToyCarRed, ToyEggBall, StackingTubeRed, StackingTubeBlue, StackingTubeGreen,
           StackingTubeYellow, Tennis, ToyStoreBoxRosy, ToyStoreBoxPink, ToyStoreBoxGreen, SmallHouse_01,
           SmallHouse_02, SmallHouse_03, SmallHouse_04, SmallHouse_05, SmallHouse_06, SmallTree, BigToyBear,
           ToySoldier, ToyUFO, LetterBox, Cane, Bouquet, Scepter, Keyboard)
NAMED_ENUM(QuorraHairSalonItems, HairSpray = 1, HairScissors, Towel, BottleSpray, HairComb, ElectricShaver, HairDryer,
           Scissors, PottedPlant, PottedPlant2)
NAMED_ENUM(QuorraPetStoreItems, Pet = 1, PetPoop, PetNecklace, PetCarrier, PetBeds, PetFood, PetToyBone, WoolBall,
           BubbleBlower, PetComb, PetBrush, PetHairDryer, PetToyFrisbee, PetToyCarrot, PetFeatherToy,
           PetMedicineBottle, PetSyringe, PetMedicineBag, PetMilkBottle, PetToyThermometer, PetFoodBowlBlue,
           PetFoodBowlRed, PetFoodBowlGreen, PetStoreShoppingBasket, PetPoopShovel, PetToyMouse,
           Goldfish)
NAMED_ENUM(QuorraCinemaItems, PopCorn = 1, CottonHead, CottonHead2, CotonCandyStick1, CotonCandyStick2, PopCornBox,
           Ticket, FilmReelGrey, FilmReelBlue, FilmReelRed, FilmReelOrange, FilmReelYellow, GreenBox, Bolt, Sword)
NAMED_ENUM(QuorraArcadeItems, GameCoin = 1, GameTicket, Hammer)
NAMED_ENUM(QuorraPlayGroundItems, PetEgg01 = 1, PetEggTop01, PetEgg02, PetEggTop02, PetEgg03, PetEggTop03,
           OceanBall01, OceanBall02, OceanBall03, OceanBall04, OceanBall05, RedDinosaurJigSaw01, RedDinosaurJigSaw02,
           RedDinosaurJigSaw03, RedDinosaurJigSaw04, RedDinosaurJigSaw05, RedDinosaurJigSaw06, RedDinosaurJigSaw07,
           RedDinosaurJigSaw08, RedDinosaurJigSaw09, SmallDinosaur01, SmallDinosaur02, SmallDinosaur03,
           SmallDinosaur04, AfricanDrum01, AfricanDrum02, GreenGrass01, GreenGrass02, Basket, Drumstick,
           SmallDinosaur05, Tumbler)

NAMED_ENUM(BelvaneShipItems, BaggageCar = 1, TrollyCase01, TrollyCase02, TrollyCase03, ShipPaper01, ShipPen,
           Binoculars, ShipCompass, PencilCompass, ShipGlassCup, ShipFlower, ShipPaper02, ShipBoat)
NAMED_ENUM(BelvaneSpaItems, SpaBrush = 1, FacialMaskBowl, FacialMaskStick, SpaSponge, SpaCandle, Aromatherapy,
           SpaTrolley)
NAMED_ENUM(BelvaneSwimmingPoolItems, ShakeCup_01 = 1, ShakeCup_02, ShakeCup_03, SwimmingPoolSunblock,
           SwimmingPoolWaterGun)
NAMED_ENUM(BelvaneForestItems, Pot = 1, SwimRing, Extinguisher, WildAnimal, ButterflyNet)
NAMED_ENUM(BelvaneBeachItems, Beach_Tree_Coconut = 1, Beach_coco, Beach_Cocolait, Beach_DriftBottle,
           Beach_DriftBottleMap, Beach_FloatingBoard, BeachBall, SurfBoard, Beach_SwimRing, Beach_AirShip,
           Beach_SandCastle, BeachBucket, BeachPillow, BeachMegaphone, BeachFlyPlane, Beach_Conch_01, Beach_Conch_02,
           Beach_Conch_03, Beach_Conch_04, Beach_Conch_05, Beach_Conch_06, Beach_Conch_07, PurpleCandle_01,
           PurpleCandle_02, BeachShovel_01, BeachShovel_02, Beach_Pearls_01, Beach_Pearls_02, Beach_Pearls_03,
           Beach_CupPlate)
NAMED_ENUM(BelvaneDeepSeaItems, DeepSeaRudder = 1, DeepSeaConch_01, DeepSeaConch_02, DeepSeaConch_03, DeepSeaConch_04,
           DeepSeaConch_05, DeepSeaConch_06, DeepSeaConch_07, DeepSeaConch_08, DeepSeaConch_09)
NAMED_ENUM(BelvaneMountainItems, Bolster = 1, Photo, Vase, Flower, CandleGreen, CandlePurple, CandleWhite, Alpenstock,
           RectangleSki, CircleSki, Trophy, SnowBall, SnowManBody, SnowManHead, SnowManScarf, SnowManLeftHand,
           SnowManRightHand, SnowBucket, SnowShovel, Snowmobile, IceHockey, IceHockeyStick, Saxophone, Penguin)
NAMED_ENUM(BelvaneDesertItems, ClayPot = 1, PotteryBrush, PotteryPot, PotteryColorPot1, PotteryColorPot2,
           PotteryColorPot3, GoldCup, WoodChest, WoodChestCover, Shovel, DirtBrush, Pen, NewsPaper, FruitBag, CatPot,
           CatPotCover, Sceptre, ColorfulPot, BeanBag, Compass01, Compass02, PuzzleGem1, PuzzleGem2, PuzzleGem3, Gem1,
           Gem2, Gem3, Gem4, Harp, FlowerBasket, BasketFlower1, BasketFlower2, BasketFlower3, Hammer, Crook, Flail,
           Sekhem, Ankh, Hatchet, Kopesh, DesertFan, Sistra, Lotus, LotusLeaf, SnakePot)
NAMED_ENUM(BelvaneAtlantisItems, WeddingTableFlower = 1, SmallVase, Trident, Staff, Statue, ShellOrgan)

NAMED_ENUM(LurraAmusementParkItems, ParkFan, ParkIDCard01, ParkIDCard02, ParkIDCard03, ParkMap, ParkTicket,
           ParkPassport01, ParkPassport02, ParkPassport03, ParkPassport04, ParkPassport05, PipeOrgan)
NAMED_ENUM(LurraPetResortItems, HotleRoom01 = 1, HotleRoom02, HotleRoom03, HotleRoom04, HotleRoom05, HotleRoom06,
           HotleRoom07, HotleRoom08, HotleRoom09, HotleRoom10, CakeMold, CakePastryBag, BigCake, CakeDecoration,
           CookieMold = 16, BlueCupCake = 20, GreenCupCake, Cupcake, HotleRoom11, HotleRoom12, HotleRoom13,
           RoomRoof01, RoomRoof02, RoomRoof03, RoomRoof04, PetBlueBox, CakeSieve, CakeStirrer, CakeWhish, CakeCandy,
           PoopBag)
NAMED_ENUM(LurraFirstAidCenterItems, PetCarrier, BoneToy, Bottle, PaperBox, CTFilm, Cup, FishBonesFrame,
           FishBonesHead, FishBonesRib, FishBonesSpine, FishFood, Forfex, Bandage, MedicineChest, Injector,
           OrganModel, Cerebrum, Heart, Lungs, Photograph, Tray, MedicineChestCover, BlueBottle, PinkBottle,
           DarkBlueBottle, GreenBottle, BrownBottle, BandagePatch, BreathingMachine, SoundMachine, SwimRing,
           WheelChair, CupLisence, Crutch, DentalFloss)
NAMED_ENUM(LurraEnchantedCafeItems, HatchableEgg, CafeCup, CafePot, CafeIcecreamCone, CafeIcecreamBall,
           CafeIcecreamAddOnFruit)
NAMED_ENUM(LurraFairytaleRideItems, CrystalBall, MagicBone, MagicPlant01, MagicPlant02, MagicPlant03, MagicPlant04,
           MagicPlant05, MagicPlant06, MagicPotion01, MagicPotion02, MagicPotion03, MagicStone01, MagicStone02,
           MagicStone03, MagicStone04, MagicPillow01, MagicReel, MagicPaper, MagicTellurian, MagicTruncheon,
           MagicPotionStoper01, MagicPotionStoper02, BoxCap01, BoxCap02, BoxCap03, BigGoldenCup, TrainIndicate,
           WoodPile01, WoodPile02, TreasuredSword, GoldCoin, BeerGlass, GiantAxe, TrainLamp, BigCake, BigCakePiece,
           Harp, PirateKnife, PirateTelescope, GoldEgg, SmallGoldenCup)

}  // namespace QX::Vesk::Core
