"""The sun and the moon with their faces, and the night pictures of houses and windows."""
from colours import light
from drawing import down, glow, picture
from home import houses, sky
from shapes import box, line, oval, smooth, star

INK = "#8a5a3c"


def face(d, eyes, mouth, ink, blush):
    """Draws a face around 0, 0. Each of the two eyes is "open", "shut" or "glad"."""
    for x, eye in zip((-25, 25), eyes):
        if eye == "open":
            d.flat(oval(x, -6, 7, 9.5), ink)
            d.flat(oval(x - 2, -10, 2.6), "white")
        else:
            bend = 7 if eye == "shut" else -9
            d.line(line((x - 10, -4), (x, -4 + bend), (x + 10, -4)), ink, 4.5)
        d.path(oval(x * 1.75, 11, 12, 9), glow(blush, 0.75))
    if mouth == "laugh":
        d.flat(smooth([(-16, 12, 0.2), (16, 12, 0.2), (10, 28), (0, 32), (-10, 28)]), ink)
        d.flat(oval(0, 27, 7, 4), "coral")
    elif mouth == "yawn":
        d.flat(oval(0, 22, 9, 11), ink)
    else:
        d.line(line((-13, 14), (0, 23), (13, 14)), ink, 4.5)


def sun(eyes, mouth="smile"):
    def draw(d):
        sky.sun(d)
        face(d, eyes, mouth, INK, "coral")
    return draw


def moon(eyes, mouth="smile"):
    """The moon with its nightcap."""
    def draw(d):
        d.path(oval(0, 0, 150), glow("#fff3cf", 0.5))
        d.form(oval(0, 0, 74), "#fff2cd", 9)
        for x, y, r in ((-46, 30, 9), (50, 34, 7), (-54, -22, 6)):
            d.flat(oval(x, y, r), "#ecd9b0", 0.8)
        with d.placed(0, 4):
            face(d, eyes, mouth, "#6b5a86", "rose")
        d.form(smooth([(-64, -40, 0.3), (-34, -92), (26, -104), (84, -66), (104, -12), (74, -34), (62, -44, 0.3), (0, -58)]),
               "ocean", 6)
        d.stamp(star(0, 0, 8, r=2), "butter", [(-22, -76), (14, -84), (48, -70), (76, -44)])
        d.form(smooth([(-74, -36), (0, -66), (72, -44), (74, -28), (0, -48), (-70, -20)]), "white", 4, glint=0)
        d.form(oval(102, -4, 13), "white", 4, glint=0)
    return draw


def recoloured(draw, colours):
    """Returns a function that draws the same picture with some of its colours replaced."""
    def changed(text):
        for old, new in colours.items():
            text = text.replace(old, new)
        return text

    def draw_changed(d):
        night = picture(draw)
        night.parts = [changed(part) for part in night.parts]
        night.defs = {key: (name, changed(text)) for key, (name, text) in night.defs.items()}
        d.add(night)
    return draw_changed


def window_light(*windows):
    """The light from a house's windows at night. Each window is x and y of the middle of its lower edge, its width and its
    height."""
    def draw(d):
        for x, y, width, height in windows:
            d.path(oval(x, y - height / 2, width * 0.95, height * 0.85), glow("#ffc15a", 0.62))
    return draw


LIT_WINDOWS = {"#8fd0ee": "#ffc95e", "#d3eff6": "#fff0b4", "#bfe6f4": "#ffdf8c",
               "#86cff4": "#ffc95e", "#d6f1fb": "#fff0b4"}


def round_window_night(d):
    d.form(oval(0, 0, 78), "white", 5, glint=0)
    with d.inside(oval(0, 0, 64)):
        d.path(box(-70, -70, 140, 140), down("#2a2c63", "#6266ad"))
        d.stamp(star(0, 0, 5, 2.2, 4, r=1), "#fff3c4", [(-34, -30), (-14, -46), (-40, 2), (38, 4)])
        d.form(oval(24, -22, 15), "#fff2cd", 3)
        d.form(smooth([(-80, 34), (-20, 20), (30, 32), (80, 20), (80, 80, 0), (-80, 80, 0)]), light("#3f5f7f", 0.2), 3)
    d.line(line((0, -64), (0.1, 64)), "white", 7)
    d.line(line((-64, 0), (64, 0.1)), "white", 7)


PICTURES = {
    "sky/SkyDayNight": sky.sky_night,
    "sky/SunAwake": sun(("open", "open")), "sky/SunBlink": sun(("shut", "shut")), "sky/SunWink": sun(("open", "glad")),
    "sky/SunLaugh": sun(("glad", "glad"), "laugh"),
    "sky/MoonAwake": moon(("open", "open")), "sky/MoonBlink": moon(("shut", "shut")),
    "sky/MoonYawn": moon(("shut", "shut"), "yawn"),
    "outside/HouseRedNight": recoloured(houses.house_red, LIT_WINDOWS),
    "outside/HouseTealNight": recoloured(houses.house_teal, LIT_WINDOWS),
    "outside/HouseYellowNight": recoloured(houses.house_yellow, LIT_WINDOWS),
    "outside/HouseRedLight": window_light((-180, -430, 118, 136), (180, -430, 118, 136), (0, -440, 110, 126), (0, -667, 70, 70),
                                          (-192, -92, 116, 156), (192, -92, 116, 156)),
    "outside/HouseTealLight": window_light((-166, -430, 104, 218), (156, -430, 104, 218), (-166, -84, 84, 200), (156, -84, 84, 200),
                                           (-5, -478, 104, 170), (278, -60, 110, 250)),
    "outside/HouseYellowLight": window_light((-120, -496, 120, 130), (120, -496, 120, 130), (144, -92, 122, 150)),
    "rooms/RoundWindowNight": round_window_night,
}
