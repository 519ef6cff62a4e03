"""The shooting game: a clown whose teeth are the targets, his booth, and the gun."""
from arcade.parts import bulbs, neon
from colours import light, shade
from drawing import down, glow
from shapes import box, even, line, oval, polygon, smooth, star

# Number of directions that the gun can point to, degrees that it turns to each side, and the barrel's length in pixels.
AIMS, WIDEST, BARREL = 21, 26, 200


def booth(d):
    """The part of the booth behind the face: a striped tent with a round opening and a roof of bulbs."""
    d.contact(0, 0, 270, 12)
    tent = smooth([(-262, 0, 0), (-262, -560, 0.3), (-160, -690), (0, -742, 0.6), (160, -690), (262, -560, 0.3), (262, 0, 0)])
    d.form(tent, "raspberry", 10)
    with d.inside(tent):
        for x in range(-216, 217, 108):
            d.flat(box(x - 27, -760, 54, 760), "cream")
        d.flat(oval(0, -410, 236, 262), shade("raspberry", 0.5))
        d.path(oval(0, -410, 222, 248), down("#2b1b5a", "#5a2f86"))
        d.stamp(star(0, 0, 10, 4, 4, r=1), "butter", [(-150, -520), (-178, -400), (160, -540), (184, -420), (-90, -606), (104, -612)])
    bulbs(d, [(x, -410 - (1 - (x / 236) ** 2) ** 0.5 * 262) for x in (-222, -176, -118, -58, 0, 58, 118, 176, 222)],
          ("butter", "mint", "sky"), 9)
    neon(d, tent, "butter", 5)


def front(d):
    """The counter. The clown's face ducks behind it."""
    panel = box(-270, -226, 540, 226, (26, 26, 12, 12))
    d.form(panel, "ocean", 9)
    with d.inside(panel):
        d.stamp(oval(0, 0, 15), light("ocean", 0.25), [(x, y) for x in range(-240, 260, 80) for y in (-160, -80)])
        d.stamp(oval(0, 0, 15), light("ocean", 0.25), [(x, y) for x in range(-200, 260, 80) for y in (-120, -40)])
        d.flat(box(-270, -226, 540, 36), "marigold")
        d.stamp(oval(0, 0, 27, 22), "cherry", [(x, -190) for x in range(-243, 270, 54)])
    neon(d, line((-262, -222), (262, -221.9)), "butter", 5)


def face(d):
    """The clown's face. The pivot is the middle of his mouth."""
    for s in (-1, 1):  # tufts of hair
        for x, y, r in ((196, -168, 50), (214, -96, 46), (178, -232, 42)):
            d.form(oval(s * x, y, r), "tangerine", 7)
    head = smooth([(0, -318), (128, -276), (196, -150), (214, 0), (150, 98), (0, 126), (-150, 98), (-214, 0), (-196, -150), (-128, -276)])
    d.form(head, "porcelain", 10)
    # The hat, and the flower on it.
    d.form(polygon([(-62, -290, 8), (-42, -372, 14), (42, -372, 14), (62, -290, 8)]), "teal", 6)
    d.form(box(-92, -306, 184, 24, 12), "teal", 5)
    d.flat(box(-56, -324, 112, 18), "butter")
    with d.inside(head):
        for s in (-1, 1):
            d.path(oval(s * 150, -76, 50), glow("coral", 0.75))
    for s in (-1, 1):
        d.flat(oval(s * 76, -180, 48, 56), light("sky", 0.25))
        d.flat(oval(s * 74, -178, 33, 38), "white")
        d.flat(oval(s * 70, -174, 24, 29), "ink")
        d.gleam(oval(s * 70 - 8, -186, 9, 10), 1)
        d.gleam(oval(s * 70 + 9, -162, 4), 0.8)
        d.line(line((s * 52, -254), (s * 82, -262), (s * 108, -240)), "tangerine", 10)
    mouth = smooth([(-206, -62, 0.6), (-120, -74), (0, -66), (120, -74), (206, -62, 0.6), (168, 46), (0, 92), (-168, 46)])
    d.path(mouth, "cherry", "cherry", 26)
    d.gleam(line((-150, 70), (-151, 70.1)), 0)
    d.path(mouth, down("#5c1f3f", "#8c2f55"))
    with d.inside(mouth):
        d.form(smooth([(-110, 110), (-70, 34), (0, 46), (70, 34), (110, 110)]), "rose", 6)


def tooth(d):
    """A target: one of the clown's teeth. The pivot is its middle."""
    d.form(box(-31, -31, 62, 62, (15, 15, 15, 15)), "white", 6)
    d.gleam(box(-20, -22, 12, 26, 6), 0.9)


def nose(d):
    d.form(oval(0, 0, 40), "cherry", 8, glint=0.5)
    d.gleam(oval(-14, -15, 10, 7), 0.85)


def gun(aim):
    """The gun's barrel, turned to one of its directions. The pivot is the joint."""
    def draw(d):
        d.room(-150, -230, 300, 260)
        with d.placed(turn=(aim - (AIMS - 1) / 2) * WIDEST * 2 / (AIMS - 1)):
            barrel = even([(0, -BARREL, 0), (34, -BARREL, 0.2), (32, -150), (44, -70), (46, 0, 0.4), (0, 20)])
            d.form(barrel, "marigold", 8, glint=0.4)
            with d.inside(barrel):
                d.flat(box(-60, -96, 120, 22), "cherry")
                d.flat(box(-60, -152, 120, 14), "cherry")
            d.form(box(-44, -BARREL - 4, 88, 26, 12), "cherry", 5, glint=0.4)
            d.form(star(0, -44, 19, 9, 5, r=3), "butter", 3)
    return draw


def gun_stand(d):
    """The stand of the toy gun. It covers the joint on which the barrel turns."""
    d.form(smooth([(-92, 22, 0.2), (-80, -34), (0, -62), (80, -34), (92, 22, 0.2)]), "teal", 8, glint=0.4)
    d.form(oval(0, -14, 24), "butter", 4, glint=0.5)


def ball(colour):
    def draw(d):
        d.form(oval(0, 0, 19), colour, 5, glint=0.5)
        d.gleam(oval(-6, -8, 6, 4), 0.8)
    return draw


PICTURES = {"ClownBooth": booth, "ClownFront": front, "ClownFace": face, "ClownTooth": tooth, "ClownNose": nose, "ClownGunStand": gun_stand} | {
    f"ClownGun{i:02}": gun(i) for i in range(AIMS)} | {f"ClownBall{colour.title()}": ball(colour) for colour in ("teal", "raspberry", "leaf")}
