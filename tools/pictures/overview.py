#!/usr/bin/env python3
"""Draws all pictures of a group into one image, to compare them. Needs rsvg-convert.

    tools/pictures/overview.py people|pets|things|food|wraps|effects|furniture|rooms|outside FILE.png
"""
import sys

import figure.people
import food.pictures
import home.pictures
import pets.pictures
from colours import HAIRS
from figure.costumes import draw_sleeve, draw_top, draw_trousers
from figure.faces import MOODS, draw_face
from figure.hair import STYLES, draw_hair
from figure.heads import draw_head
from figure.limbs import draw_arm, draw_leg, draw_torso
from figure.skeleton import CROWN, HIP, HIP_X, SEAT, SHOULDER, SHOULDER_X
from figure.wardrobe import WARDROBE
from sheet import Sheet

CAST = {who.name: who for who in figure.people.CAST}
HAIR = {name: (style, colour) for name, style, _, colour in STYLES}


def put_person(sheet, who, x, y, mood="Normal", arms=(14, 14), legs=(0, 0), turn=0, scale=1.0):
    """Draws a friend as the game puts it together. `arms` and `legs` are the angles by which they swing outwards, the left one
    first."""
    import math
    size = who.scale * scale
    outfit = WARDROBE[who.costume - 1] if who.costume else None
    style, colour = HAIR[who.hair]
    front, back = draw_hair(style)
    tint = HAIRS[who.hair_colour or colour]

    def part(drawing, px, up, swing=0, flip=False, tint=None):
        if drawing:
            a = math.radians(turn)
            dx, dy = px * size, -up * size
            sheet.put(drawing, x + dx * math.cos(a) - dy * math.sin(a), y + dx * math.sin(a) + dy * math.cos(a), size,
                      swing + (-turn if flip else turn), flip, tint)

    part(back, 0, CROWN, tint=tint)
    for draw in (draw_leg(who), outfit and draw_trousers(outfit)):
        part(draw, -HIP_X, HIP, -legs[0], True)
        part(draw, HIP_X, HIP, -legs[1])
    part(draw_torso(who), 0, SEAT)
    part(outfit and draw_top(outfit), 0, SEAT)
    for draw in (draw_arm(who), outfit and draw_sleeve(outfit)):
        part(draw, -SHOULDER_X, SHOULDER, -arms[0], True)
        part(draw, SHOULDER_X, SHOULDER, -arms[1])
    part(draw_head(who), 0, CROWN)
    part(draw_face(who, mood), 0, CROWN)
    part(front, 0, CROWN, tint=tint)


def people(file):
    sheet = Sheet(2860, 2640)
    for i, who in enumerate(CAST.values()):
        x, y = 130 + i % 11 * 260, 410 + i // 11 * 440
        put_person(sheet, who, x, y, MOODS[(0, 2, 0, 1)[i % 4]],
                   arms=((14, 14), (40, 10), (20, 130))[i % 3], scale=1 if not who.child else 1.15)
        sheet.text(x, y + 18, who.name)
    sheet.save(file, 0.6)


def all_pets(file):
    """Draws each pet awake, asleep, and happy or muddy."""
    sheet = Sheet(2280, 2220)
    for i, pet in enumerate(pets.pictures.CAST):
        parts = {part: drawing for part, draw in pets.pictures.parts(pet) if (drawing := draw())}
        for j, mood in enumerate(pets.pictures.MOODS):
            x, y = 80 + (i % 4) * 570 + j * 185, 165 + i // 4 * 182
            head = y - pet.size * (pet.head_asleep if mood == "Sleeping" else pet.head)
            for part in ("ExtraBody", "Body", "ExtraHead", "Head", "Face" + mood):
                if part in parts:
                    on_body = part.endswith("Body")
                    sheet.put(parts[part], x + (0 if on_body else pets.pictures.HEAD_X), y if on_body else head)
            if i % 4 == 3 and mood != "Happy":
                sheet.put(parts["SleepMud" if mood == "Sleeping" else "Mud"], x, y)
        sheet.text(x, y + 14, pet.name)
    sheet.save(file)


def pictures(group, file, width=2100):
    """Draws all pictures of a group side by side, at the same scale."""
    rows, x, zoom = [[]], 10, {"things": 1.1, "food": 1.1, "wraps": 1.1, "effects": 2}.get(group, 0.5)
    for name, draw in [*home.pictures.pictures(), *food.pictures.pictures()]:
        if name.startswith(group):
            drawing = draw()
            wide = drawing.area()[2] * zoom + 24
            if x + wide > width:
                rows.append([])
                x = 10
            rows[-1].append((name.split("/")[1], drawing, x + wide / 2))
            x += wide
    heights = [max(d.area()[3] for _, d, _ in row) * zoom + 30 for row in rows]
    sheet, y = Sheet(width, round(sum(heights)) + 10), 0
    for row, high in zip(rows, heights):
        y += high
        for name, drawing, middle in row:
            left, up, wide, tall = drawing.area()
            sheet.put(drawing, middle - (left + wide / 2) * zoom, y - 18 - (up + tall) * zoom, zoom)
            sheet.text(middle, y, name, 12)
    sheet.save(file)


if __name__ == "__main__":
    what, target = sys.argv[1:3]
    {"people": people, "pets": all_pets}.get(what, lambda file: pictures(what, file))(target)
