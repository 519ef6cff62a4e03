"""The round buttons above the dock, which choose a group of friends."""
from colours import light
from drawing import down, glow
from home.dock import head
from shapes import oval

SIZE = 60


def badge(colour, heads):
    """Returns a function that draws the button: pale with calm friends, or, if it is selected, with a golden rim and happy ones."""
    def draw(selected):
        def finished(d):
            d.path(oval(0, 4, SIZE + 3), glow("ink", 0.5))
            d.form(oval(0, 0, SIZE), "butter" if selected else "white", 5, glint=0)
            inner = oval(0, 0, SIZE - 8)
            d.path(inner, down(light(colour, 0.3), colour) if selected else down(light(colour, 0.72), light(colour, 0.5)))
            with d.inside(inner):
                for name, x, y, scale in heads:
                    head(d, name, x, y, scale, "Happy" if selected else "Normal")
        return finished
    return draw


BADGES = {
    "All": badge("lilac", (("Human03", -26, -34, 0.26), ("Bear", 27, -32, 0.27), ("HumanChild03", 0, 2, 0.27))),
    "Child": badge("butter", (("ChildCat", -21, -16, 0.36), ("HumanChild04", 20, -16, 0.36))),
    "AnimalAdult": badge("leaf", (("Elephant", -21, -26, 0.36), ("Cat", 20, -8, 0.36))),
    "HumanAdult": badge("sky", (("Human07", -21, -24, 0.36), ("Human01", 21, -16, 0.36))),
}
PICTURES = {f"dock/Category{name}{'On' if on else ''}": draw(on) for name, draw in BADGES.items() for on in (False, True)}
