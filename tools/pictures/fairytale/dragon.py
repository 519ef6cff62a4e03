"""A dragon sleeps on its gold and looks after the treasure."""
import math

from colours import light, shade
from drawing import down, glow
from fairytale.land import cut
from shapes import heart, line, oval, polygon, smooth, star

SKIN, BELLY = "#45b5ae", "#ffe9ae"


def cave(d):
    """The mountain behind the dragon, 12 units wide and cut open."""
    rock = smooth([(-640, 4, 0.2), (-610, -210), (-520, -420), (-400, -590), (-300, -640, 0.5), (-180, -780), (-60, -860, 0.4), (60, -780), (200, -740), (300, -620, 0.5), (430, -520), (560, -290), (640, 4, 0.2)])
    cut(d, rock, "#8f86c8", 20)
    with d.inside(rock):
        d.flat(smooth([(-200, -760), (-60, -870, 0.4), (80, -770), (60, -700), (10, -724), (-50, -680), (-110, -716)]), "white", 0.9)
        for x, y in ((-450, -380), (-330, -520), (400, -420), (480, -260), (200, -650), (-540, -170)):
            d.flat(polygon([(x - 44, y + 18, 8), (x, y - 30, 8), (x + 50, y + 20, 8)]), shade("#8f86c8", 0.16), 0.5)
    hole = smooth([(-500, 2, 0.2), (-480, -210), (-340, -420), (-90, -540), (160, -530), (360, -400), (480, -200), (500, 2, 0.2)])
    d.path(hole, down("#3f3674", "#5a4788", "#8b5f92"))
    with d.inside(hole):
        d.path(oval(0, -60, 500, 230), glow("#ffc65e", 0.6))
        for x, y, size, colour in ((-300, -330, 34, "#8fe4e0"), (-250, -370, 24, "#c9b4ff"), (300, -330, 36, "#ffb1d0"), (250, -385, 24, "#8fe4e0"), (-20, -490, 28, "#c9b4ff"), (40, -480, 20, "#ffb1d0")):
            d.form(polygon([(x - size * 0.4, y, 3), (x, y - size * 0.4, 3), (x + size * 0.4, y, 3), (x, y + size, 3)]), colour, 3)
        for i in range(14):
            x, y = -430 + i * 67, -240 - 130 * abs(math.sin(i * 1.3))
            d.flat(star(x, y, 9, 3.5, 4, r=1), "butter", 0.7)


def gold(d):
    heap = smooth([(-490, 2, 0.2), (-430, -66), (-300, -104), (-150, -96), (0, -130), (170, -104), (320, -112), (440, -62), (490, 2, 0.2)])
    d.form(heap, "marigold", 10)
    with d.inside(heap):
        for i in range(52):
            x, y = -460 + (i * 197) % 920, -104 + (i * 43) % 104
            d.form(oval(x, y, 22, 11), ("butter", "#ffcf5a", "marigold")[i % 3], 2)
    for x, y, colour in ((-330, -96, "cherry"), (250, -108, "ocean"), (-90, -104, "leaf")):
        d.form(polygon([(x - 18, y - 6, 3), (x - 8, y - 20, 2), (x + 8, y - 20, 2), (x + 18, y - 6, 3), (x, y + 16, 3)]), colour, 3)


def body(d):
    """The dragon lies curled up, with its head on the left. The pivot is under its middle."""
    tail = smooth([(250, -60), (400, -40), (480, -130), (440, -240), (340, -250, 0.5), (310, -320, 0.2), (420, -330), (540, -260), (570, -110), (480, 0), (280, 6)])
    d.form(tail, SKIN, 10)
    d.form(heart(322, -302, 74), "coral", 4)
    for x, y, turn in ((-150, -336, -20), (-60, -372, -8), (36, -374, 6), (130, -340, 18), (212, -280, 32)):
        with d.placed(x, y, turn):
            d.form(polygon([(-38, 34, 6), (0, -34, 8), (38, 34, 6)]), "coral", 5)
    back = smooth([(-320, 0, 0.2), (-330, -130), (-230, -290), (-20, -360), (190, -300), (320, -150), (310, 0, 0.2)])
    d.form(back, SKIN, 18)
    with d.inside(back):
        for x, y, r in ((-80, -280, 20), (0, -300, 14), (80, -260, 22), (190, -200, 18), (-150, -220, 13), (160, -260, 11)):
            d.flat(oval(x, y, r, r * 0.8), light(SKIN, 0.3), 0.7)
    d.form(smooth([(130, 2, 0.3), (120, -70), (190, -110), (270, -70), (280, 2, 0.3)]), SKIN, 8)


def wing(d):
    """A wing. The pivot is at its shoulder, around which it beats."""
    d.form(smooth([(-20, -4, 0.3), (80, -104), (250, -124, 0.2), (240, -34, 0.3), (300, 26, 0.2), (210, 46, 0.3), (200, 106, 0.2), (110, 76, 0.3), (40, 56)]), "#ff9f80", 8)
    for x, y in ((248, -116), (292, 26), (198, 102)):
        d.line(line((0, 0), (x, y)), "coral", 8)


def head(d):
    """The dragon's head, which rests on its paws. The pivot is the middle of the chin."""
    for s in (-1, 1):
        d.form(smooth([(s * 60, -220), (s * 96, -300), (s * 150, -330, 0.3), (s * 140, -250), (s * 110, -190)]), BELLY, 5)
        d.form(smooth([(s * 130, -180), (s * 230, -220, 0.3), (s * 200, -130, 0.4), (s * 140, -120)]), "coral", 5)
    d.form(smooth([(0, -250), (110, -234), (166, -160), (160, -80), (184, -30), (120, 2), (0, 10), (-120, 2), (-184, -30), (-160, -80), (-166, -160), (-110, -234)]), SKIN, 13)
    d.form(smooth([(0, -96), (120, -84), (162, -36), (110, -4), (0, 2), (-110, -4), (-162, -36), (-120, -84)]), light(SKIN, 0.28), 7)
    for s in (-1, 1):
        d.flat(oval(s * 46, -72, 11, 8), shade(SKIN, 0.4))
        d.path(oval(s * 128, -96, 34, 22), glow("coral", 0.65))
    d.form(polygon([(-26, -226, 5), (0, -274, 7), (26, -226, 5)]), "coral", 4)


def face(eyes, mouth):
    def draw(d):
        d.room(-130, -190, 260, 200)
        for s in (-1, 1):
            x, y = s * 76, -142
            if eyes:
                d.form(oval(x, y, 32, 36 * eyes), "white", 2, glint=0)
                with d.inside(oval(x, y, 32, 36 * eyes)):
                    d.flat(oval(x, y + 3, 20, 24), "ink")
                    d.flat(oval(x - 7, y - 8, 7), "white")
            else:
                d.line(line((x - 28, y), (x, y + 17), (x + 28, y)), "#23546a", 9)
        if mouth:
            d.flat(smooth([(-60, -34), (0, -44), (60, -34), (40, -34 + 46 * mouth), (0, -34 + 56 * mouth), (-40, -34 + 46 * mouth)]), "#7a2742")
            d.flat(oval(0, -30 + 38 * mouth, 26, 12 * mouth), "rose")
        else:
            d.line(line((-66, -34), (0, -18), (66, -34)), "#23546a", 8)
    return draw


def paws(d):
    for x in (-104, 84):
        d.form(smooth([(x - 86, 0, 0.3), (x - 88, -50), (x - 30, -80), (x + 50, -74), (x + 86, -40), (x + 82, 0, 0.3)]), SKIN, 8)
        for k in (-44, -4, 36):
            d.form(smooth([(x + k - 13, -4), (x + k, -30), (x + k + 13, -4), (x + k, 3)]), BELLY, 2)


def saddle(d):
    """The saddle on the dragon's back."""
    d.form(smooth([(-86, -24, 0.3), (0, -40), (86, -24, 0.3), (80, 84, 0.4), (0, 98), (-80, 84, 0.4)]), "plum", 6)
    d.line(smooth([(-70, 74), (0, 86), (70, 74)], closed=False), "butter", 7)
    d.form(heart(0, 44, 40), "butter", 3)
    d.form(smooth([(-92, -26, 0.4), (-84, -74), (-58, -58), (0, -40), (58, -58), (84, -74), (92, -26, 0.4), (0, -10)]), "raspberry", 7)


PICTURES = {"Saddle": saddle, "Cave": cave, "GoldHeap": gold, "DragonBody": body, "DragonWing": wing, "DragonHead": head, "DragonPaws": paws,
            "DragonFace1": face(0, 0), "DragonFace2": face(0.5, 0), "DragonFace3": face(1, 0), "DragonFace4": face(0, 0.7), "DragonFace5": face(0, 1)}
