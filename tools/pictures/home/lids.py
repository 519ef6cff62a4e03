"""Small boxes that a tap opens. The game puts each together from several pictures: NAME is the shut box, NAMELid1 to 3 are the
rising lid behind the contents, and NAMEFront is the part in front of them."""


def opens(name, front, lid, inside, ways):
    """Returns the pictures of a box by their names. `front` and `lid` draw the parts of the shut box, and `inside` what is seen
    below the open lid. `ways` are the lid's positions, the shut one first: either x, y and an angle, or a function that draws
    the lid."""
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
