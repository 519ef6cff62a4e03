"""The animals of the deep sea: a slug that carries a row of shells, a manta to ride on, and a sunfish that brings day and night."""
from colours import light, shade
from drawing import glow
from shapes import box, line, oval, smooth, star

SLUG, FRILL, MANTA = "#ff9fd0", "#7df0dc", "#2fc4bd"


def slug(d):
    """The slug without its head, 10.6 units wide. Nine hollows on its back are 1.05 units apart."""
    d.contact(0, 0, 480, 12)
    d.form(smooth([(-540, -4, 0.4), (-500, -60), (-420, -40), (420, -40), (500, -60), (530, -4, 0.4)]), FRILL, 6)
    body = smooth([(-520, -30, 0.4), (-480, -120), (-420, -150), (400, -150), (490, -130), (510, -30, 0.4)])
    d.form(body, SLUG, 10)
    for i in range(9):
        x = -420 + i * 105
        d.form(oval(x, -150, 44, 13), light(SLUG, 0.4), 2)
        d.flat(oval(x, -148, 34, 8), shade(SLUG, 0.35))
        d.flat(oval(x, -92, 15), light(SLUG, 0.45))
        d.flat(star(x, -92, 9, r=1), "#fff3a8")
    for i in range(11):
        x = -500 + i * 100
        d.form(smooth([(x - 50, -30, 0.3), (x, -48), (x + 50, -30, 0.3), (x + 30, -2), (x - 30, -2)]), FRILL, 4)
    for k in range(4):
        with d.placed(-500 + k * 17, -126 - k * 9, turn=-50 + k * 22):
            d.form(smooth([(-10, 8), (-13, -44), (0, -72), (13, -44), (10, 8)]), FRILL, 3)


def slug_head(state):
    """The slug's head, at its right end. The pivot is the chin. `state` 0: it listens. 1: it sings. 2: it blinks."""
    def draw(d):
        d.room(-150, -300, 310, 320)
        for s in (-1, 1):
            d.line(smooth([(s * 46, -170), (s * 70, -220), (s * 62, -262)], closed=False), SLUG, 19)
            d.path(oval(s * 62, -268, 50), glow(FRILL, 0.55))
            d.form(oval(s * 62, -268, 22), light(FRILL, 0.3), 3)
        d.form(smooth([(-130, -30), (-136, -130), (-60, -206), (60, -206), (136, -130), (130, -30), (60, 10), (-60, 10)]), SLUG, 10)
        for s in (-1, 1):
            if state == 2 or state == 1:
                d.line(smooth([(s * 52 - 22, -112), (s * 52, -130), (s * 52 + 22, -112)], closed=False), "ink", 8)
            else:
                d.flat(oval(s * 52, -118, 18, 23), "ink")
                d.flat(oval(s * 52 - 6, -126, 7), "white")
            d.flat(oval(s * 92, -78, 23, 15), "#ff6fa8", 0.6)
        if state == 1:
            d.flat(oval(0, -66, 25, 30), "#8a3360")
            d.flat(oval(0, -50, 16, 11), "#ff8fa0")
        else:
            d.line(smooth([(-30, -76), (0, -58), (30, -76)], closed=False), "#8a3360", 8)
    return draw


def manta(step):
    """A flying manta, 8 units wide, whose wings go up and down. Two friends sit behind its brow."""
    def draw(d):
        d.room(-420, -220, 850, 360)
        lift = (0, -70, 0, 50)[step]
        d.line(smooth([(-200, 20), (-330, 50), (-410, 20)], closed=False), shade(MANTA, 0.12), 13)
        for s in (-1, 1):
            d.form(smooth([(s * 60, -60), (s * 220, -70 + lift * 0.5), (s * 400, 10 + lift, 0.3), (s * 240, 50 + lift * 0.4), (s * 60, 60)]), MANTA, 9)
            for k in range(3):
                d.flat(oval(s * (180 + k * 56), -16 + lift * (0.3 + k * 0.2), 11 - k * 2), "#fff3a8", 0.95)
        d.form(smooth([(-210, 0), (-150, -70), (0, -88), (150, -70), (210, 0), (130, 76), (0, 92), (-130, 76)]), light(MANTA, 0.1), 12)
        d.flat(smooth([(-110, 40), (0, 26), (110, 40), (70, 78), (0, 88), (-70, 78)]), "#e4ecff")
        for s in (-1, 1):
            d.form(smooth([(s * 60, 60), (s * 96, 66), (s * 92, 124), (s * 70, 122)]), MANTA, 4)
            d.flat(oval(s * 104, 14, 12, 15), "ink")
            d.flat(oval(s * 104 - 4, 8, 4.5), "white")
            d.flat(oval(s * 74, 46, 14, 9), "#ff9fd0", 0.8)
        d.line(smooth([(-30, 52), (0, 64), (30, 52)], closed=False), "ink", 6)
    return draw


def sunfish(night):
    """A round, bright fish, 3.4 units wide. Waking it turns night into day. The pivot is its middle."""
    def draw(d):
        skin = "#b9c6f0" if night else "#ffe07a"
        d.path(oval(0, 0, 230), glow("#cfd8ff" if night else "#fff0a0", 0.5 if night else 0.75))
        d.form(smooth([(-20, -110), (10, -220, 0.4), (50, -206), (50, -100)]), shade(skin, 0.15), 5)
        d.form(smooth([(-20, 110), (10, 220, 0.4), (50, 206), (50, 100)]), shade(skin, 0.15), 5)
        d.form(smooth([(90, -90), (150, -70), (170, 0), (150, 70), (90, 90)]), shade(skin, 0.15), 5)
        d.form(smooth([(-140, 0), (-100, -110), (20, -140), (120, -90), (130, 0), (120, 90), (20, 140), (-100, 110)]), skin, 12)
        if night:
            d.line(line((-84, -24), (-62, -12), (-40, -24)), "ink", 8)
            d.form(smooth([(-110, -86, 0.3), (-30, -150), (60, -200, 0.4), (50, -120), (0, -104)]), "#6f7ee0", 5)
            d.form(oval(64, -204, 17), "white", 2, glint=0)
        else:
            d.form(oval(-62, -24, 27, 31), "white", 3, glint=0)
            d.flat(oval(-68, -20, 16, 20), "ink")
            d.flat(oval(-74, -28, 6), "white")
        d.flat(oval(-40, 24, 21, 14), "#ff9f8a", 0.7)
        d.path(oval(-122, 22, 10, 12), None, shade(skin, 0.45), 7)
        d.form(smooth([(20, 0), (74, -34), (92, 4), (70, 36)]), shade(skin, 0.1), 4)
    return draw


def lantern_fish(colour):
    """A small round fish with a light in its belly, 1.1 units wide. The pivot is its middle."""
    def draw(d):
        d.path(oval(0, 0, 72), glow(colour, 0.5))
        d.form(smooth([(28, 0, 0.6), (58, -25, 0.3), (58, 25, 0.3)]), shade(colour, 0.12), 3)
        d.form(smooth([(-44, 0), (-22, -28), (20, -22), (36, 0), (20, 22), (-22, 28)]), colour, 5)
        d.flat(oval(-22, -5, 9, 11), "ink")
        d.flat(oval(-25, -9, 3.4), "white")
        d.flat(oval(6, 7, 8), "#fffbd6")
        d.line(line((-42, 8), (-35, 12), (-28, 10)), "ink", 3)
    return draw


def helmet(eyes, found=False):
    """An old diver's helmet, 2.6 units wide, in which somebody hides. `eyes` tells where they look, from -1 to 1; None is a
    blink."""
    def draw(d):
        d.contact(0, 0, 120, 10)
        d.form(smooth([(-126, -4, 0.3), (-112, -50), (112, -50), (126, -4, 0.3)]), "#d98d4a", 5)
        d.form(smooth([(-104, -46), (-124, -140), (-70, -236), (0, -256), (70, -236), (124, -140), (104, -46)]), "#f0b062", 10)
        d.form(oval(0, -134, 78), "#d98d4a", 5)
        d.flat(oval(0, -134, 60), "#2c2a66" if not found else "#8fe0ec")
        if found:
            d.gleam(oval(-22, -158, 16, 9), 0.8)
        else:
            for s in (-1, 1):
                if eyes is None:
                    d.line(line((s * 23 - 11, -134), (s * 23, -129), (s * 23 + 11, -134)), "#ffe9b8", 4)
                else:
                    d.flat(oval(s * 23, -134, 14), "white")
                    d.flat(oval(s * 23 + eyes * 5, -133, 7), "ink")
        for x, y in ((-100, -28), (-50, -28), (0, -28), (50, -28), (100, -28)):
            d.flat(oval(x, y, 8), "#ffe0a0")
        d.form(box(-24, -272, 48, 26, 9), "#d98d4a", 3)
        d.form(star(88, -210, 26, 13, 5, r=5), "#ff8fb8", 3)
    return draw


def sponge(d):
    """A sofa of soft sea sponges for two friends, 4.8 units wide."""
    d.contact(0, 0, 190, 11)
    d.form(smooth([(-190, -80), (-200, -190), (-110, -232), (0, -214), (110, -232), (200, -190), (190, -80)]), "#8ad4f2", 9)
    for x in (-196, 196):
        d.form(smooth([(x - 36, 0, 0.4), (x - 42, -110), (x, -142), (x + 42, -110), (x + 36, 0, 0.4)]), "#6cbfe6", 7)
    d.form(smooth([(-170, -8, 0.3), (-180, -72), (0, -96), (180, -72), (170, -8, 0.3)]), "#ade6f8", 7)
    for x, y, r in ((-120, -172, 11), (-60, -196, 8), (60, -180, 12), (130, -166, 8), (-90, -44, 8), (30, -52, 10), (110, -38, 7), (-196, -80, 9), (196, -70, 9)):
        d.flat(oval(x, y, r, r * 0.8), "#5aa8d6", 0.7)
    d.point("seat1", -86, -86)
    d.point("seat2", 86, -86)


def table(d):
    """A flat coral as a table, 3.4 units wide and 1.3 high."""
    d.contact(0, 0, 80, 9)
    for x in (-60, 0, 60):
        d.line(smooth([(x * 0.2, -4), (x * 0.6, -70), (x * 1.7, -122)], closed=False), "#ff8f7a", 26)
    d.form(smooth([(-170, -124), (-120, -138), (120, -138), (170, -124), (120, -108), (-120, -108)]), "#ff9f8a", 4)
    d.flat(smooth([(-150, -127), (-110, -134), (110, -134), (150, -127), (110, -121), (-110, -121)]), light("#ff9f8a", 0.45))
    d.point("top", 0, -128)


def crab(step):
    """A crab that snaps its claws, 1.5 units wide."""
    def draw(d):
        d.room(-90, -130, 180, 134)
        for s in (-1, 1):
            for k in range(3):
                d.line(line((s * 36, -34), (s * (62 + k * 5), -36 + k * 12), (s * (66 + k * 4), -4)), "#e0527a", 8)
            with d.placed(s * 58, -70 - step * 10, turn=s * step * 16):
                d.form(smooth([(-17, 6), (-22, -22), (-6, -40, 0.3), (0, -20, 0.3), (10, -40, 0.3), (22, -18), (14, 6)]), "#ff7f9c", 3)
        d.form(smooth([(-52, -40), (-30, -72), (30, -72), (52, -40), (26, -14), (-26, -14)]), "#ff7f9c", 6)
        for s in (-1, 1):
            d.line(line((s * 15, -66), (s * 17, -88)), "#ff7f9c", 7)
            d.flat(oval(s * 17, -92, 11), "white")
            d.flat(oval(s * 17, -91, 6), "ink")
        d.line(line((-10, -42), (0, -36), (10, -42)), "ink", 4)
    return draw


PICTURES = {"Slug": slug, "Sunfish": sunfish(False), "SunfishNight": sunfish(True), "Helmet": helmet(None, True), "HelmetPeep": helmet(0), "HelmetLeft": helmet(-1), "HelmetRight": helmet(1),
            "HelmetBlink": helmet(None), "Sponge": sponge, "CoralTable": table, "Crab1": crab(0), "Crab2": crab(1)}
PICTURES |= {f"SlugHead{i + 1}": slug_head(i) for i in range(3)}
PICTURES |= {f"Manta{i + 1}": manta(i) for i in range(4)}
PICTURES |= {f"Lantern{name}": lantern_fish(colour) for name, colour in (("Mint", FRILL), ("Rose", SLUG), ("Gold", "#ffd75c"))}
MIDDLE = {"Sunfish", "SunfishNight", "LanternMint", "LanternRose", "LanternGold"}
