"""Small boxes that a tap opens. Each is drawn in parts, which the game puts together: NAME shut, NAMELid1 to 3 as its lid
goes up behind what lies in it, and NAMEFront before that."""


def opens(name, front, lid, inside, ways):
    """`front` and `lid` are drawn as they are when it is shut; `inside` is seen below the open lid. Each of the `ways` says how
    the lid stands: x, y, and how far it is turned about its own origin, or how else it is drawn. The first is the shut one."""
    def place(d, way):
        if callable(way):
            return way(d)
        with d.placed(*way):
            lid(d)

    def shut(d):
        front(d)
        place(d, ways[0])

    def ajar(way):
        def draw(d):
            place(d, way)
            inside(d)
        return draw

    return {name: shut, f"{name}Front": front} | {f"{name}Lid{i}": ajar(way) for i, way in enumerate(ways[1:], 1)}
