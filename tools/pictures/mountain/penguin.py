"""The pictures of the penguin, and its thoughts."""
from colours import shade
from shapes import line, oval, smooth

COAT = "#46548f"


def penguin(wings=0, look=0, eyes="open", beak=False, rise=0, lean=0):
    """The penguin. `wings` is how far they are raised, in degrees."""
    def draw(d):
        for s in (-1, 1):
            d.form(oval(s * 22, -5, 21, 9), "marigold", 3)
        with d.placed(0, -rise, turn=lean):
            for s in (-1, 1):
                with d.placed(s * 46, -92, turn=-s * wings):
                    d.form(smooth([(-s * 6, -10), (s * 16, 0), (s * 26, 44), (s * 12, 60), (-s * 4, 34)]), shade(COAT, 0.1), 4)
            d.form(smooth([(0, -158), (42, -146), (58, -104), (60, -50), (40, -8), (0, -2), (-40, -8), (-60, -50), (-58, -104), (-42, -146)]), COAT, 9, glint=0.16)
            d.form(smooth([(0, -92), (32, -82), (42, -46), (28, -12), (0, -6), (-28, -12), (-42, -46), (-32, -82)]), "#fffdf8", 4, glint=0)
            with d.placed(look):
                d.form(smooth([(0, -118), (20, -140), (42, -126), (40, -96), (16, -84), (0, -88), (-16, -84), (-40, -96), (-42, -126), (-20, -140)]), "#fffdf8", 3, glint=0)
                for s in (-1, 1):
                    if eyes == "open":
                        d.flat(oval(s * 20, -114, 7, 8.5), "ink")
                        d.flat(oval(s * 20 - 2, -117, 2.6), "white")
                    elif eyes == "glad":
                        d.line(line((s * 20 - 8, -110), (s * 20, -118), (s * 20 + 8, -110)), "ink", 4)
                    else:
                        d.line(line((s * 20 - 7, -113), (s * 20, -109), (s * 20 + 7, -113)), "ink", 4)
                    d.path(oval(s * 31, -98, 8, 5.5), "#ff9db4", opacity=0.75)
                if beak:
                    d.form(smooth([(-12, -106), (0, -112), (12, -106), (0, -98)]), "marigold", 1)
                    d.form(smooth([(-9, -96), (0, -92), (9, -96), (0, -84)]), "tangerine", 1)
                else:
                    d.form(smooth([(-13, -104), (0, -111), (13, -104), (0, -91, 0.4)]), "marigold", 2)
            d.form(smooth([(-46, -82), (0, -72), (46, -82), (48, -68), (0, -56), (-48, -68)]), "cherry", 3)
            d.form(smooth([(14, -66), (32, -70), (36, -34, 0.3), (20, -32, 0.3)]), "cherry", 3)
        d.room(-80, -186, 160, 188)
    return draw


def bubble(size):
    """A thought bubble with a fish. It is right above the penguin's head, where it covers nothing else."""
    def draw(d):
        with d.placed(scale=size):
            d.form(oval(-30, -12, 8), "white", 2, glint=0)
            d.form(oval(-20, -36, 12), "white", 3, glint=0)
            with d.placed(-72, -14):
                d.form(smooth([(-20, -70), (-10, -122), (50, -146), (112, -132), (138, -88), (112, -48), (50, -36), (4, -44)]), "white", 6, glint=0)
                d.form(smooth([(18, -90), (48, -112), (86, -92), (108, -112, 0.3), (106, -70, 0.3), (86, -88), (48, -70)]), "sky", 4)
                d.flat(oval(38, -93, 4), "ink")
                d.line(line((58, -104), (64, -91), (58, -78)), shade("sky", 0.25), 4)
        d.room(-96, -164, 168, 166)
    return draw


PICTURES = {
    "Penguin": penguin(), "PenguinBlinks": penguin(eyes="shut"), "PenguinLeft": penguin(look=-9), "PenguinRight": penguin(look=9),
    "PenguinFlaps1": penguin(40, eyes="open"), "PenguinFlaps2": penguin(85, eyes="glad", beak=True, rise=6), "PenguinHops": penguin(100, eyes="glad", beak=True, rise=24),
    "PenguinLeansLeft": penguin(30, eyes="glad", lean=-9), "PenguinLeansRight": penguin(30, eyes="glad", lean=9), "PenguinTalks": penguin(20, beak=True),
    "PenguinBubble": bubble(1), "PenguinBubbleSmall": bubble(0.6), "PenguinBubbleTiny": bubble(0.25),
}
