"""Things of the clinic. They have soft points and round corners, and most of them smile."""
from colours import light, mix, shade
from drawing import down, glow
from shapes import box, flower, heart, line, oval, polygon, smooth, star

MEDICINE = {"Blue": "#4fc0d3", "Pink": "#e2917f", "DarkBlue": "#6c8af0", "Green": "#cada29", "Brown": "#a54817"}


def smiling(d, x, y, apart=8, size=3):
    for s in (-1, 1):
        d.flat(oval(x + s * apart, y, size, size * 1.35), "ink")
    d.line(line((x - apart * 0.55, y + size * 2), (x, y + size * 3), (x + apart * 0.55, y + size * 2)), "ink", size * 0.85)


# The syringe lies on its side: its point is on the right, and its piston comes out on the left

def barrel(d):
    """The part of the syringe behind the medicine."""
    d.path(box(-42, -46, 84, 32, 9), "#f4fbff", opacity=0.75)


def liquid(d):
    """The medicine in the syringe. White, because the game tints it. The pivot is its right end."""
    d.path(box(-74, -12, 74, 24, 5), "white")


def piston(d):
    """The syringe's piston. The pivot is where it pushes the medicine."""
    d.line(line((-6, 0), (-62, 0.1)), "pearl", 9)
    d.form(box(-11, -13, 14, 26, 5), "slate", 3)
    d.form(oval(-66, 0, 11, 19), "coral", 4)
    d.flat(heart(-66, 0, 12), "white")


def glass(d):
    """The part of the syringe in front of the medicine: rim, marks, and a soft drop as its point."""
    d.path(box(-42, -46, 84, 32, 9), None, "#8ec5dd", 4)
    for x in (-24, -6, 12):
        d.line(line((x, -43), (x + 0.1, -35)), "#8ec5dd", 3)
    d.gleam(box(-32, -40, 58, 5, 2.5), 0.8)
    d.form(box(-48, -56, 10, 52, 5), "coral", 3)
    d.form(smooth([(40, -44, 0.3), (54, -39), (58, -36, 0.4), (70, -37), (77, -30), (70, -23), (58, -24, 0.4), (54, -21), (40, -16, 0.3)]), "butter", 4)
    d.point("tip", 74, -30)


def bottle(colour):
    """An upright bottle. Its cap is a separate picture."""
    def draw(d):
        body = smooth([(-14, -66, 0.2), (14, -66, 0.2), (15, -54), (29, -40), (30, -6, 0.5), (22, 0, 0.5), (-22, 0, 0.5), (-30, -6, 0.5), (-29, -40), (-15, -54)])
        d.form(body, "#eaf7fb", 5)
        with d.inside(body):
            d.path(box(-34, -46, 68, 50), down(light(colour, 0.25), colour))
        d.form(box(-21, -33, 42, 25, 7), "white", 2, glint=0)
        smiling(d, 0, -23, 7, 2.4)
        d.gleam(oval(-20, -43, 3, 7), 0.8)
        d.form(box(-17, -70, 34, 8, 4), "pearl", 2)
        d.point("spout", 0, -69)
    return draw


def cap(colour):
    def draw(d):
        d.form(box(-17, -18, 34, 20, 8), shade(colour, 0.1), 3)
        d.flat(heart(0, -8, 11), "white", 0.9)
    return draw


def patch(colour):
    """A plaster. Its middle is 0.13 units above the pivot."""
    def draw(d):
        d.form(box(-33, -27, 66, 27, 13), colour, 3)
        d.form(box(-14, -25, 28, 23, 5), light(colour, 0.65), 1.5, glint=0)
        d.flat(heart(0, -13, 13), "coral")
        d.stamp(oval(0, 0, 1.5), shade(colour, 0.3), [(-23, -18), (-23, -9), (23, -18), (23, -9)])
    return draw


def roll(full):
    def draw(d):
        if full:
            d.form(smooth([(14, -14, 0.2), (74, -18, 0.3), (78, -1, 0.3), (10, 0, 0.2)]), "#ffe0c2", 3)
            d.flat(box(34, -14, 20, 11, 4), "white")
        d.form(oval(0, -33 if full else -22, 33 if full else 22), "#ffe0c2" if full else "#ecd2b4", 5)
        if full:
            d.path(oval(0, -33, 23), None, "#f3c39a", 4)
        d.flat(oval(0, -33 if full else -22, 13), "#b87c58")
        d.flat(oval(0, -33 if full else -22, 8), "#8a5340")
        d.point("cut", 66, -10)
    return draw


# Scissors: two blades that turn around the screw

def blade(flip):
    """One upright blade, with its handle at the bottom. The pivot is the screw."""
    def draw(d):
        s = -1 if flip else 1
        d.form(smooth([(-s * 7, 6, 0.2), (s * 8, 6, 0.2), (s * 10, -24), (s * 1, -56, 0.5), (-s * 6, -48, 0.4)]), "pearl", 3)
        d.path(oval(s * 19, 26, 14, 17), None, "teal" if flip else "coral", 10)
        d.line(line((0, 4), (s * 9, 12)), "teal" if flip else "coral", 11)
        if not flip:
            d.form(oval(0, 0, 6), "butter", 2)
    return draw


# The chest with its lid

def chest(front):
    """The chest, which looks like a red crab, 1.7 units wide. `front` draws its front; otherwise, its inside."""
    def draw(d):
        if not front:
            d.path(box(-80, -78, 160, 74, 12), down("#8a3350", "#b3505f"))
            return
        for s in (-1, 1):
            d.form(oval(s * 88, -40, 15, 19), "cherry", 4)
        d.form(smooth([(-84, -62, 0.2), (84, -62, 0.2), (80, -6, 0.4), (66, 0, 0.5), (-66, 0, 0.5), (-80, -6, 0.4)]), "coral", 7)
        d.form(oval(0, -33, 26), "white", 3, glint=0)
        d.flat(heart(0, -32, 29), "coral")
        for s in (-1, 1):
            d.flat(oval(s * 54, -38, 5, 7), "ink")
            d.path(oval(s * 54, -22, 12, 8), glow("cherry", 0.6))
    return draw


def chest_lid(d):
    d.form(smooth([(-88, -2, 0.2), (-80, -32), (0, -42), (80, -32), (88, -2, 0.2), (0, 4)]), "cherry", 6)
    d.path(smooth([(-24, -38), (-20, -58), (20, -58), (24, -38)], closed=False), None, "butter", 10)


# A puzzle of a fish's bones

def fish_frame(d):
    """A board with the shape of a fish cut out, 2.2 units wide."""
    d.form(box(-112, -92, 224, 92, 18), "oak", 6)
    d.flat(smooth([(-98, -46), (-62, -76), (10, -72), (64, -50), (98, -78, 0.3), (98, -14, 0.3), (64, -42), (10, -18), (-62, -16)]), "#b5764a")


def fish_head(d):
    d.form(smooth([(-26, -22), (-6, -50), (24, -52, 0.3), (26, 0, 0.3), (-6, -2)]), "white", 4, glint=0)
    d.flat(oval(0, -32, 6, 8), "ink")
    d.line(line((-17, -16), (-8, -12), (0, -16)), "ink", 3)


def fish_rib(d):
    d.line(line((-32, -27), (32, -26.9)), "white", 9)
    for x, high in ((-20, 23), (0, 26), (20, 20)):
        d.line(line((x + 5, -27 - high), (x, -27), (x + 5, -27 + high)), "white", 8)


def fish_spine(d):
    d.line(line((-28, -30), (12, -30)), "white", 9)
    d.form(smooth([(8, -30, 0.3), (32, -58, 0.4), (27, -30), (32, -2, 0.4)]), "white", 4, glint=0)


# Other things

def carrier(part):
    """A carrier for pets that looks like a whale: the part behind the pet or the part in front."""
    from petcare import travel

    def draw(d):
        if part == "Back":
            travel.carrier_back(d)
            return
        d.path(smooth([(-40, -178), (-36, -212), (36, -212), (40, -178)], closed=False), None, "coral", 15)
        d.form(box(-106, -182, 212, 182, (70, 70, 22, 22)) + travel.hole(-72, -158, 144, 138, 22), "ocean", 8)
        d.form(box(-110, -16, 220, 17, 8), "white", 3, glint=0)
        for s in (-1, 1):
            d.flat(oval(s * 89, -104, 5.5, 8), "ink")
            d.path(oval(s * 89, -84, 13, 9), glow("coral", 0.9))
    return draw


def bone_toy(d):
    d.line(line((-26, -18), (26, -17.9)), "butter", 18)
    d.stamp(oval(0, 0, 12.5), "butter", [(-30, -26), (-30, -11), (30, -26), (30, -11)])
    smiling(d, 0, -20, 8, 2.8)


def water_bottle(d):
    """A drinking bottle with a duck's beak."""
    d.form(smooth([(-19, -62, 0.3), (19, -62, 0.3), (23, -8, 0.4), (14, 0, 0.5), (-14, 0, 0.5), (-23, -8, 0.4)]), "#a9e3f5", 5)
    d.flat(box(-20, -32, 40, 15, 4), "white", 0.85)
    d.stamp(heart(0, 0, 10), "coral", [(-11, -24), (0, -24), (11, -24)])
    d.form(box(-17, -74, 34, 15, 6), "butter", 3)
    d.form(box(-7, -90, 14, 19, 6), "tangerine", 3)


def tissues(d):
    """A box with soft handkerchiefs."""
    d.form(smooth([(-22, -42), (-26, -76, 0.4), (-4, -64), (14, -84, 0.4), (26, -44)]), "white", 4, glint=0)
    d.form(box(-46, -46, 92, 46, 10), "lilac", 5)
    d.flat(oval(0, -43, 29, 5), shade("lilac", 0.3))
    d.stamp(flower(0, 0, 9, 5, 0.3), "white", [(-28, -18), (28, -18)])
    smiling(d, 0, -20, 8, 2.8)


def cup(d):
    d.path(smooth([(20, -34), (42, -34), (38, -12), (18, -10)], closed=False), None, "mint", 8)
    d.form(smooth([(-25, -48, 0.2), (25, -48, 0.2), (21, -4, 0.5), (-21, -4, 0.5)]), "mint", 5)
    d.path(oval(0, -48, 25, 9), light("mint", 0.35))
    d.path(oval(0, -48, 21, 6.8), shade("mint", 0.55))
    smiling(d, 0, -24, 8, 2.8)


def cup_liquid(d):
    d.path(oval(0, -48, 21, 6.8), "white")


def photo(d):
    """A framed photo of patients who are well again."""
    d.form(box(-50, -76, 100, 76, 9), "butter", 4)
    d.path(box(-41, -67, 82, 58, 5), down("#a8def0", "#d8f3e2"))
    for x, colour in ((-22, "#ffd27a"), (22, "#86cf8f"), (0, "#8fd9a8")):
        d.flat(oval(x, -28, 15, 14), colour)
        for s in (-1, 1):
            d.flat(oval(x + s * 5, -31, 1.9, 2.6), "ink")
        d.line(line((x - 4, -25), (x, -22), (x + 4, -25)), "ink", 1.8)
    d.flat(heart(0, -55, 15), "coral")


def tray(d):
    d.form(smooth([(-78, -20, 0.3), (78, -20, 0.3), (66, 0, 0.4), (-66, 0, 0.4)]), "pearl", 4)
    d.form(box(-82, -24, 164, 9, 4), "#f4f7ff", 2)
    d.point("top", 0, -22)


def swim_ring(d):
    """A swimming ring like a duck."""
    ring = oval(0, -40, 72, 40)
    d.form(ring, "butter", 8)
    d.path(oval(0, -46, 32, 14), down("#c98a2c", "#e8ae42"))
    for x in (-52, 52):
        d.line(line((x, -66), (x * 1.13, -26)), "coral", 15)
    d.form(oval(-56, -92, 30, 27), "butter", 5)
    d.form(smooth([(-80, -94, 0.4), (-104, -86, 0.5), (-80, -78, 0.4)]), "tangerine", 3)
    d.flat(oval(-62, -98, 4, 5.4), "ink")


def chair_back(d):
    """The wheelchair's seat and back. Its wheels are separate pictures."""
    d.form(smooth([(-62, -74, 0.3), (-70, -190), (-50, -206, 0.5), (50, -206, 0.5), (70, -190), (62, -74, 0.3)]), "sky", 8)
    for s in (-1, 1):
        d.form(oval(s * 46, -208, 20), "sky", 4)
        d.flat(oval(s * 46, -206, 10), "blush")
        d.line(line((s * 66, -182), (s * 88, -186)), "slate", 10)
        d.flat(oval(s * 20, -176, 5, 7), "ink")
    d.line(line((-11, -160), (0, -153), (11, -160)), "ink", 4.5)
    d.form(box(-70, -90, 140, 24, 10), "coral", 5)
    d.line(line((-56, -66), (-60, -20)), "slate", 9)
    d.line(line((56, -66), (60, -20)), "slate", 9)
    d.point("seat", 0, -90)


def chair_front(d):
    """The wheelchair's arms, and a board for the feet."""
    for s in (-1, 1):
        d.line(line((s * 72, -84), (s * 78, -116)), "slate", 9)
        d.form(box(s * 78 - 19, -128, 38, 15, 7), "coral", 3)
    d.form(box(-52, -14, 104, 12, 6), "pearl", 3)


def wheel(d):
    d.path(oval(0, 0, 42), None, "slate", 11)
    for i in range(5):
        with d.placed(0, 0, i * 72):
            d.line(line((0, 0), (0.1, -38)), "pearl", 5)
    d.form(heart(0, 0, 28), "coral", 3)


def award(d):
    """A prize for brave patients: a golden cup with a heart."""
    for s in (-1, 1):
        d.path(oval(s * 29, -58, 13, 16), None, "marigold", 7)
    d.form(smooth([(-31, -82, 0.2), (31, -82, 0.2), (25, -46), (7, -30), (-7, -30), (-25, -46)]), "butter", 5)
    d.form(box(-6, -34, 12, 22, 3), "marigold", 2)
    d.form(box(-23, -14, 46, 14, 6), "wood", 3)
    d.form(heart(0, -60, 24), "coral", 3)


def crutch(d):
    d.line(line((-15, -160), (-4, -74), (0, -8)), "sky", 9)
    d.line(line((15, -160), (4, -74), (0, -8)), "sky", 9)
    d.form(box(-29, -174, 58, 20, 10), "coral", 5)
    d.line(line((-11, -108), (11, -107.9)), "butter", 10)
    d.form(box(-9, -14, 18, 14, 6), "slate", 3)


def floss(d):
    """A little box of dental floss."""
    d.line(smooth([(16, -42), (40, -52), (38, -24), (52, -32)], closed=False), "white", 4)
    d.form(box(-25, -46, 50, 46, 14), "teal", 5)
    tooth = smooth([(-13, -32), (0, -34), (13, -32), (12, -18), (7, -8, 0.4), (0, -16), (-7, -8, 0.4), (-12, -18)])
    d.form(tooth, "white", 2, glint=0)
    smiling(d, 0, -26, 5, 1.9)


def fish_food(d):
    """A tin of food for the fish."""
    d.form(box(-19, -54, 38, 54, 12), "rose", 4)
    d.form(smooth([(-21, -48, 0.3), (-18, -62), (18, -62), (21, -48, 0.3)]), "white", 2)
    d.stamp(oval(0, 0, 2), "slate", [(-9, -55), (0, -57), (9, -55)])
    d.flat(box(-19, -38, 38, 26, 0), "cream")
    d.form(smooth([(-13, -25), (-2, -33), (7, -26), (14, -32, 0.2), (14, -18, 0.2), (7, -24), (-2, -17)]), "teal", 1.5)
    d.flat(oval(-7, -27, 1.7), "ink")
    d.flat(heart(1, -25, 7), "cherry")


PICTURES = {"FishFood": fish_food, "SyringeBack": barrel, "SyringeLiquid": liquid, "SyringePiston": piston, "SyringeGlass": glass, "Roll": roll(True), "RollEmpty": roll(False), "BladeLeft": blade(True), "BladeRight": blade(False),
            "ChestBack": chest(False), "Chest": chest(True), "ChestLid": chest_lid, "FishFrame": fish_frame, "FishHead": fish_head, "FishRib": fish_rib, "FishSpine": fish_spine,
            "CarrierBack": carrier("Back"), "Carrier": carrier("Front"), "BoneToy": bone_toy, "WaterBottle": water_bottle, "Tissues": tissues, "Cup": cup, "CupLiquid": cup_liquid, "Photograph": photo, "Tray": tray,
            "SwimRing": swim_ring, "Wheelchair": chair_back, "WheelchairFront": chair_front, "Wheel": wheel, "Award": award, "Crutch": crutch, "Floss": floss, "PatchWhite": patch("#f3c39a")}
PICTURES |= {f"Bottle{name}": bottle(colour) for name, colour in MEDICINE.items()} | {f"Cap{name}": cap(colour) for name, colour in MEDICINE.items()} | {f"Patch{name}": patch(colour) for name, colour in MEDICINE.items()}
MIDDLE = ("Wheel",)
