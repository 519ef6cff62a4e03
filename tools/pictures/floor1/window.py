"""A little stage in the toy shop's window, and the pig on it. All pictures have their pivot in the middle of the stage's lower
edge."""
import math

from colours import shade
from drawing import down
from shapes import box, heart, line, oval, polygon, smooth, star

GLASS = box(-181, -294, 362, 292, 14)
PIG = "piglet"


def stage(d):
    with d.inside(GLASS):
        d.path(GLASS, down("#6a58b8", "#a57bd0", "#f2a7c4"))
        for i in range(14):
            d.flat(star(-150 + (i * 71) % 300, -280 + (i * 47) % 170, 7, 3, 4, r=1), "#ffe9a8", 0.85)
        d.form(oval(0, 6, 210, 44), "oak", 5)
        d.form(oval(0, -26, 74, 17), "cherry", 3)
        d.flat(oval(0, -30, 66, 13), "butter")
        for s in (-1, 1):
            d.form(smooth([(s * 190, -300, 0), (s * 96, -300, 0), (s * 112, -180), (s * 156, -110), (s * 140, -4, 0), (s * 190, -4, 0)]), "cherry", 6)
            for x in (120, 144, 166):
                d.line(smooth([(s * x, -296), (s * (x + 10), -180), (s * (x + 16), -100)], closed=False), shade("cherry", 0.25), 5, 0.6)
            d.form(oval(s * 158, -110, 20, 9), "butter", 2)
        for i in range(7):
            d.form(oval(-180 + i * 60, -292, 34, 30), ("cherry", "#f2686d")[i % 2], 3)


def pig(lift=0, lean=0, arms=30, eyes="open", squash=1.0, hat=False, width=1.0, back=False):
    """The pig that dances on the drum. `arms` is their angle in degrees. `width` is below 1 while the pig spins."""
    def draw(d):
        d.room(-110, -260, 220, 260)
        d.path(oval(0, -30, 40 - lift * 0.12, 7), "ink", opacity=0.22)
        with d.placed(0, -32 - lift, lean):
            def at(x):
                return x * width
            for s in (-1, 1):
                d.form(box(at(s * 22) - 13, -24 * squash, 26, 26, (6, 6, 10, 10)), shade(PIG, 0.08), 3)
                with d.placed(at(s * 42), -72 * squash, s * (arms - 90)):
                    d.form(box(-10 if s > 0 else -34, -11, 44, 22, 11), shade(PIG, 0.05), 3)
            d.form(oval(0, -56 * squash, 50 * max(width, 0.72), 44 * squash), PIG, 6)
            if back:
                d.line(smooth([(0, -40), (12, -50), (2, -58), (-8, -48), (6, -36)], closed=False), shade(PIG, 0.22), 6)
            else:
                d.form(oval(0, -48 * squash, 30 * width, 28 * squash), "#ffe0dc", 2)
                d.flat(heart(0, -50 * squash, 24 * width), "coral")
            head = -122 * squash
            for s in (-1, 1):
                d.form(polygon([(at(s * 20), head - 36, 5), (at(s * 56), head - 52, 9), (at(s * 52), head - 14, 6)]), shade(PIG, 0.14), 3)
            d.form(oval(0, head, 56 * max(width, 0.78), 48), PIG, 6)
            if not back:
                for s in (-1, 1):
                    if eyes == "open":
                        d.flat(oval(at(s * 25), head - 8, 6 * width, 8), "ink")
                        d.flat(oval(at(s * 25) - 2, head - 11, 2.4), "white")
                    else:
                        d.line(line((at(s * 25) - 8, head - 5), (at(s * 25), head - 13), (at(s * 25) + 8, head - 5)), "ink", 4.5)
                    d.flat(oval(at(s * 38), head + 10, 8 * width, 6), "coral", 0.55)
                d.form(oval(0, head + 8, 19 * width, 13), "#ff8f98", 3)
                for s in (-1, 1):
                    d.flat(oval(at(s * 7), head + 8, 3 * width, 5), "#b3495f")
                d.line(line((at(-9), head + 28), (0, head + 34), (at(9), head + 28)), "#b3495f", 4)
            if hat:
                d.form(polygon([(-24, head - 42, 4), (24, head - 42, 4), (4, head - 96, 6)]), "ocean", 4)
                d.form(oval(4, head - 96, 10), "butter", 2)
    return draw


def idle(i):
    """The waiting pig, which breathes, waves and blinks."""
    wave = math.sin(i / 12 * math.tau)
    return pig(arms=30 + 12 * wave, squash=1 + 0.025 * wave, eyes="shut" if i in (8, 9) else "open", lean=2.5 * wave)


def jump(i):
    t = i / 11
    lift = 82 * math.sin(t * math.pi) if 0 < i < 11 else 0
    return pig(lift, arms=30 + 110 * math.sin(t * math.pi), eyes="shut", squash=0.88 if i in (0, 11) else 1.04)


def spin(i):
    turn = math.cos(i / 11 * math.tau * 2)
    return pig(10 if 0 < i < 11 else 0, arms=80, eyes="shut", width=max(abs(turn), 0.45), back=turn < 0)


def dance(i):
    beat = math.sin(i / 6 * math.tau)
    return pig(14 * abs(beat), 13 * beat, 90 + 60 * beat, "shut", hat=True)


def twinkle(i):
    """Stars that fly out of the drum. The last of 15 pictures is empty. The pig's dances have only 12, as they must end first."""
    def draw(d):
        d.room(-180, -290, 360, 290)
        if i >= 14:
            return
        t = i / 13
        for k, colour in enumerate(("butter", "#8ff0e0", "#ffc0e0", "white", "butter", "#ffd0a0", "#b9e6ff")):
            angle = math.radians(-160 + k * 23.3)
            far = 40 + 190 * t
            d.flat(star(math.cos(angle) * far * 0.85, -90 + math.sin(angle) * far * 0.8 + 60 * t * t, 17 * (1 - t * 0.7), 7 * (1 - t * 0.7), 5, -90 + 200 * t, 2), colour, 1 - 0.5 * t)
    return draw


PICTURES = {"Stage": stage} | {f"{name}{i + 1}": make(i) for name, make in (("PigIdle", idle), ("PigJump", jump), ("PigSpin", spin), ("PigDance", dance)) for i in range(12)} \
    | {f"Star{i + 1}": twinkle(i) for i in range(15)}
