"""The places of the town."""
import home.houses
import home.outside
import postoffice.front
import postoffice.hall
import restaurant.building as tea_house
import school.building as classrooms
import supermarket.building as shop
from colours import light
from drawing import Drawing, down
from home.houses import windows
from hub.parts import door, doors, ground, ledge, light_dot, plaque, stair, wall
from shapes import box, line, oval, polygon, smooth


def drawn(module, name):
    d = Drawing()
    module.PICTURES[name](d)
    return d


def house(name, colour):
    """A house of the street, with its door."""
    def draw(d):
        front = drawn(home.houses, name)
        d.add(front)
        d.add(drawn(home.houses, colour), front.points["door"][0])
        d.point("sign", 0, front.area()[1] - 70)
    return draw


def restaurant(d):
    """The great teapot, as it stands on the street."""
    with d.placed(0, 0, scale=0.74):
        tea_house.front(d)
        tea_house.front_door(d)
    d.point("sign", 0, -590)


def supermarket(d):
    d.add(drawn(shop, "Front"), 0, 0, scale=0.84)
    with d.placed(0, 4, scale=0.84):
        shop.shut_door(d)
    d.point("sign", 0, -770)


def post_office(d):
    d.add(drawn(postoffice.front, "Front"))
    d.add(drawn(postoffice.hall, "Door"), 0, 4)
    d.point("sign", 0, -764)


def park(d):
    ground(d, 360)
    d.path(oval(0, -30, 350, 74), down(light("leaf", 0.3), "leaf"))
    d.add(drawn(home.outside, "TreeRound"), -230, -40, scale=1.05)
    d.add(drawn(home.outside, "TreeBlossom"), 236, -44, scale=1.2)
    with d.placed(0, -20, scale=0.95):
        home.outside.fountain(d)
    d.add(drawn(home.outside, "FlowerBed"), -210, 16, scale=0.7)
    d.add(drawn(home.outside, "Bench"), 226, 16, scale=0.62)
    d.point("sign", 0, -430)


def street(d):
    """The town's middle: a clock, a tram and people who meet."""
    ground(d, 380)
    d.form(polygon([(-380, 20, 30), (-330, -74, 30), (330, -74, 30), (380, 20, 30)]), "#a29cc0", 6)
    d.stamp(box(-28, -4, 56, 9, 4), "white", [(x, -24) for x in (-240, -120, 0, 120, 240)])
    d.add(drawn(home.outside, "LanternOn"), -300, -70, scale=0.85)
    d.add(drawn(home.outside, "LanternOn"), 300, -70, scale=0.85)
    d.line(line((0, -70), (0, -360)), "slate", 26)
    d.form(box(-50, -96, 100, 32, 10), "slate", 4)
    plaque(d, 0, -420, 74, "white", "ocean")
    for i in range(12):
        with d.placed(0, -420, i * 30):
            d.line(line((0, -60), (0.1, -52)), "stone", 6)
    d.line(line((0, -420), (0, -466)), "ink", 11)
    d.line(line((0, -420), (34, -402)), "ink", 11)
    bus(d, 0, -6)
    d.point("sign", 0, -620)


def bus(d, x, y):
    with d.placed(x, y):
        d.form(box(-180, -200, 360, 176, (46, 56, 26, 26)), "coral", 9)
        d.form(box(-180, -84, 360, 18, 2), "white", 2, glint=0)
        for i in range(4):
            glass = box(-158 + i * 82, -176, 70, 74, 14)
            d.flat(glass, "sky")
            face = ("peach", "cocoa", "fox", "honey")[i]
            with d.inside(glass):
                d.form(oval(-122 + i * 82, -118, 26), face, 4)
                for s in (-1, 1):
                    d.flat(oval(-122 + i * 82 + s * 9, -122, 3.4, 4.4), "ink")
        for wheel in (-104, 104):
            d.form(oval(wheel, -22, 36), "ink", 4)
            d.form(oval(wheel, -22, 16), "pearl", 3)
        light_dot(d, 172, -58, 11)


def police(d):
    ground(d, 330)
    wall(d, 560, 440, "#bcd9f3")
    ledge(d, 0, -430, 600, "navy", 52)
    d.form(box(-110, -590, 220, 124, 12), "#d9eafa", 6)
    ledge(d, 0, -578, 256, "navy", 34)
    d.path(oval(0, -640, 100), down(("ocean", 0.0), ("ocean", 0.3)))
    d.form(smooth([(-44, -610, 0), (-42, -660), (0, -690), (42, -660), (44, -610, 0)]), "ocean", 6)
    d.gleam(oval(-16, -654, 8, 15), 0.7)
    d.point("sign", 0, -820)
    doors(d, 0, "navy", 170)
    windows(d, ((-196, -90), (196, -90)), 106, 140, curtain="white")
    windows(d, ((-180, -292), (0, -292), (180, -292)), 96, 84, sill=False, curtain="butter")
    for x in (-132, 132):
        d.line(line((x, 0), (x, -130)), "slate", 8)
        light_dot(d, x, -146, 20, "sky")


def school(d):
    d.add(drawn(classrooms, "Front"), 0, 0, scale=0.84)
    d.add(drawn(classrooms, "Door"), -8, 4, scale=0.84)
    d.point("sign", 0, -720)


def new_year(d):
    ground(d, 330)
    stair(d, 560, "sand")
    wall(d, 440, 230, "#ffe1b0", y=-8)
    for x in (-196, -92, 92, 196):
        d.line(line((x, -16), (x, -236)), "cherry", 26)
    door(d, 0, "cherry", 124, 170, "butter")
    pagoda_roof(d, -226, 620, 110)
    wall(d, 300, 150, "#ffe1b0", y=-320)
    windows(d, ((-78, -356), (78, -356)), 76, 70, frame="cherry", sill=False, curtain="butter")
    pagoda_roof(d, -456, 460, 110)
    d.form(oval(0, -580, 24), "butter", 4)
    for x in (-250, 250):
        lantern(d, x, -214)
    for x in (-168, 168):
        lantern(d, x, -440, 0.8)
    d.point("sign", 0, -720)


def pagoda_roof(d, y, width, height):
    w = width / 2
    d.form(smooth([(-w * 0.42, y - height, 0.2), (w * 0.42, y - height, 0.2), (w * 0.66, y - height * 0.3), (w + 26, y - 34, 0.2),
                   (w * 0.8, y + 16), (0, y + 22), (-w * 0.8, y + 16), (-w - 26, y - 34, 0.2), (-w * 0.66, y - height * 0.3)]),
           "cherry", 8)
    d.line(line((-w * 0.78, y + 10), (0, y + 17), (w * 0.78, y + 10)), "butter", 10)


def lantern(d, x, y, scale=1.0):
    with d.placed(x, y, scale=scale):
        d.line(line((0, -30), (0, 0)), "walnut", 5)
        light_dot(d, 0, 40, 30, "tangerine")
        d.form(oval(0, 38, 44, 38), "tangerine", 6)
        for s in (-1, 1):
            d.form(box(-20, 34 + s * 38 - 6, 40, 12, 5), "butter", 2)
        d.line(line((0, 80), (0, 108)), "cherry", 7)


PICTURES = {
    "House1": house("HouseRed", "DoorRed"), "House2": house("HouseTeal", "DoorBlue"), "Restaurant": restaurant,
    "Supermarket": supermarket, "Postoffice": post_office, "Park": park, "Ostrel1": street, "PoliceStation": police,
    "School": school, "ChineseNewYear": new_year,
}
