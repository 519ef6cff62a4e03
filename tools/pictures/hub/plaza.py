"""The shopping centre, its shops and what is to be played there."""
import screens.title
from colours import light, shade
from drawing import down
from hub.parts import big_window, board, door, doors, ground, ledge, light_dot, shine, striped_roof, wall
from shapes import box, heart, line, oval, polygon, smooth, star


def shop(wall_colour, cloth, goods):
    """A small shop under striped cloth."""
    def draw(d):
        ground(d, 290)
        wall(d, 480, 360, wall_colour)
        ledge(d, 0, -346, 510, cloth[0], 40)
        glass = big_window(d, -106, -56, 190, 150)
        with d.inside(glass):
            goods(d)
        shine(d, glass, -160, -180, 56)
        door(d, 126, cloth[0], 112, 180)
        striped_roof(d, 480, -326, 84, cloth, 7, 24)
        d.point("sign", 0, -500)
    return draw


def clothes(d):
    for x, colour in ((-160, "ocean"), (-106, "marigold"), (-52, "leaf")):
        d.form(polygon([(x - 24, -160, 6), (x + 24, -160, 6), (x + 30, -80, 6), (x - 30, -80, 6)]), colour, 3)


def toys(d):
    d.form(oval(-160, -86, 28), "cherry", 4)
    d.form(box(-126, -110, 50, 50, 8), "butter", 4)
    d.form(polygon([(-60, -62, 5), (-10, -62, 5), (-35, -120, 7)]), "leaf", 4)


def mirror(d):
    d.form(oval(-106, -120, 44, 54), "white", 5, glint=0)
    d.form(oval(-106, -120, 32, 42), "sky", 3)


def fish_bowl(d):
    d.form(oval(-106, -96, 50, 46), "sky", 4)
    d.form(smooth([(-130, -96), (-106, -114), (-86, -98), (-66, -114), (-66, -80), (-86, -94), (-106, -80)]), "tangerine", 3)


def cinema(d):
    ground(d, 340)
    wall(d, 580, 460, "plum")
    for i in range(5):
        d.line(line((-232 + i * 116, -450), (-232 + i * 116, -20)), light("plum", 0.12), 12)
    doors(d, 0, "marigold", 210, 200, "butter")
    for s in (-1, 1):
        board(d, s * 214, -116, 90, 130, ("sky", "blush")[s > 0], "butter", 10)
        d.form((star(-214, -116, 34, 17, 5, r=4), heart(214, -116, 60))[s > 0], ("butter", "cherry")[s > 0], 4)
    board(d, 0, -306, 540, 96, "white", "cherry", 18)
    for i in range(5):
        d.form(star(-200 + i * 100, -306, 30, 15, 5, r=4), ("coral", "marigold", "leaf", "ocean", "plum")[i], 4)
    for i in range(12):
        light_dot(d, -276 + i * 50.2, -370, 9)
        light_dot(d, -276 + i * 50.2, -242, 9)
    d.point("sign", 0, -590)


def arcade(d):
    ground(d, 310)
    wall(d, 520, 420, "#6a58b8")
    ledge(d, 0, -404, 560, "teal", 44)
    doors(d, 110, "mint", 170, 190, "rose")
    glass = big_window(d, -136, -60, 170, 150, "rose")
    with d.inside(glass):
        d.flat(box(-230, -220, 200, 170), "navy")
        for x, y, colour in ((-190, -150, "butter"), (-140, -120, "coral"), (-90, -160, "mint"), (-160, -90, "sky")):
            d.flat(box(x - 11, y - 11, 22, 22, 3), colour)
    board(d, 0, -306, 420, 76, "navy", "rose", 18)
    for i in range(5):
        light_dot(d, -160 + i * 80, -306, 17, ("butter", "coral", "mint", "sky", "rose")[i])
    d.point("sign", 0, -560)


def playground(d):
    ground(d, 350)
    d.path(oval(0, -24, 340, 60), down(light("sand", 0.3), "sand"))
    for x in (-210, -90):
        d.line(line((x, -20), (x, -400)), "ocean", 20)
    for y in (-90, -170, -250):
        d.line(line((-206, y), (-94, y)), "butter", 15)
    d.form(polygon([(-150, -520, 12), (-40, -388, 10), (-260, -388, 10)]), "cherry", 8)
    d.form(box(-236, -290, 172, 26, 10), "wood", 4)
    d.line(smooth([(-84, -282), (-20, -240), (70, -120), (150, -50), (230, -40)], closed=False), shade("marigold", 0.2), 62)
    d.line(smooth([(-84, -286), (-20, -246), (70, -126), (150, -58), (230, -48)], closed=False), "marigold", 46)
    d.line(line((110, -20), (170, -360)), "leaf", 16)
    d.line(line((310, -20), (250, -360)), "leaf", 16)
    d.line(line((160, -356), (262, -356)), "leaf", 18)
    for x in (186, 236):
        d.line(line((x, -352), (x - 16, -170)), "stone", 6)
    d.form(box(152, -180, 88, 18, 8), "cherry", 3)
    d.point("sign", 40, -560)


def shopping(d):
    screens.title.plaza(d)
    d.point("sign", 0, -740)


PICTURES = {
    "ShoppingQuorra": shopping,
    "ClothesStore": shop("#ffdfe6", ("rose", "white"), clothes), "ToyStore": shop("#fff0c4", ("ocean", "white"), toys),
    "HairSalon": shop("#d5f2ea", ("teal", "white"), mirror), "PetStore": shop("#ffe8cf", ("leaf", "white"), fish_bowl),
    "Cinema": cinema, "Arcade": arcade, "PlayGround": playground,
}
