"""The clothes: one line for each outfit. Everybody can wear every one of them."""
from dataclasses import dataclass


@dataclass(frozen=True)
class Outfit:
    name: str
    top: str = "coral"
    trim: str = "white"         # colour of collar, cuffs and buttons
    pattern: str = ""
    print: str = "white"        # colour of the pattern
    sleeve: int = 30            # length in pixels: 0 for none, 58 down to the wrist
    neck: str = "round"         # round, collar, hood, v or straps
    detail: str = ""            # key of DETAILS in costumes.py, such as "buttons"
    emblem: str = ""            # picture on the chest, such as heart or star
    skirt: int = 0              # how far the hem hangs down and stands out, in pixels; 0: no skirt
    legs: str = "navy"          # colour of the trousers; empty for bare legs
    leg_length: int = 60
    shoes: str = "cherry"
    boots: bool = False
    socks: str = ""
    fold: str = ""              # "front": folded so that its buttons show


WARDROBE = [
    Outfit("Marigold cardigan", "marigold", "cream", sleeve=58, neck="v", detail="buttons", legs="teal",
           shoes="walnut"),
    Outfit("Striped jumper", "cream", "ocean", "stripes", "ocean", 58, legs="navy", shoes="cherry"),
    Outfit("Flower dress", "teal", "butter", "flowers", "cream", 24, skirt=34, legs="", shoes="marigold"),
    Outfit("Checked shirt", "cherry", "cream", "checks", "navy", 58, "collar", "buttons", legs="navy", shoes="oak",
           boots=True),
    Outfit("Office blouse", "sky", "white", sleeve=58, neck="collar", detail="bow", legs="ink", shoes="ink"),
    Outfit("Lavender knit", "lilac", "white", sleeve=58, detail="pearls", skirt=26, legs="", socks="cream",
           shoes="plum"),
    Outfit("Waistcoat", "cream", "walnut", sleeve=58, neck="collar", detail="waistcoat", legs="walnut", shoes="ink"),
    Outfit("Gardener", "cream", "leaf", "stripes", "leaf", 30, detail="dungarees", legs="ocean", shoes="forest",
           boots=True),
    Outfit("Hooded jacket", "forest", "butter", sleeve=58, neck="hood", detail="zip", legs="slate", shoes="white"),
    Outfit("Night sky", "navy", "butter", "stars", "butter", 30, legs="plum", shoes="raspberry"),
    Outfit("Rainbow dungarees", "butter", "coral", sleeve=30, detail="dungarees", emblem="rainbow", legs="coral",
           shoes="teal"),
    Outfit("Rocket shirt", "tangerine", "white", sleeve=30, emblem="rocket", legs="ocean", leg_length=34, socks="white",
           shoes="navy"),
    Outfit("Sailor", "white", "ocean", sleeve=30, neck="collar", detail="scarf", legs="ocean", leg_length=36,
           shoes="ocean"),
    Outfit("Strawberry dress", "rose", "white", "hearts", "cherry", 24, neck="collar", skirt=34, legs="",
           shoes="cherry"),
    Outfit("Lumber vest", "cherry", "cream", "checks", "ink", 58, detail="dungarees", legs="navy", shoes="walnut",
           boots=True),
    Outfit("Explorer", "moss", "sand", sleeve=58, neck="collar", detail="pockets", legs="sand", shoes="walnut",
           boots=True),
    Outfit("Milk maid", "sky", "white", "dots", "white", 26, detail="apron", skirt=34, legs="", shoes="navy"),
    Outfit("Postman", "ocean", "marigold", sleeve=58, neck="collar", detail="buttons", legs="navy", shoes="ink"),
    Outfit("Ballet", "blush", "white", sleeve=0, neck="straps", detail="tutu", skirt=20, legs="", shoes="rose"),
    Outfit("Cook", "white", "cherry", sleeve=58, neck="collar", detail="double buttons", legs="pearl", shoes="slate"),
    Outfit("Detective", "oak", "wood", sleeve=58, neck="collar", detail="belt", skirt=24, legs="slate", shoes="walnut"),
    Outfit("Banana shirt", "leaf", "butter", sleeve=30, emblem="banana", legs="oak", leg_length=34, shoes="tangerine"),
    Outfit("Cosy jumper", "plum", "lilac", sleeve=58, emblem="heart", legs="lilac", shoes="cream"),
    Outfit("Sunflower dress", "butter", "tangerine", sleeve=24, detail="belt", emblem="flower", skirt=34, legs="",
           socks="white", shoes="tangerine"),
    Outfit("Fish pyjamas", "mint", "teal", sleeve=58, emblem="fish", legs="mint", shoes="teal"),
    Outfit("Romper", "sky", "cream", "stars", "cream", 58, detail="buttons", legs="sky", shoes="cream"),
    Outfit("Raincoat", "butter", "tangerine", sleeve=58, neck="hood", detail="buttons", skirt=24, legs="ocean",
           shoes="cherry", boots=True),
    Outfit("Swimsuit", "coral", "white", "dots", "white", 0, "straps", legs="coral", leg_length=22, shoes=""),
    Outfit("Space suit", "white", "coral", sleeve=58, detail="panel", legs="white", shoes="slate", boots=True),
    Outfit("Superhero", "ocean", "butter", sleeve=58, detail="belt", emblem="star", legs="ocean", shoes="cherry",
           boots=True),
    Outfit("Ball gown", "lilac", "butter", "stars", "cream", 22, detail="belt", skirt=50, legs="", shoes="butter"),
    Outfit("Doctor", "mint", "white", sleeve=58, detail="coat", skirt=20, legs="mint", shoes="white"),
    Outfit("Silk jacket", "cherry", "butter", "flowers", "marigold", 58, "collar", "buttons", legs="plum", shoes="butter",
           fold="front"),
    Outfit("Police officer", "ocean", "butter", sleeve=58, neck="collar", detail="pockets", emblem="star", legs="navy", shoes="ink", boots=True),
]
