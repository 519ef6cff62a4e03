"""Sky, woods, meadow and path. Pictures that are 20 units wide are repeated side by side."""
from colours import light, shade
from drawing import down
from horizon import OVERLAP, WIDE, endless, ridge, sky
from shapes import box, flower, line, oval, polygon, smooth


def wood(crowns, trunk, tones):
    """A row of distant, pale trees with round crowns."""
    def draw(d):
        with d.inside(box(-WIDE / 2 - OVERLAP, -460, WIDE + 2 * OVERLAP, 460)):
            for i, (x, y, r) in enumerate(crowns):
                for at in (x - WIDE, x, x + WIDE):
                    d.path(box(at - 8, -y, 16, y), trunk)
                    d.path(smooth([(at - r, -y), (at - r * 0.8, -y - r * 0.7), (at, -y - r * 1.15), (at + r * 0.8, -y - r * 0.7), (at + r, -y), (at + r * 0.5, -y + r * 0.5),
                                   (at - r * 0.5, -y + r * 0.5)]), down(light(tones[i % len(tones)], 0.4), tones[i % len(tones)]))
            d.path(box(-WIDE / 2 - OVERLAP, -60, WIDE + 2 * OVERLAP, 60), down(light(tones[0], 0.15), light(tones[0], 0.3)))
    return draw


FAR = [(-960 + i * 128, 130 + (i * 53) % 90, 74 + (i * 31) % 36) for i in range(15)]
NEAR = [(-930, 86, 92), (-740, 70, 70), (-560, 100, 104), (-250, 74, 76), (-90, 90, 92), (240, 70, 74), (420, 104, 106), (590, 72, 72), (840, 84, 86)]


def meadow(d):
    """A meadow, mown in stripes that run towards the viewer."""
    edge = ridge((352, 338, 350, 330, 356))
    with d.inside(box(-WIDE / 2 - OVERLAP, -380, WIDE + 2 * OVERLAP, 380)):
        d.path(edge, down("#c3e58c", "#a4d76c", "#86c75a"))
        with d.inside(edge):
            for x in range(-1000, 1000, 250):
                d.path(polygon([(x + 20, -380), (x + 118, -380), (x + 125, 0), (x, 0)]), "#fdffd0", opacity=0.17)
            d.path(ridge((345, 331, 343, 323, 349), -500), "#f2ffc9", opacity=0.35)
    tufts = [(-960 + i * 83, -300 + (i * 97) % 250) for i in range(24)]
    d.stamp("M-9 0L-5 -12L-2 -2L2 -16L5 -2L10 -10L9 0Z", shade("#8dca60", 0.12), tufts)
    daisies = [(-900, -170), (-690, -260), (-430, -150), (-330, -290), (-60, -200), (170, -280), (330, -160), (560, -240), (760, -150), (930, -290)]
    d.stamp(flower(0, 0, 8, 6, 0.3), "white", daisies)
    d.stamp(oval(0, 0, 2.8), "butter", daisies)


def path(d):
    """A sandy path with a border of round stones."""
    low = ridge((118, 124, 112, 122, 116))
    with d.inside(box(-WIDE / 2 - OVERLAP, -150, WIDE + 2 * OVERLAP, 151)):
        d.path(ridge((130, 136, 124, 134, 128)), "#8fbf5c")
        d.path(low, down("#ffefc8", "#f6dba6", "#ecca92"))
        with d.inside(low):
            for x, y, r in ((-800, -58, 130), (-330, -30, 170), (120, -66, 120), (520, -34, 160), (880, -70, 90)):
                d.path(oval(x, y, r, r * 0.11), "#fff6da", opacity=0.55)
            d.stamp(oval(0, 0, 7, 3.6), "#dcb583", [(-960 + i * 91, -94 + (i * 41) % 84) for i in range(21)])
            d.stamp(oval(0, 0, 4, 2.4), "#fffaf0", [(-920 + i * 117, -84 + (i * 59) % 76) for i in range(16)])


def far_pavilion(d):
    """A distant pavilion on a hill, in which a band plays."""
    d.path(smooth([(-330, 0, 0), (-200, -66), (0, -96), (200, -66), (330, 0, 0)]), down("#c0e6b4", "#a9dcae"))
    for x in (-62, -22, 22, 62):
        d.form(box(x - 5, -190, 10, 104, 4), "#fffaf0", 2, glint=0)
    d.form(box(-78, -98, 156, 14, 6), "#f6e6d4", 2, glint=0)
    d.form(smooth([(-88, -186, 0.2), (-60, -226), (0, -262, 0.5), (60, -226), (88, -186, 0.2), (0, -180)]), "#f5a79b", 6)
    d.form(oval(0, -266, 8), "#ffe08a", 2)


def balloon(d):
    """A hot-air balloon that drifts above the trees. The pivot is its basket."""
    skin = smooth([(0, -330), (92, -300), (124, -214), (88, -128), (28, -62), (-28, -62), (-88, -128), (-124, -214), (-92, -300)])
    for x in (-24, 24):
        d.line(line((x, -64), (x * 0.75, -32)), "walnut", 3)
    d.form(skin, "#ff8f7c", 12)
    with d.inside(skin):
        for x, w in ((-84, 40), (0, 44), (84, 40)):
            d.path(smooth([(x * 0.2, -336), (x + w / 2, -215), (x * 0.3 + 8, -56), (x * 0.3 - 8, -56), (x - w / 2, -215)]), "#fff3d2", opacity=0.92)
    d.gleam(smooth([(-92, -240), (-74, -286), (-40, -308), (-62, -276), (-78, -236)]), 0.4)
    d.form(box(-26, -34, 52, 34, 8), "oak", 4)
    d.line(line((-27, -32), (27, -31.9)), "wood", 7)


PICTURES = {
    "SkyPark": sky("#63c3ea", "#9fdff0", "#dcf5e6", "#fff3cc"), "SkyParkNight": sky("#1f2660", "#33458d", "#5878b4", "#93a9cd"),
    "WoodFar": endless(wood(FAR, "#9fcdbb", ("#9fdacb", "#a9dfc6", "#94d2c6"))),
    "WoodNear": endless(wood(NEAR, "#86b48d", ("#8fd3a0", "#9bd992", "#7fcb9c"))),
    "Meadow": endless(meadow), "Path": endless(path), "FarPavilion": far_pavilion, "Balloon": balloon,
}
