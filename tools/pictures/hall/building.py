"""The shopping centre: walls, floors, and the view through its big window. Each floor has its own look.

Slices are 4 units wide and repeated side by side. The pivot of a wall and of a railing is where it meets the floor, and the
pivot of a floor is on its front edge. The floor's thickness, with the lamps of the floor below, is under it."""
from colours import light, shade
from drawing import Drawing, across, down, glow
from home.parts import gleams, strip
from home.sky import cloud_big, cloud_long, cloud_small, moon, sun, sun_glow
from shapes import box, flower, heart, line, oval, smooth, star

WALL = 810          # pixels from the floor to the ceiling
DEEP = 190          # pixels from a floor's front edge to the wall
SLAB = 268          # thickness of a floor in pixels, with the lamps under it
NIGHT_SKY = ("#20245c", "#343c80", "#5a5fa6")


def panel(d, x, width, height, colour, trim):
    """A tall arch in the wall, a little set back."""
    outline = box(x - width / 2, -height, width, height - 34, (width / 2, width / 2, 6, 6))
    d.path(outline, down(shade(colour, 0.05), light(colour, 0.28)))
    d.path(outline, None, trim, 9)


def garden_wall(d, colour, trim, night=False):
    """Warm plaster with tall arches, and ivy that hangs down from the ledge."""
    for x in (-100, 100):
        panel(d, x, 150, 560, colour, light(trim, 0.55))
    strip(d, -640, 26, trim)
    leaf = smooth([(0, 0, 0), (11, 12), (0, 28, 0), (-11, 12)])
    for i, x in enumerate(range(-180, 200, 40)):
        long = 1 + (i * 5) % 4
        d.line(line((x, -618), (x + 4, -616 + long * 22)), "forest", 4)
        d.stamp(leaf, ("leaf", "forest")[i % 2], [(x + (-7 if k % 2 else 7), -616 + k * 22) for k in range(long + 1)])
    d.path(box(-204, -WALL, 408, 170), down(light(colour, 0.1), light(colour, 0.5)))
    for x in (-100, 100):
        window = oval(x, -692, 38)
        d.path(window, down(*(NIGHT_SKY if night else ("#a9dff6", "#e8f7f2"))))
        d.path(window, None, "white", 10)
        d.line(line((x - 34, -692), (x + 34, -691.9)), "white", 5)
        d.line(line((x, -726), (x + 0.1, -658)), "white", 5)


def ribbon_wall(d, colour, trim):
    """Wide soft stripes below a scalloped cloth."""
    for x in (-150, -50, 50, 150):
        d.path(box(x - 25, -600, 50, 600), light(colour, 0.35))
    d.stamp(heart(0, 0, 26), light(trim, 0.45), [(x, y) for y in (-480, -320, -160) for x in (-100, 0, 100)])
    d.path(box(-204, -WALL, 408, 190), down(light(colour, 0.55), light(colour, 0.3)))
    for i in range(4):
        d.form(box(i * 100 - 200, -640, 100, 72, (0, 0, 50, 50)), ("white", trim)[i % 2], 3, glint=0.1)
    strip(d, -652, 22, trim)
    d.stamp(flower(0, 0, 19, 5, 0.3), trim, [(x, -726) for x in (-150, -50, 50, 150)])
    d.stamp(oval(0, 0, 6), "butter", [(x, -726) for x in (-150, -50, 50, 150)])


def evening_wall(d, colour, trim):
    """A wall like that of a theatre: dark panels, gold, and rows of bulbs."""
    for x in (-100, 100):
        outline = box(x - 80, -570, 160, 540, 12)
        d.path(outline, down(shade(colour, 0.12), light(colour, 0.1)))
        d.path(outline, None, trim, 5)
        d.flat(star(x, -300, 44, 20, 8, r=3), trim, 0.5)
    d.path(box(-204, -WALL, 408, 190), down(shade(colour, 0.25), colour))
    d.stamp(star(0, 0, 11, 4.5, 4, r=1), "cream", [(-170, -760), (-90, -700), (-20, -770), (60, -712), (130, -766), (186, -694)])
    strip(d, -644, 40, trim)
    for x in range(-180, 200, 40):
        d.path(oval(x, -624, 22), glow("#fff3c0", 0.7))
        d.flat(oval(x, -624, 9), "#fffbe2")


def roof_wall(d, colour, trim, night=False):
    """A low wall with the glass roof and the sky above it."""
    d.path(box(-204, -WALL, 408, WALL - 420), down(*(NIGHT_SKY if night else ("#7cc8f3", "#bfe8f8", "#f2f6e2"))))
    if night:
        d.stamp(star(0, 0, 11, 4, 4, r=1), "#fff3c4", [(-150, -740), (-30, -620), (60, -760), (160, -650)])
    d.path(box(-204, -440, 408, 440), down(light(colour, 0.25), colour))
    for x in range(-160, 200, 80):
        d.path(box(x - 34, -408, 68, 380, 10), light(colour, 0.32))
    strip(d, -452, 26, "white")
    for x in (-200, -100, 0, 100, 200):
        d.line(line((x, -452), (x + 0.1, -WALL)), "white", 11 if x in (-200, 200) else 6)
    for y in (-560, -690):
        d.line(line((-203, y), (203, y + 0.1)), "white", 6)
    d.line(line((-150, -470), (-60, -800)), "white", 26, 0.22)
    d.line(line((90, -470), (160, -730)), "white", 14, 0.22)
    for x in (-130, 0, 130):
        for i in range(5):
            with d.placed(x, -448, -64 + i * 32):
                d.form(smooth([(0, 0, 0), (11, -26), (0, -56, 0), (-11, -26)]), ("leaf", "forest")[i % 2], 2)


THEMES = {  # by floor: the wall's colour, the trim's colour, the function that draws the wall, and two colours for the floor
    1: ("#fbe3ba", "teal", garden_wall, "#f6e7cf", "#eeb694"),
    2: ("#f9c3cd", "raspberry", ribbon_wall, "#f3e6f6", "#d5bdee"),
    3: ("#51609f", "marigold", evening_wall, "#7a5a9c", "#8f6db0"),
    4: ("#a5e2cb", "forest", roof_wall, "#efc890", "#e2b377"),
}


def wall(floor, **look):
    def draw(d):
        colour, trim, decorate, *_ = THEMES[floor]
        d.slice()
        area = box(-203, -WALL, 406, WALL)
        d.path(area, down(light(colour, 0.12), colour, shade(colour, 0.05)))
        with d.inside(area):
            decorate(d, colour, trim, **look)
        d.path(box(-203, -30, 406, 30), down(light(trim, 0.2), trim))
        d.path(box(-203, -6, 406, 6), shade(trim, 0.25))
    return draw


def pillar(floor):
    """A pillar between a shop and the open hall, from the floor to the ceiling."""
    def draw(d):
        colour, trim, *_ = THEMES[floor]
        body = "white" if floor != 3 else "#6d7cc0"
        d.path(box(-34, -WALL, 68, WALL), across(shade(body, 0.02), light(body, 0.3), shade(body, 0.14), shade(body, 0.2)))
        for x in (-16, 0, 16):
            d.line(line((x, -90), (x + 0.1, -WALL + 80)), shade(body, 0.12), 4)
        d.form(box(-50, -60, 100, 60, (10, 10, 2, 2)), trim, 5)
        d.form(box(-48, -WALL + 8, 96, 52, (2, 2, 14, 14)), trim, 5)
    return draw


def ground(floor):
    def draw(d):
        *_, colour, second = THEMES[floor]
        trim = THEMES[floor][1]
        d.slice()
        surface = box(-203, -DEEP, 406, DEEP + 2)
        d.path(surface, down(shade(colour, 0.12), colour, light(colour, 0.2)))
        rows = [(-190, 26), (-164, 34), (-130, 42), (-88, 46), (-42, 42)]
        with d.inside(surface):
            for r, (y, high) in enumerate(rows):
                if floor == 4:      # boards
                    d.line(line((-203, y), (203, y + 0.1)), shade(second, 0.08), 3)
                    for x in ((-120, 80), (-40, 150), (-170, 30))[r % 3]:
                        d.line(line((x, y), (x + 0.1, y + high)), shade(second, 0.08), 3)
                elif floor == 3:    # a carpet of stars
                    d.stamp(star(0, 0, 5 + r * 1.6, 2.4 + r * 0.8, 4, r=1), second, [(x + (r % 2) * 40, y + high / 2) for x in range(-240, 240, 80)])
                else:               # tiles
                    for x in range(-200 - (r % 2) * 100, 200, 200):
                        d.path(box(x, y, 100, high), second, opacity=0.55 if floor == 1 else 0.7)
        edge = SLAB if floor > 1 else 210
        d.path(box(-203, 0, 406, edge), down(shade(colour, 0.16), shade(colour, 0.28)))
        strip(d, -4, 22, trim)
        if floor > 1:
            strip(d, 186, 24, trim)
            d.path(box(-203, 208, 406, 60), down(light(colour, 0.35), "white"))
            for x in (-100, 100):
                d.path(oval(x, 246, 62, 22), glow("#fff6cf", 0.9))
                d.path(box(x - 34, 236, 68, 15, 7), "#fffbe6")
    return draw


def railing(floor):
    """A piece of railing, 2 units wide."""
    def draw(d):
        trim = THEMES[floor][1]
        pane = box(-96, -104, 192, 98, 6)
        d.path(pane, "#e6f8ff", opacity=0.34)
        gleams(d, pane, -40, -100, 80, 0.35)
        for x in (-98, 98):
            d.line(line((x, -104), (x + 0.1, -4)), "pearl", 9)
        d.line(line((-100, -108), (100, -107.9)), trim, 15)
        d.line(line((-96, -111), (96, -110.9)), "white", 4, 0.5)
    return draw


# Views through the big window, 20 units wide and 12 high.

def trees(d, y, colour, places):
    for x, r in places:
        d.line(line((x, y + 10), (x + 0.1, y - r * 0.8)), "wood", 12)
        d.form(smooth([(x - r, y - r), (x - r * 0.6, y - r * 1.9), (x, y - r * 2.3), (x + r * 0.7, y - r * 1.8), (x + r, y - r), (x, y - r * 0.6)]), colour, 8)


def houses(d, y, places, panes_colour="#fff7df"):
    for i, (x, wide, high) in enumerate(places):
        colour = ("#f7c6b2", "#fbe0b0", "#cfe0f4", "#e2cdf0", "#c8ead8")[i % 5]
        d.form(box(x, y - high, wide, high + 8, (8, 8, 0, 0)), colour, 6, glint=0.1)
        panes = [(x + wide * k, y - high + 40 + r * 56) for k in (0.28, 0.72) for r in range(int((high - 30) // 56))]
        d.stamp(box(-11, -14, 22, 28, 4), panes_colour, panes)


def view_park(d):
    houses(d, -560, [(-960, 150, 330), (-800, 120, 250), (-330, 130, 300), (-190, 160, 400), (360, 140, 280), (520, 170, 380), (840, 130, 260)])
    d.path(smooth([(-1010, -480, 0), (-700, -560), (-300, -520), (100, -570), (500, -520), (800, -560), (1010, -500, 0), (1010, 10, 0), (-1010, 10, 0)]),
           down("#b6dd86", "#8fcb6c"))
    d.path(smooth([(-120, 0, 0), (-60, -200), (-10, -380), (0, -530, 0), (20, -530, 0), (50, -380), (140, -200), (260, 0, 0)]), down("#fdf0d2", "#f3dcae"))
    trees(d, -420, "leaf", [(-820, 74), (-610, 62), (-360, 80), (300, 70), (560, 84), (790, 66)])
    trees(d, -270, "forest", [(-940, 96), (-260, 66), (420, 70), (930, 92)])


def view_roofs(d):
    d.path(smooth([(-1010, -330, 0), (-500, -420), (0, -360), (500, -430), (1010, -350, 0), (1010, 10, 0), (-1010, 10, 0)]), down("#b9dfa0", "#94cd7c"))
    houses(d, 0, [(-990, 190, 460), (-790, 150, 350), (-630, 190, 560), (-420, 150, 400), (-250, 200, 500), (-30, 160, 340), (150, 200, 580), (370, 150, 420), (540, 190, 500), (750, 150, 380), (860, 150, 540)])


def view_clouds(d):
    houses(d, 0, [(-900, 160, 260), (-420, 180, 330), (240, 170, 290), (700, 190, 350)])
    for cloud, x, y, scale in ((cloud_big, -620, -760, 1.5), (cloud_long, 300, -560, 1.6), (cloud_small, -100, -960, 1.5), (cloud_small, 800, -900, 1.7)):
        with d.placed(x, y, scale=scale):
            cloud(d)


def view_sky(d):
    with d.placed(*SUN, scale=1.3):
        sun_glow(d)
        sun(d)
    for cloud, x, y, scale in ((cloud_long, -640, -420, 1.5), (cloud_big, 420, -640, 1.5), (cloud_small, -40, -300, 1.6), (cloud_small, 860, -330, 1.3)):
        with d.placed(x, y, scale=scale):
            cloud(d)


SUN = (-560, -830)      # where the sun stands in the top floor's window
VIEWS = {1: (view_park, ("#a5dcf6", "#d8f1f6", "#fff0d2")), 2: (view_roofs, ("#93d4f5", "#c5ebf7", "#f3f5e4")),
         3: (view_clouds, ("#7fcaf3", "#b2e2f7", "#def3f4")), 4: (view_sky, ("#63bbef", "#94d5f5", "#c9ecf8"))}


class Lamps(Drawing):
    """A drawing that skips everything except the windows of houses, and draws two thirds of them, lit."""

    def form(self, *rest, **more):
        pass

    path = line = flat = gleam = form

    def stamp(self, d, colour, places):
        if colour == "#fff7df":
            super().stamp(d, "#ffd97a", [p for i, p in enumerate(places) if i % 3])


def window(floor, night=False):
    """The big window. Its frame hides no part of the sun, which can be tapped."""
    def draw(d):
        scene, sky = VIEWS[floor]
        area = box(-1002, -1202, 2004, 1204)
        d.path(area, down(*sky))
        with d.inside(area):
            scene(d)
            if night:
                d.path(area, down(*NIGHT_SKY), opacity=0.78)
                lit = Lamps()
                scene(lit)
                if lit.parts:
                    d.add(lit)
                d.stamp(star(0, 0, 11, 4, 4, r=1), "#fff3c4", [(-940 + (i * 397) % 1880, -1130 + (i * 171) % 420) for i in range(6 * floor)])
                if floor == 4:
                    with d.placed(*SUN, scale=1.3):
                        moon(d)
            for x in (-700, -120, 520):
                d.line(line((x, 0), (x + 420, -1200)), "white", 90, 0.12)
            for x in range(-1000, 1001, 250):
                d.line(line((x, 0), (x + 0.1, -1200)), "white", 20 if x % 500 == 0 else 10)
            top = -760 if floor == 4 else -1190
            for y in (-330, -760, -1190):
                d.line(line((-1000, y), (1000, y + 0.1)), "white", 14)
            if floor == 4:          # the arches of the roof
                for x in range(-1000, 1000, 500):
                    d.line(line((x, top), (x + 250, top - 300), (x + 500, top)), "white", 18)
    return draw


PICTURES = {}
for number in (1, 4):        # the walls that show the sky
    PICTURES[f"Wall{number}Night"] = wall(number, night=True)
for number in THEMES:
    PICTURES |= {f"Window{number}Night": window(number, True)}
    PICTURES |= {f"Wall{number}": wall(number), f"Pillar{number}": pillar(number), f"Ground{number}": ground(number),
                 f"Window{number}": window(number)}
for number in (2, 3, 4):     # the ground floor needs no railing
    PICTURES[f"Railing{number}"] = railing(number)
