"""The logo of the game's maker, in English and Chinese, with its two mascots. The intro film has the same parts."""
from colours import shade
from maker.friends import brollo, pobble
from screens.letters import word

COLOURS = ("coral", "marigold", "leaf", "ocean", "plum", "rose")
SIGNS = "布洛洛"


def sign(d, text, x, y, size, colour):
    """Draws a Chinese character as thick and soft as the Latin letters."""
    for dx, dy in ((-7, 0), (7, 0), (0, -7), (0, 7), (-5, -5), (5, -5), (-5, 5), (5, 5), (0, 16)):
        d.text(x + dx, y + dy, text, size, "white" if dy < 16 else shade("ocean", 0.5), size * 1.1)
    d.text(x, y + 4, text, size, shade(colour, 0.3), size * 1.1)
    d.text(x, y, text, size, colour, size * 1.1)


def friends_beside(d, half):
    with d.placed(-half - 40, 20, scale=1.05):
        brollo(d, "smile", left=150)
    with d.placed(half + 50, 20, scale=1.05):
        pobble(d, "happy", 140, -140)


def english(d):
    friends_beside(d, 520)
    word(d, "BROLLO", 0, COLOURS, 1.45)


def chinese(d):
    friends_beside(d, 310)
    for i, text in enumerate(SIGNS):
        sign(d, text, (i - 1) * 180, 0, 170, COLOURS[i])


PICTURES = {"LogoEnglish": english, "LogoChinese": chinese}
