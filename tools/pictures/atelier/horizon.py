"""The surroundings of the artists' house: an old harbour town in the afternoon sun, from the street up to the hill."""
from colours import light, mix, shade
from drawing import down
from shapes import box, line, oval, polygon, smooth, star

GLASS, WALLS = "#a3d3d8", ("#f7c9a0", "#f4a98a", "#fbe0b0", "#cfe3cf", "#f2b8a8", "#f6d7b0", "#e9a07c", "#b9dcd6")
ROOFS = ("#d9745f", "#c9655c", "#e08a68")
LIT = {GLASS: "#ffcf6a"}


def sky(*colours):
    """A piece of sky that is stretched to the view's width. The stars are a separate picture."""
    def draw(d):
        d.path(box(-250, -2400, 500, 2400), down(*colours))
    return draw


def stars(d):
    """A picture of stars, 20 units wide and 10 high, repeated side by side."""
    d.stamp(oval(0, 0, 3), "#fff3d6", [(-960 + (i * 397) % 1920, -980 + (i * 271) % 900) for i in range(90)])
    d.stamp(star(0, 0, 10, 4, 4, r=1), "#fff3c4", [(-840, -840), (-560, -580), (-210, -890), (40, -540), (330, -760), (610, -900), (880, -620)])


# For each house in the row: its left edge, width and height in pixels, and the shape of its gable.
ROW = ((-500, 150, 980, "steps"), (-350, 130, 1120, "point"), (-220, 170, 930, "flat"), (-50, 120, 1180, "bell"),
       (70, 160, 1010, "point"), (230, 130, 1100, "steps"), (360, 140, 960, "bell"))


def gable_top(kind, left, width, top):
    """Returns the gable's outline, from the left eaves to the right ones."""
    middle, right = left + width / 2, left + width
    if kind == "point":
        return [(left, top, 3), (middle, top - width * 0.7, 6), (right, top, 3)]
    if kind == "steps":
        steps = [(left, top, 2)]
        for i in range(3):
            y = top - (i + 1) * 26
            steps += [(left + i * width / 6, y, 3), (left + (i + 1) * width / 6, y, 3)]
        return steps + [(2 * middle - p[0],) + tuple(p[1:]) for p in reversed(steps)]
    if kind == "bell":
        return [(left, top, 8), (left + width * 0.2, top - 26, 20), (left + width * 0.26, top - 76, 20), (middle, top - 104, 26),
                (right - width * 0.26, top - 76, 20), (right - width * 0.2, top - 26, 20), (right, top, 8)]
    return [(left, top, 3), (right, top, 3)]


def town_row(d):
    """Houses across the water, 10 units wide, which are repeated side by side."""
    for i, (left, width, height, gable) in enumerate(ROW):
        colour = mix(WALLS[i], "#f3f3e6", 0.42)  # pale, so that the rooms in front stand out
        outline = polygon([(left, 0), *gable_top(gable, left, width, -height), (left + width, 0)])
        d.path(outline, down(light(colour, 0.2), colour, shade(colour, 0.08)))
        if gable == "flat":
            d.form(polygon([(left + 6, -height - 54, 5), (left + width - 6, -height - 54, 5), (left + width + 5, -height + 5, 4),
                            (left - 5, -height + 5, 4)]), ROOFS[i % 3], 4)
        d.path(box(left + width - 7, -height, 7, height), "ink", opacity=0.07)
        columns = 2 if width < 150 else 3
        panes = [(left + width * (c + 0.5) / columns - 14, y) for c in range(columns) for y in range(-height + 46, -230, 214)]
        d.stamp(box(-5, -5, 38, 90, (18, 18, 3, 3)), light(colour, 0.55), panes)
        d.stamp(box(0, 0, 28, 80, (14, 14, 2, 2)), GLASS, panes)
        d.stamp(box(12.5, 0, 3, 80), light(colour, 0.55), panes)
        d.stamp(box(0, 30, 28, 3), light(colour, 0.55), panes)
        if columns == 2:
            d.stamp(box(-17, 12, 11, 68, 2), mix(("teal", "coral", "ocean")[i % 3], "#f3f3e6", 0.4), panes)
            d.stamp(box(34, 12, 11, 68, 2), mix(("teal", "coral", "ocean")[i % 3], "#f3f3e6", 0.4), panes)
        else:
            d.stamp(box(-8, 82, 44, 10, 3), "#c9655c", panes[::2])
            d.stamp(oval(0, 0, 10, 8), "leaf", [(x + dx, y + 80) for x, y in panes[::2] for dx in (0, 14, 28)])
        d.path(box(left + width / 2 - 20, -96, 40, 96, (20, 20, 0, 0)), mix(("ocean", "forest", "cherry", "teal")[i % 4], "#f3f3e6", 0.3))


def quay(d):
    """Water with boats, and the wall on which the artists' house stands. 10 units wide; repeated side by side."""
    water = "#4fb3bd"
    d.path(box(-501, -230, 1002, 130), down(light(water, 0.25), water))
    for x, y, w in ((-420, -190, 60), (-250, -150, 80), (-60, -200, 50), (120, -160, 70), (330, -186, 60)):
        d.line(line((x, y), (x + w / 2, y - 3), (x + w, y)), "white", 4, 0.5)
    for x, colour, sail in ((-330, "coral", "white"), (190, "ocean", "butter")):
        d.line(line((x, -170), (x + 0.1, -330)), "#8f5a3c", 7)
        d.form(smooth([(x + 6, -322, 0), (x + 74, -206, 0), (x + 6, -202, 0)], pull=0.6), sail, 4, glint=0)
        d.form(smooth([(x - 84, -186, 0), (x + 88, -186, 0), (x + 58, -146), (x - 56, -146)], pull=0.7), colour, 5)
    stone = "#e7cfae"
    d.path(box(-501, -104, 1002, 106), down(light(stone, 0.3), stone))
    d.stamp(box(0, 0, 92, 27, 5), shade(stone, 0.07), [(-500 + c * 100 + (50 if r % 2 else 0), -70 + r * 32) for r in range(2) for c in range(10)
                                                        if not (r % 2 and c == 9)])
    d.path(box(-501, -108, 1002, 16), down("white", shade(stone, 0.05)))


def sea(d):
    """The sea behind the town, 20 units wide. Repeated side by side."""
    colour = "#7ccfd2"
    d.path(box(-1001, -470, 2002, 470), down(light(colour, 0.4), colour))
    for x in (-880, -500, 60, 560, 760):
        d.form(polygon([(x, -474, 2), (x + 4, -524, 2), (x + 34, -474, 2)]), "white", 2, glint=0)


def hill_town(d):
    """The old town on its hill behind the roofs, 14 units wide."""
    hill = "#a9cf9f"
    d.path(smooth([(-700, 0, 0), (-620, -420), (-400, -560), (-60, -690), (240, -640), (470, -520), (640, -420), (720, 0, 0)]),
           down(light(hill, 0.35), hill))
    houses = [(-470, -470), (-390, -520), (-300, -500), (-330, -590), (-230, -580), (-150, -640), (-130, -550), (60, -570),
              (130, -650), (220, -590), (300, -620), (360, -530), (450, -500), (-40, -520), (-420, -430), (270, -500), (160, -500)]
    for i, (x, y) in enumerate(houses):
        colour = mix(WALLS[i % 8], "#dff0ea", 0.25)
        d.flat(box(x - 27, y, 54, 70, 2), colour)
        d.flat(polygon([(x, y - 28, 3), (x + 33, y + 5, 2), (x - 33, y + 5, 2)]), mix(ROOFS[i % 3], "#dff0ea", 0.15))
        d.stamp(box(0, 0, 11, 15, (5, 5, 0, 0)), GLASS, [(x - 17, y + 20), (x + 6, y + 20)])
    # The church with its dome.
    d.flat(box(-50, -770, 100, 130, 3), "#fbe9cd")
    d.form(smooth([(-46, -768, 0), (-40, -816), (0, -848), (40, -816), (46, -768, 0)]), mix("teal", "#dff0ea", 0.2), 5)
    d.flat(oval(0, -856, 8), "marigold")
    d.stamp(box(0, 0, 15, 40, (7, 7, 0, 0)), GLASS, [(-34, -740), (-8, -740), (18, -740)])
    d.stamp(smooth([(0, -60, 0.4), (13, -24), (9, 0), (-9, 0), (-13, -24)]), mix("forest", "#cfe6e6", 0.2),
            [(-560, -410), (-520, -440), (-90, -670), (86, -650), (330, -570), (520, -470), (560, -440)])




def dusk(draw, tint):
    """Returns a function that draws the same picture at night: tinted, with light in the windows."""
    import copy
    import re

    from drawing import Drawing

    def picture(d):
        day = Drawing()
        draw(day)
        night = copy.copy(day)

        def change(text):
            return re.sub(r"#[0-9a-f]{6}", lambda m: LIT.get(m[0]) or mix(m[0], tint, 0.74), text)

        night.parts = [change(part) for part in day.parts]
        night.defs = {key: (name, change(text)) for key, (name, text) in day.defs.items()}
        d.add(night)
    return picture


def gull(up):
    """A gull in flight, with its wings up or down."""
    def draw(d):
        y = -20 if up else 12
        d.line(line((-46, y), (-22, -8 if up else -4), (0, 0)), "white", 9)
        d.line(line((46, y), (22, -8 if up else -4), (0, 0)), "white", 9)
        d.form(oval(0, 2, 15, 7), "white", 2, glint=0)
        d.flat(polygon([(14, 0, 1), (25, 3, 1), (14, 6, 1)]), "marigold")
    return draw


NIGHT = "#26386b"
PICTURES = {
    "SkyHarbour": sky("#63c1d6", "#a5e0dc", "#f3efcf", "#ffdca8"), "SkyHarbourNight": sky("#16264f", "#2b4272", "#5a6798", "#b58fae"), "Stars": stars,
    "TownRow": town_row, "TownRowNight": dusk(town_row, NIGHT), "Quay": quay, "QuayNight": dusk(quay, NIGHT),
    "HarbourSea": sea, "HarbourSeaNight": dusk(sea, NIGHT), "HillTown": hill_town, "HillTownNight": dusk(hill_town, NIGHT), "Gull1": gull(True), "Gull2": gull(False),
}
